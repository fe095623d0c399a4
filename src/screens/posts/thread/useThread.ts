import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { TOP_CONVERSATIONS } from '@/data/feed/feedDocuments';
import { refresh } from '@/data/query/refresh';
import { useComments, type CommentSource } from './useComments';
import type { Sending } from './useSendComment';

type Options<Data, Variables extends OperationVariables> = Omit<Sending, 'comments' | 'reload'> & {
  source: CommentSource<Data, Variables>;
};

/** The comments under something, and where new ones go. */
export function useThread<Data, Variables extends OperationVariables>({
  source,
  onSent,
  ...sending
}: Options<Data, Variables>) {
  const client = useApolloClient();
  const list = useComments(source, sending.parentId);
  return {
    ...list,
    ...sending,
    onSent(id: string | undefined) {
      // The comment is there already. Nobody waits for what others have written meanwhile.
      list.reload().catch(() => {});
      void refresh(client, TOP_CONVERSATIONS, {});
      onSent(id);
    },
  };
}
export type Thread = ReturnType<typeof useThread>;
