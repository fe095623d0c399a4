import { useCallback, useMemo } from 'react';
import { NEW_HOME_FEED_LIMIT } from '@/base/limits';
import { NEW_HOME_FEED } from '@/data/feed/feedDocuments';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { usePages } from '@/data/query/usePages';
import type { NewHomeFeedQuery } from '@/data/types';
import { useUser } from '@/data/user/currentUser';
import { feedMapper, feedOrError } from '@/feed/feedMapper';
import type { SharedFeedItem } from '@/feed/feedItems';
import { useASelector } from '@/store/useASelector';
import { loadingItem } from '../simplifiedSections';
import { usePreloadCommunity } from '../usePreloadCommunity';
import { useStartUpTasks } from '../useStartUpTasks';
import { makeNewHomeItems } from './newHomeItems';
import { useLoadAhead } from './useLoadAhead';
import { useMeetTheCommunity } from './useMeetTheCommunity';

const mapFeed = ({ data }: { data?: NewHomeFeedQuery }) => makeNewHomeItems(data?.homeFeedApi?.items);
const countItems = (data: NewHomeFeedQuery | undefined) => data?.homeFeedApi?.items?.length ?? 0;

const header: SharedFeedItem = { type: 'selected_for_you', title: 'Selected for you', paddingBelow: 'sizeSpacer4' };

const makeButton = (loadMore: () => void, loading: boolean): SharedFeedItem => ({
  type: 'load_more',
  id: 'load_more_new_home_feed',
  title: 'Load more posts',
  kind: 'new_home_feed',
  loading,
  onPress: loadMore,
  paddingBelow: 'sizeSpacer3',
});

/** Testers may see the journey that the server has chosen for them, and choose another. */
function useJourney() {
  const isShown = useASelector(({ persisted }) => !!persisted.showNewHomeFeedJourney);
  const override = useASelector(({ persisted }) => persisted.overrideNewHomeFeedJourney);
  return { isShown, feed: isShown ? override : undefined };
}

/** The mix of posts and other things that the server chooses for each member: their journey. */
export function useNewHomeFeed() {
  const { isShown, feed } = useJourney();
  const result = useMappedQueryArrayV2(mapFeed, NEW_HOME_FEED, {
    name: 'NewHomeFeed',
    variables: { feed, skip: 0, limit: NEW_HOME_FEED_LIMIT, userId: useUser().user?.id ?? '' },
  });
  const { data, mappedData: items, loading, error } = result;
  const pages = usePages(NEW_HOME_FEED, result, countItems, feed);
  const { loadMore, refresh, isLoadingMore, isRefreshing, isOver } = pages;
  const { meetTheCommunityNoGradient, refetch: refetchIntroductions } = useMeetTheCommunity();

  const isFirstLoad = loading && !data;
  const journey = isFirstLoad ? 'loading' : (data?.homeFeedApi?.meta?.feed ?? 'error');
  const homeFeed = useMemo(() => {
    const notice: SharedFeedItem = { type: 'show_new_home_feed_journey', journey, paddingBelow: 'sizeSpacer4' };
    const more = isOver || !items.length ? null : makeButton(loadMore, isLoadingMore);
    const section = [header, ...(isFirstLoad ? [loadingItem] : items), more];
    return feedMapper(
      [
        isShown ? [notice] : [],
        feedOrError('new_home_feed_error', section, !data && error),
        meetTheCommunityNoGradient,
      ],
      'alt',
      { undivided: ['selected_for_you'], offset: -1 },
    );
  }, [isShown, journey, isFirstLoad, data, items, error, loadMore, isLoadingMore, isOver, meetTheCommunityNoGradient]);

  const refetch = useCallback(() => {
    refresh();
    refetchIntroductions().catch(() => {}); // those that are there stay
  }, [refresh, refetchIntroductions]);

  useLoadAhead(items);
  useStartUpTasks(isFirstLoad);
  usePreloadCommunity(isFirstLoad);
  return { feed: homeFeed, loading: isRefreshing, refetch };
}
