import type { Sent } from '../feedItems';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    expert_prompt_question: { expertPromptQuestion: Sent<'ExpertPromptQuestion'> };
  }
}

export const expertPromptQuestion: FeedKind<'expert_prompt_question'> = {
  key: ({ expertPromptQuestion }) => expertPromptQuestion.id,
  map: (expertPromptQuestion) => ({ expertPromptQuestion }),
};
