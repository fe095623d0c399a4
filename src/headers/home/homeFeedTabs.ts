export const HomeFeedTabs = { FOR_YOU: 'FOR_YOU', GROUPS: 'GROUPS', TOPICS: 'TOPICS', TRENDING: 'TRENDING' } as const;
export type HomeFeedTabs = keyof typeof HomeFeedTabs;

export const tabIndexMap: Record<HomeFeedTabs, number> = { FOR_YOU: 0, GROUPS: 1, TOPICS: 2, TRENDING: 3 };

export const tabStringMap: Record<HomeFeedTabs, string> = {
  FOR_YOU: 'For you',
  GROUPS: 'Groups',
  TOPICS: 'Topics',
  TRENDING: 'Trending',
};
