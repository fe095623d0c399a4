/*
 * Draws the community module in a plain band, without the gradient wrapper. Posts may come as ids
 * or loaded; both are passed on, and `onEndReached` lets the item's producer react to scrolling.
 */
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { FeedKind } from '../feedKind';
import { MeetTheCommunityModule } from '../modules/MeetTheCommunityModule';

declare module '../feedItems' {
  interface FeedKinds {
    meet_the_community_no_gradient: { postsIds?: string[]; posts?: SimplifiedPost[]; onEndReached?: () => void };
  }
}

export const meetTheCommunityNoGradient: FeedKind<'meet_the_community_no_gradient'> = {
  box: 'band',
  draw: ({ posts, postsIds, onEndReached }) => (
    <MeetTheCommunityModule posts={posts} postsIds={postsIds} onEndReached={onEndReached} />
  ),
};
