/*
 * Draws a set of groups with their posts in one band. `title` may be absent, but `hideReason` must
 * be given, so each producer of the item decides it.
 */
import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import type { FeedKind } from '../feedKind';
import { GroupAndPostsSet } from '../modules/GroupAndPostsSet';

declare module '../feedItems' {
  interface FeedKinds {
    groups_and_posts_carousels: { title?: string; hideReason: boolean; groups: GroupSummary[] };
  }
}

export const groupsAndPostsCarousels: FeedKind<'groups_and_posts_carousels'> = {
  box: 'band',
  draw: ({ title, groups, hideReason }) => <GroupAndPostsSet title={title} groups={groups} hideReason={hideReason} />,
};
