import type { MinimalGroup } from '@/data/group/groupMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    my_groups: { title: string; info: string; groups: MinimalGroup[] };
  }
}

export const myGroups: FeedKind<'my_groups'> = {};
