/*
 * Draws the input for putting a question to a prompt's expert.
 */
import type { FeedKind } from '../feedKind';
import { ExpertInput } from '../modules/ExpertPrompts';

declare module '../feedItems' {
  interface FeedKinds {
    expert_prompt_question: { promptId: string; expertId: string };
  }
}

export const expertPromptQuestion: FeedKind<'expert_prompt_question'> = {
  key: ({ promptId }) => promptId,
  // Both ids are required, so an entry without an expert gives undefined.
  map: ({ id, expert }) => (expert ? { promptId: id, expertId: expert.id } : undefined),
  draw: (item) => <ExpertInput {...item} />,
};
