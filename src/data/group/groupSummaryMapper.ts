import { getArrayWithNoDevReasons } from '@/base/devReasons';
import type { GroupType } from '@/base/enums';
import { build, required } from '@/base/mapper';
import { cleanSimplifiedPostsV2, type SimplifiedPost } from '../post/postMapper';
import type { LatestFromYourGroupsQuery, RecommendedGroupsQuery } from '../types';

/** A group with its latest posts. */
export type GroupSummary = {
  id: string;
  name: string;
  hero_img: string;
  tile_img: string;
  is_user_subscribed: boolean;
  posts: SimplifiedPost[];
  /** Why the group is suggested. */
  reason: string;
  num_new_posts: number;
  expert: boolean;
  groupType: GroupType;
};

type YourGroup = NonNullable<
  NonNullable<NonNullable<LatestFromYourGroupsQuery['latestFromYourFeed']>['groups']>[number]
>;
type Recommended = NonNullable<NonNullable<NonNullable<RecommendedGroupsQuery['recommendedGroups']>['items']>[number]>;

const UNKNOWN_COUNT = 999;

const commonParts = (group: YourGroup | NonNullable<Recommended['group']>) => ({
  name: required(group.name, 'no groups[].name'),
  id: required(group.id, 'no groups[].id'),
  tile_img: required(group.tile_img, 'no groups[].tile_img'),
  posts: getArrayWithNoDevReasons(cleanSimplifiedPostsV2(group.posts?.items)),
  expert: group.expert?.is_expert ?? false,
  groupType: group.groupType ?? ('STANDARD' as const),
});

/** One of the member's own groups. */
export const cleanLatestFromYourGroupV2 = build('cleanLatestFromYourGroupV2', (group: YourGroup): GroupSummary => ({
  ...commonParts(group),
  hero_img: required(group.hero_img, 'no groups[].hero_img'),
  is_user_subscribed: true,
  reason: group.topics2?.items?.find((topic) => topic?.is_user_subscribed && topic.name)?.name ?? '',
  num_new_posts: group.new_posts?.total ?? UNKNOWN_COUNT,
}));

export const cleanRecommendedGroupV2 = build(
  'cleanRecommendedGroupV2',
  ({ topic, group }: Recommended): GroupSummary => ({
    ...commonParts(required(group, 'no group')),
    hero_img: '',
    is_user_subscribed: group?.is_user_subscribed ?? false,
    reason: topic?.name ?? 'Unknown',
    num_new_posts: group?.posts?.items?.length ?? UNKNOWN_COUNT,
  }),
);
