import { getArrayWithNoDevReasons } from '@/base/devReasons';
import type { GroupType } from '@/base/enums';
import { build, required } from '@/base/mapper';
import { inLine } from '@/base/text';
import { cleanSimplifiedPostsV2, type SimplifiedPost } from '../post/postMapper';
import type { LatestFromYourGroupsQuery } from '../types';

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

const UNKNOWN_COUNT = 999;

/** One of the member's own groups, with news. */
export const cleanLatestFromYourGroupV2 = build('cleanLatestFromYourGroupV2', (group: YourGroup): GroupSummary => ({
  id: required(group.id, 'no groups[].id'),
  name: required(inLine(group.name), 'no groups[].name'),
  tile_img: required(group.tile_img, 'no groups[].tile_img'),
  hero_img: required(group.hero_img, 'no groups[].hero_img'),
  is_user_subscribed: true,
  reason: group.topics2?.items?.find((topic) => topic?.is_user_subscribed && topic.name)?.name ?? '',
  num_new_posts: group.new_posts?.total ?? UNKNOWN_COUNT,
  posts: getArrayWithNoDevReasons(cleanSimplifiedPostsV2(group.posts?.items)),
  expert: group.expert?.is_expert ?? false,
  groupType: group.groupType ?? 'STANDARD',
}));
