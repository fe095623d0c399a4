import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { TOP_CONVERSATIONS } from '@/data/feed/feedDocuments';
import { refresh } from '@/data/query/refresh';
import type { MentionScope } from '@/cards/write/MentionSuggestions';
import type { Sending, SentComment } from './useSendComment';

/** The comments under something, where new ones go, and where those who may be mentioned in them are. */
export function useThread({ onSent, ...thread }: Sending & { scope: MentionScope }) {
  const client = useApolloClient();
  const { parentId, list } = thread;
  const { reload } = list;
  // What is held shows at once, and stays when the server fails.
  useEffect(() => void reload().catch(() => {}), [parentId, reload]);
  return {
    ...thread,
    onSent(comment: SentComment) {
      // The comment is there already. Nobody waits for what others have written meanwhile.
      reload().catch(() => {});
      void refresh(client, TOP_CONVERSATIONS, {});
      onSent(comment);
    },
  };
}
export type Thread = ReturnType<typeof useThread>;
