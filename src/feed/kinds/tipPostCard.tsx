/*
 * Draws a tip card for a loaded prompt, keyed by the prompt's id.
 */
import { TipPostCard } from '@/cards/prompt/TipPostCard';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    tip_post_card: { prompt: SimplifiedPrompt; color: string };
  }
}

export const tipPostCard: FeedKind<'tip_post_card'> = {
  key: ({ prompt }) => prompt.id,
  box: 'card',
  // The colour is the item's own `color`, not the band set by `paint`.
  draw: ({ prompt, color }) => <TipPostCard prompt={prompt} color={color} />,
  impression: () => ({ unit_name: 'group_post' }),
};
