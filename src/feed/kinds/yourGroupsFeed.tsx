import type { FeedKind } from '../feedKind';
import { YourGroupsHeader } from '../modules/YourGroupsHeader';

declare module '../feedItems' {
  interface FeedKinds {
    /** Only the heading: the groups follow as separate items. */
    your_groups_feed: { which: 'your_groups' | 'all_groups' };
  }
}

export const yourGroupsFeed: FeedKind<'your_groups_feed'> = {
  key: ({ which }) => which,
  box: 'band',
  draw: ({ which }) => <YourGroupsHeader which={which} />,
};
