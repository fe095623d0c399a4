import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { TOP_CONVERSATIONS } from '@/data/feed/feedDocuments';
import { refresh } from '@/data/query/refresh';
import type { Sending } from './useSendComment';

/** The comments under something, and where new ones go. */
export function useThread({ onSent, ...thread }: Sending) {
  const client = useApolloClient();
  const { parentId, list } = thread;
  const { reload } = list;
  // What is held shows at once, and stays when the server fails.
  useEffect(() => void reload().catch(() => {}), [parentId, reload]);
  return {
    ...thread,
    onSent(id: string | undefined) {
      // The comment is there already. Nobody waits for what others have written meanwhile.
      reload().catch(() => {});
      void refresh(client, TOP_CONVERSATIONS, {});
      onSent(id);
    },
  };
}
export type Thread = ReturnType<typeof useThread>;
