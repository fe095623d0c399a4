/*
 * Draws the fixed heading “Selected for you” in a band, with no handlers.
 */
import { FeedHeading } from '../FeedHeading';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    selected_for_you: { title: string };
  }
}

export const selectedForYou: FeedKind<'selected_for_you'> = {
  box: 'band',
  draw: () => <FeedHeading title="Selected for you" />,
};
