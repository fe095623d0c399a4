import type { LatestFromYourGroupsQuery } from '@/data/types';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    groups_and_posts_carousels: {
      title: string;
      hideReason: boolean;
      loading: boolean;
      groups: NonNullable<NonNullable<LatestFromYourGroupsQuery['latestFromYourFeed']>['groups']>;
    };
  }
}

export const groupsAndPostsCarousels: FeedKind<'groups_and_posts_carousels'> = {};
