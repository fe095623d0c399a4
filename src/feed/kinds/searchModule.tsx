import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    search_module: {};
  }
}

export const searchModule: FeedKind<'search_module'> = {};
