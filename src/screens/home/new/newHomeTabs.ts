import { useApolloClient } from '@apollo/client/react';
import { useOneAtATime } from '@/base/useOneAtATime';
import { refresh } from '@/data/query/refresh';
import { SEARCH_LANDING_QUERY } from '@/data/search/searchDocuments';
import type { SharedFeedItem } from '@/feed/feedItems';
import type { HomePage } from '../HomePages';
import { useVerticalCurated } from '../trending/useVerticalCurated';
import { useYourGroupsFeedOnHome } from './useYourGroupsFeedOnHome';

const paddingBelow = 'sizeSpacer4';

const topics: SharedFeedItem[] = [{ type: 'browse_all_topics', backgroundColor: 'alt', paddingBelow }];
const trendingHeader: SharedFeedItem[] = [{ type: 'title', title: 'Trending conversations', paddingBelow }];

function useTopicsPage(): HomePage {
  const client = useApolloClient();
  const { busy, run } = useOneAtATime();
  const reload = () => void run(() => refresh(client, SEARCH_LANDING_QUERY, {}));
  return { feed: topics, list: { isRefreshing: busy, refresh: reload } };
}
const useTrendingPage = (): HomePage => useVerticalCurated(trendingHeader);

/** The feeds beside the member's own: groups, topics and top conversations. */
export const newHomeTabs = [useYourGroupsFeedOnHome, useTopicsPage, useTrendingPage];
