import type { MinimalGroup } from '@/data/group/groupMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    expert_group: { title: string; group: MinimalGroup };
  }
}

export const expertGroup: FeedKind<'expert_group'> = {};
