/*
 * Draws a gap of the item's own `height`, with no `box` set.
 */
import { Empty } from '@/design/layout';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    empty_space: { height: number };
  }
}

export const emptySpace: FeedKind<'empty_space'> = {
  draw: ({ height }) => <Empty height={height} />,
};
