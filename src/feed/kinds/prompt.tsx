/*
 * Draws a prompt card from a loaded prompt or, failing that, from its id.
 */
import { TipPostCardById, TipPostCardSimple } from '@/cards/prompt/TipPostCard';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    prompt: { promptId?: string; prompt?: SimplifiedPrompt };
  }
}

export const prompt: FeedKind<'prompt'> = {
  // An empty `promptId` also falls back to the loaded prompt's id.
  key: ({ promptId, prompt }) => promptId || prompt?.id,
  map: ({ maybeId: promptId }) => (promptId ? { promptId } : undefined),
  box: 'card',
  // The card takes the item's band as its colour, or `primary` if none was set.
  draw: ({ prompt, promptId = '', backgroundColor: color = 'primary' }) =>
    prompt ? (
      <TipPostCardSimple prompt={prompt} color={color} />
    ) : (
      <TipPostCardById promptId={promptId} color={color} />
    ),
};
