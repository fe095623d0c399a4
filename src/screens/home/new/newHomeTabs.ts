import type { SharedFeedItem } from '@/feed/feedItems';
import type { HomePage } from '../HomePages';
import { useVerticalCurated } from '../trending/useVerticalCurated';

const paddingBelow = 'sizeSpacer4';

// Their lists load what they show.
const groups: SharedFeedItem[] = [{ type: 'your_groups_feed', which: 'your_groups', paddingBelow }];
const topics: SharedFeedItem[] = [{ type: 'browse_all_topics', paddingBelow }];
const trendingHeader: SharedFeedItem[] = [{ type: 'title', title: 'Trending conversations', paddingBelow }];

const useGroupsPage = (): HomePage => ({ feed: groups });
const useTopicsPage = (): HomePage => ({ feed: topics });
const useTrendingPage = (): HomePage => useVerticalCurated(trendingHeader);

/** The pages beside the member's own feed: groups, topics, and what many talk about. */
export const newHomeTabs = [useGroupsPage, useTopicsPage, useTrendingPage];
