import { getArrayWithNoDevReasons, isDevReason, type DevReason } from '@/base/devReasons';
import { cleanArray } from '@/base/mapper';
import { uniqueOnes } from '@/base/uniqueOnes';
import { cleanMinimalGroupsV2 } from '@/data/group/groupMapper';
import { cleanLatestFromYourGroupV2 } from '@/data/group/groupSummaryMapper';
import type { LatestFromYourGroupsQuery, MoreGroupsForYouQuery, MyGroupsQuery, PopularGroupsQuery } from '@/data/types';
import type { SharedFeedItem } from '@/feed/feedItems';

type Result<Data> = { data?: Data; loading: boolean };
type Items = (SharedFeedItem | DevReason)[];

/** News from the member's groups. Reasons of refused groups stay in the list, to be logged. */
export function convertLatestFromYourGroupsToFeed({ data, loading }: Result<LatestFromYourGroupsQuery>): Items {
  if (loading && !data)
    return [
      {
        type: 'loading',
        id: 'latest_from_your_groups_loading',
        title: 'Latest from your groups loading ...',
        paddingBelow: 'sizeSpacer2',
      },
    ];
  const { groups: sent, updates } = data?.latestFromYourFeed ?? {};
  if (!sent?.length) return [];
  const groups = cleanArray(cleanLatestFromYourGroupV2, sent);
  const id = 'latest_from_your_groups';
  const { num_posts: numPosts, num_groups: numGroups } = updates ?? {};
  return [
    {
      type: 'groups_and_posts_carousels',
      id,
      title: 'Latest from your groups',
      hideReason: true,
      groups: uniqueOnes(getArrayWithNoDevReasons(groups)),
      paddingBelow: 'sizeSpacer0',
    },
    ...(numPosts && numGroups
      ? [
          {
            type: 'updates_module' as const,
            id: `updates_module_${id}`,
            numPosts,
            numGroups,
            paddingBelow: 'sizeSpacer5' as const,
          },
        ]
      : []),
    ...groups.filter(isDevReason),
  ];
}

/** Shown if there is no news: the member's groups. */
export const convertMyGroupsToFeed = ({ data }: Result<MyGroupsQuery>): SharedFeedItem[] =>
  data
    ? [
        {
          type: 'my_groups',
          id: 'my_groups',
          info: 'There are no updates in your groups.',
          title: 'Start a conversation!',
          groups: getArrayWithNoDevReasons(cleanMinimalGroupsV2(data.currentUser?.groups?.items)),
          paddingBelow: 'sizeSpacer4',
        },
      ]
    : [];

const carousels = {
  more_groups_for_you: { header: 'More groups for you', action: 'all_groups' },
  popular_groups: { header: 'Most active groups', action: 'popular_groups' },
} as const;

const patterns = ['round_backpack_pattern', 'wavy_backpack_pattern', 'vertical_wavy_backpack_pattern'] as const;

export const prepareGroupCarousel =
  (context: keyof typeof carousels) =>
  ({ data, loading }: Result<Partial<MoreGroupsForYouQuery & PopularGroupsQuery>>): SharedFeedItem[] => {
    const { header, action } = carousels[context];
    const paddingBelow = 'sizeSpacer5';
    if (loading && !data)
      return [{ type: 'loading', id: `${context}_loading`, title: `${header} loading ...`, paddingBelow }];
    const found = cleanMinimalGroupsV2((data?.groupsForYou ?? data?.popularGroups)?.items);
    if (!found.length) return [];
    const groups = uniqueOnes(getArrayWithNoDevReasons(found)).map((group, place) => ({
      ...group,
      texturePattern: patterns[place % patterns.length]!,
    }));
    return [{ type: 'groups', id: context, header, callToAction: { title: 'See all', action }, groups, paddingBelow }];
  };
