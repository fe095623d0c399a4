/*
 * Turns a group's module into a carousel item that refers to its group and posts by id.
 */
import type { FeedKind } from '../feedKind';
import { TransitionalPeriodCarousel } from '../modules/TransitionalPeriod';

declare module '../feedItems' {
  interface FeedKinds {
    transitional_period_carousel_module: {
      moduleId: string;
      groupId: string;
      subtitle: string | null;
      newPostCount: number | null;
      postIds: string[];
    };
  }
}

export const transitionalPeriodCarouselModule: FeedKind<'transitional_period_carousel_module'> = {
  key: ({ moduleId }) => moduleId,
  // No group gives undefined. A null `subtitle` or `newPostCount` is kept, but posts without an id
  // are dropped, and null `posts` become an empty list.
  map: ({ id, group, subtitle, newPostCount, posts }) =>
    group
      ? {
          moduleId: id,
          groupId: group.id,
          subtitle,
          newPostCount,
          postIds: (posts ?? []).flatMap((post) => post?.id ?? []),
        }
      : undefined,
  draw: (item) => <TransitionalPeriodCarousel {...item} />,
};
