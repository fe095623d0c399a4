/*
 * Draws several groups as one carousel under a header. `callToAction` is optional and is passed on
 * as undefined when the item has none.
 */
import type { GroupOfCard } from '@/cards/group/GroupCard';
import type { GroupsCallToAction } from '../feedItems';
import type { FeedKind } from '../feedKind';
import { GroupCarouselModule } from '../modules/GroupCarouselModule';

declare module '../feedItems' {
  interface FeedKinds {
    groups: { header: string; callToAction?: GroupsCallToAction; groups: GroupOfCard[] };
  }
}

export const groups: FeedKind<'groups'> = {
  box: 'band',
  draw: ({ header, callToAction, groups }) => (
    <GroupCarouselModule header={header} callToAction={callToAction} groups={groups} />
  ),
};
