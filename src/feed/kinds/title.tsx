/*
 * Draws a heading in a band; equal titles return equal keys.
 */
import { FeedHeading } from '../FeedHeading';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    title: { title: string };
  }
}

export const title: FeedKind<'title'> = {
  key: ({ title }) => title,
  box: 'band',
  draw: ({ title }) => <FeedHeading title={title} />,
};
