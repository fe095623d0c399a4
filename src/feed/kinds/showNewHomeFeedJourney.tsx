/*
 * Draws the debug component for a home feed journey as a card, passing it the journey's name.
 */
import { NewHomeDebugComponent } from '@/devtools/NewHomeDebugComponent';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    show_new_home_feed_journey: { journey: string };
  }
}

export const showNewHomeFeedJourney: FeedKind<'show_new_home_feed_journey'> = {
  box: 'card',
  draw: ({ journey }) => <NewHomeDebugComponent journey={journey} />,
};
