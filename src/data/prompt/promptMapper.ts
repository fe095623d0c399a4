import type { ReactionType } from '@/base/enums';
import { build, cleanArray, optional, required } from '@/base/mapper';
import type { ReactionRollup } from '../post/postMapper';
import type { FeedPromptFragment, PromptFragment } from '../types';

/** A quick tip, or a question put to the community. */
export type SimplifiedPrompt = {
  id: string;
  title: string;
  body: string;
  numComments: number;
  numReactions: number;
  reaction_rollup: ReactionRollup;
  current_user_reaction?: ReactionType;
  tags: string[];
  type: 'prompt';
};

const INVALID = 'No valid id, title, or body';

const makePrompt = (prompt: PromptFragment, numReactions: number): SimplifiedPrompt => ({
  id: required(prompt.id, INVALID),
  title: required(prompt.title, INVALID),
  body: required(prompt.body, INVALID),
  numComments: prompt.num_comments ?? 0,
  numReactions,
  reaction_rollup: prompt.reaction_rollup ?? {},
  current_user_reaction: optional(prompt.current_user_reaction?.type),
  tags: (prompt.tags ?? []).flatMap((tag) => tag?.name || []),
  type: 'prompt',
});

const countReactions = (rollup: ReactionRollup) => Object.values(rollup).reduce((sum, count) => sum + count, 0);

export const cleanPromptV2 = build('cleanPromptV2', (prompt: PromptFragment) =>
  makePrompt(prompt, countReactions(prompt.reaction_rollup ?? {})),
);

export const cleanFeedPromptV2 = build(
  'cleanPromptV2',
  ({ maybeId, maybeTitle, num_reactions, ...prompt }: FeedPromptFragment) =>
    makePrompt({ ...prompt, id: maybeId, title: maybeTitle }, num_reactions ?? 0),
);

export const cleanPromptsV2 = (prompts?: readonly (PromptFragment | null)[] | null) =>
  cleanArray(cleanPromptV2, prompts);
