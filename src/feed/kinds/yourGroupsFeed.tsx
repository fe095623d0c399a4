import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    your_groups_feed: { which: 'your_groups' | 'all_groups' };
  }
}

export const yourGroupsFeed: FeedKind<'your_groups_feed'> = {};
