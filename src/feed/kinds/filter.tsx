import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    filter: {};
  }
}

export const filter: FeedKind<'filter'> = {};
