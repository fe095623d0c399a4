/*
 * Finds the definition for an item by calling the getter that `kinds` holds under its `type`.
 */
import type { FeedItemKind, SharedFeedItem } from './feedItems';
import type { FeedKind } from './feedKind';
import { kinds } from './kinds';

/**
 * The cast ties the result to `Kind`, a link TypeScript loses when it indexes `kinds` by a generic
 * type.
 */
export const kindOf = <Kind extends FeedItemKind>({ type }: SharedFeedItem<Kind>) =>
  kinds[type]() as unknown as FeedKind<Kind>;
