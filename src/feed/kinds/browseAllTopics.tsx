import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    browse_all_topics: {};
  }
}

export const browseAllTopics: FeedKind<'browse_all_topics'> = {
  impression: () => ({}),
};
