import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { SimplifiedUser } from '@/data/user/userMapper';
import type { ExpertActivityItem } from '../feedItems';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    expert: { topic: SimplifiedTopic; user: SimplifiedUser; activity: ExpertActivityItem[] };
  }
}

export const expert: FeedKind<'expert'> = {};
