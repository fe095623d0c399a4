import type { MinimalGroup } from '@/data/group/groupMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    group: { group: MinimalGroup };
  }
}

export const group: FeedKind<'group'> = {};
