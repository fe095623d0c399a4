import type { MinimalGroup } from '@/data/group/groupMapper';
import type { GroupsCallToAction } from '../feedItems';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    groups: { header: string; callToAction: GroupsCallToAction; groups: (MinimalGroup & { texturePattern: string })[] };
  }
}

export const groups: FeedKind<'groups'> = {};
