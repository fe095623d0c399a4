import { useMemo } from 'react';
import { TOP_CONVERSATIONS } from '@/data/feed/feedDocuments';
import { cleanTopListV2 } from '@/data/feed/topConversationMapper';
import { listSource, usePagedList } from '@/data/query/usePagedList';
import { feedMapper } from '@/feed/feedMapper';
import type { SharedFeedItem } from '@/feed/feedItems';

const topConversations = listSource({
  name: 'VerticalCuratedConversations',
  document: TOP_CONVERSATIONS,
  page: (data) => data.topConversations,
  map: cleanTopListV2,
});

/** An endless list of the community's top conversations, below `header`. */
export function useVerticalCurated(header: SharedFeedItem[]) {
  const list = usePagedList(topConversations, { limit: 10 });
  const { rows: conversations } = list;
  const feed = useMemo(() => {
    const rows = conversations.map((conversation): SharedFeedItem => ({
      type: 'curated_conversations',
      conversation,
      paddingBelow: 'sizeSpacer3',
    }));
    return feedMapper([[...header, ...rows]], 'alt', { noDividers: true });
  }, [header, conversations]);
  return { feed, list };
}
