import type { SimplifiedPost } from '@/data/post/postMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    low_engagement: { posts: SimplifiedPost[]; title: string; info: string };
  }
}

export const lowEngagement: FeedKind<'low_engagement'> = {};
