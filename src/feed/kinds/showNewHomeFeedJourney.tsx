import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    show_new_home_feed_journey: { journey: string };
  }
}

export const showNewHomeFeedJourney: FeedKind<'show_new_home_feed_journey'> = {};
