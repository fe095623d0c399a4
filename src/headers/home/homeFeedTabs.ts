import { isRouteBuilt } from '@/navigation/builtRoutes';
import type { RouteName } from '@/navigation/routes';

export const HomeFeedTabs = { FOR_YOU: 'FOR_YOU', GROUPS: 'GROUPS', TOPICS: 'TOPICS', TRENDING: 'TRENDING' } as const;
export type HomeFeedTabs = keyof typeof HomeFeedTabs;

/** The tab's page. */
export const tabIndexMap: Record<HomeFeedTabs, number> = { FOR_YOU: 0, GROUPS: 1, TOPICS: 2, TRENDING: 3 };

export const tabStringMap: Record<HomeFeedTabs, string> = {
  FOR_YOU: 'For you',
  GROUPS: 'Groups',
  TOPICS: 'Topics',
  TRENDING: 'Trending',
};

const leadsTo: Partial<Record<HomeFeedTabs, RouteName>> = { GROUPS: 'AllGroupsScreen', TOPICS: 'TopicScreen' };

/** The tabs to draw: a feed whose cards would lead nowhere yet is left out. */
export const homeFeedTabs = Object.values(HomeFeedTabs).filter((tab) => !leadsTo[tab] || isRouteBuilt(leadsTo[tab]));
