/*
 * Draws a titled expert group in a band; the item's background also goes to the component, beside
 * the box.
 */
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { FeedKind } from '../feedKind';
import { ExpertGroup } from '../modules/ExpertGroup';

declare module '../feedItems' {
  interface FeedKinds {
    expert_group: { title: string; group: MinimalGroup };
  }
}

export const expertGroup: FeedKind<'expert_group'> = {
  box: 'band',
  draw: ({ title, group, backgroundColor }) => (
    <ExpertGroup title={title} group={group} backgroundColor={backgroundColor} />
  ),
};
