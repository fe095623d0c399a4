/*
 * Draws a module of posts with a title and explanatory text, always on the `alt` background.
 */
import type { SimplifiedPost } from '@/data/post/postMapper';
import { FeedBox } from '../FeedBox';
import type { FeedKind } from '../feedKind';
import { LowEngagementModule } from '../modules/LowEngagementModule';

declare module '../feedItems' {
  interface FeedKinds {
    low_engagement: { posts: SimplifiedPost[]; title: string; info: string };
  }
}

export const lowEngagement: FeedKind<'low_engagement'> = {
  // Sets no `box` but draws its own, so it must pass `paddingBelow` on itself. The band that
  // `paint` chose is not used.
  draw: ({ posts, title, info, paddingBelow }) => (
    <FeedBox paddingBelow={paddingBelow} backgroundColor="alt">
      <LowEngagementModule posts={posts} title={title} info={info} />
    </FeedBox>
  ),
};
