import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    topic_header: { topic: SimplifiedTopic; relatedTopicName: string };
  }
}

export const topicHeader: FeedKind<'topic_header'> = {};
