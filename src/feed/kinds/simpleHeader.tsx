/*
 * Draws the item's title as a heading in a band, at the heading's default size.
 */
import { FeedHeading } from '../FeedHeading';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    simple_header: { title: string };
  }
}

export const simpleHeader: FeedKind<'simple_header'> = {
  box: 'band',
  draw: ({ title }) => <FeedHeading title={title} />,
};
