import { useCallback, useMemo } from 'react';
import { NEW_HOME_FEED_LIMIT } from '@/base/limits';
import { NEW_HOME_FEED } from '@/data/feed/feedDocuments';
import { useFreshList } from '@/data/query/useFreshList';
import { listSource } from '@/data/query/usePagedList';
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

const journeyFeed = listSource({
  name: 'NewHomeFeed',
  document: NEW_HOME_FEED,
  page: (data) => data.homeFeedApi,
  map: makeNewHomeItems,
});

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

/** Lets testers see the journey that the server has chosen for them, and choose another. */
function useJourney() {
  const isShown = useASelector(({ persisted }) => !!persisted.showNewHomeFeedJourney);
  const override = useASelector(({ persisted }) => persisted.overrideNewHomeFeedJourney);
  return { isShown, feed: isShown ? override : undefined };
}

/** A feed that the server composes for each member. Its kind is called the member's journey. */
export function useNewHomeFeed() {
  const { isShown, feed } = useJourney();
  const userId = useUser().user?.id ?? '';
  const list = useFreshList(journeyFeed, { feed, limit: NEW_HOME_FEED_LIMIT, userId });
  const { data, rows: items, error, state, isRefreshing, loadMore, refresh } = list;
  const { meetTheCommunityNoGradient, refetch: refetchIntroductions } = useMeetTheCommunity();

  const isFirstLoad = state === 'loading';
  const journey = isFirstLoad ? 'loading' : (data?.homeFeedApi?.meta?.feed ?? 'error');
  const homeFeed = useMemo(() => {
    const notice: SharedFeedItem = { type: 'show_new_home_feed_journey', journey, paddingBelow: 'sizeSpacer4' };
    const more = state === 'over' || !items.length ? null : makeButton(loadMore, state === 'loadingMore');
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
  }, [isShown, journey, isFirstLoad, data, items, error, loadMore, state, meetTheCommunityNoGradient]);

  const refreshAll = useCallback(() => {
    void refresh();
    refetchIntroductions().catch(() => {}); // the earlier ones stay
  }, [refresh, refetchIntroductions]);

  useLoadAhead(items);
  useStartUpTasks(isFirstLoad);
  usePreloadCommunity(isFirstLoad);
  return { feed: homeFeed, list: { isRefreshing, refresh: refreshAll } }; // the feed shows all other states itself
}
