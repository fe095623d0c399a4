/*
 * Draws posts by id inside a gradient that can run across several items.
 */
import type { InGradient } from '../feedItems';
import type { FeedKind } from '../feedKind';
import { Gradient } from '../modules/Gradient';
import { MeetTheCommunityModule } from '../modules/MeetTheCommunityModule';

declare module '../feedItems' {
  interface FeedKinds {
    meet_the_community: InGradient & { postsIds: string[] };
  }
}

export const meetTheCommunity: FeedKind<'meet_the_community'> = {
  // The rest includes the `index` and `gradients` set by `paint`: two such items get 0 and 1, each
  // with 2.
  draw: ({ postsIds, ...gradient }) => (
    <Gradient {...gradient}>
      <MeetTheCommunityModule postsIds={postsIds} />
    </Gradient>
  ),
};
