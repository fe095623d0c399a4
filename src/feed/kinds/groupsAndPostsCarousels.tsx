import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    groups_and_posts_carousels: {
      title: string;
      hideReason: boolean;
      loading: boolean;
      groups: GroupSummary[];
    };
  }
}

export const groupsAndPostsCarousels: FeedKind<'groups_and_posts_carousels'> = {};
