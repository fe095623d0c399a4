/*
 * Draws the entry point to all topics as a card, using nothing from the item itself.
 */
import { BrowseAllTopics } from '@/cards/topic/BrowseAllTopics';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    browse_all_topics: {};
  }
}

export const browseAllTopics: FeedKind<'browse_all_topics'> = {
  box: 'card',
  draw: (_, { onPressTopic }) => <BrowseAllTopics onPressTopic={onPressTopic} />,
  // An impression with no properties of its own.
  impression: () => ({}),
};
