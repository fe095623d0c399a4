/*
 * Draws one group as a cell in a band, keyed by the group's id.
 */
import { TopicGroupCell } from '@/cards/group/TopicGroupCell';
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    group: { group: MinimalGroup };
  }
}

export const group: FeedKind<'group'> = {
  key: ({ group }) => group.id,
  box: 'band',
  // The cell takes separate props, so a new group field shows only once it is passed here.
  draw: ({ group }) => (
    <TopicGroupCell
      id={group.id}
      name={group.name}
      image={group.thumbnail_img}
      expertDisplayName={group.expert_display_name}
      expertSubtitle={group.expert_subtitle}
    />
  ),
};
