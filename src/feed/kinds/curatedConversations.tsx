/*
 * Draws one curated conversation as a card, keyed by the conversation's id. The item carries the
 * whole conversation, so `draw` passes it straight to the component.
 */
import type { TopConvo } from '@/data/feed/topConversationMapper';
import type { FeedKind } from '../feedKind';
import { CuratedConversationsComponent } from '../modules/CuratedConversationsComponent';

declare module '../feedItems' {
  interface FeedKinds {
    curated_conversations: { conversation: TopConvo };
  }
}

export const curatedConversations: FeedKind<'curated_conversations'> = {
  key: ({ conversation }) => conversation.id,
  box: 'card',
  draw: ({ conversation }) => <CuratedConversationsComponent content={conversation} />,
};
