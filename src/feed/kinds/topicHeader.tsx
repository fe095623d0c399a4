/*
 * Draws a topic card with a follow button and the related topic as the reason for showing it.
 */
import { TopicOfInterest } from '@/cards/topic/TopicOfInterest';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    topic_header: { topic: SimplifiedTopic; relatedTopicName: string };
  }
}

export const topicHeader: FeedKind<'topic_header'> = {
  key: ({ topic }) => topic.id,
  box: 'card',
  // A subscribed topic shows `following` and others `follow`; one handler serves both states.
  draw: ({ topic, relatedTopicName }, { followOrUnfollowTopic }) => (
    <TopicOfInterest
      size="small"
      reason={relatedTopicName}
      id={topic.id}
      title={topic.name}
      action={topic.is_user_subscribed ? 'following' : 'follow'}
      onPress={followOrUnfollowTopic}
    />
  ),
};
