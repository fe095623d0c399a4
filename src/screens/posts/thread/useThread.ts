import { useApolloClient } from '@apollo/client/react';
import { TOP_CONVERSATIONS } from '@/data/feed/feedDocuments';
import { refresh } from '@/data/query/refresh';
import { useReloadOnOpening } from '@/data/query/useFreshList';
import type { MentionScope } from '@/cards/write/MentionSuggestions';
import type { Sending, SentComment } from './useSendComment';

/** A list of comments with the user's own new one, and the group or post whose members can be mentioned. */
export function useThread({ onSent, ...thread }: Sending & { scope: MentionScope }) {
  const client = useApolloClient();
  const { parentId, list } = thread;
  const { reload } = list;
  useReloadOnOpening(reload, parentId);
  /** Adds what others have written meanwhile. */
  const readNews = async (sent: SentComment) => {
    const rows = await reload();
    // A reload under way is joined. If the server answered that before it had the comment, the list now lacks it.
    if (!rows.some(({ id }) => id === sent.id)) await reload();
  };
  return {
    ...thread,
    onSent(comment: SentComment) {
      void readNews(comment).catch(() => {});
      void refresh(client, TOP_CONVERSATIONS, {});
      onSent(comment);
    },
  };
}
export type Thread = ReturnType<typeof useThread>;
