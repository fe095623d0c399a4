/*
 * Draws a failed section's title and message, with the feed's refresh as the retry action.
 */
import { FeedError } from '../FeedError';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    error: { title: string; message: string };
  }
}

export const error: FeedKind<'error'> = {
  box: 'band',
  draw: (item, { onRefresh }) => <FeedError {...item} onRetry={onRefresh} />,
};
