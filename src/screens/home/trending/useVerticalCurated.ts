import { useMemo } from 'react';
import { TOP_CONVERSATIONS } from '@/data/feed/feedDocuments';
import { cleanTopListV2 } from '@/data/feed/topConversationMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { usePages } from '@/data/query/usePages';
import type { TopConversationsQuery } from '@/data/types';
import { feedMapper, feedOrError } from '@/feed/feedMapper';
import type { SharedFeedItem } from '@/feed/feedItems';

const readList = ({ data }: { data?: TopConversationsQuery }) => cleanTopListV2(data?.topConversations?.items);
const countItems = (data: TopConversationsQuery | undefined) => data?.topConversations?.items?.length ?? 0;

const options = { name: 'VerticalCuratedConversations', variables: { skip: 0, limit: 10 } };

const paddingBelow = 'sizeSpacer3';
const loadingItem: SharedFeedItem = { type: 'loading', id: 'conversations', title: 'Loading...', paddingBelow };

/** The community's top conversations, as many as the member scrolls to, behind `header`. */
export function useVerticalCurated(header: SharedFeedItem[]) {
  const result = useMappedQueryArrayV2(readList, TOP_CONVERSATIONS, options);
  const { data, mappedData: conversations, error } = result;
  const pages = usePages(TOP_CONVERSATIONS, result, countItems);

  const isLoading = pages.isLoadingMore || (!data && !error);
  const feed = useMemo(() => {
    const rows = conversations.map((conversation): SharedFeedItem => ({
      type: 'curated_conversations',
      conversation,
      paddingBelow,
    }));
    const section = feedOrError('curated_conversations', [...rows, isLoading ? loadingItem : null], !data && error);
    return feedMapper([[...header, ...section]], 'alt', { noDividers: true });
  }, [header, conversations, isLoading, data, error]);
  return { feed, loading: pages.isRefreshing, refetch: pages.refresh, onEndReached: pages.loadMore };
}
