/*
 * Draws the user's groups under a title and info text. The item's background goes to the module as
 * well as the band box.
 */
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { FeedKind } from '../feedKind';
import { LatestMyGroups } from '../modules/LatestMyGroups';

declare module '../feedItems' {
  interface FeedKinds {
    my_groups: { title: string; info: string; groups: MinimalGroup[] };
  }
}

export const myGroups: FeedKind<'my_groups'> = {
  box: 'band',
  draw: ({ title, info, groups, backgroundColor }) => (
    <LatestMyGroups title={title} info={info} groups={groups} backgroundColor={backgroundColor} />
  ),
};
