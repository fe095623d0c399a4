/*
 * Draws a link to more content on a topic, in a band. Two items for the same topic return the same
 * key.
 */
import { MoreOnTopic } from '@/cards/topic/MoreOnTopic';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    more_on_topic: { topic: SimplifiedTopic };
  }
}

export const moreOnTopic: FeedKind<'more_on_topic'> = {
  key: ({ topic }) => topic.id,
  box: 'band',
  draw: ({ topic }) => <MoreOnTopic id={topic.id} name={topic.name} />,
};
