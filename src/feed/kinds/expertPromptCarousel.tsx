import type { Sent } from '../feedItems';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    expert_prompt_carousel: { expertPromptCarousel: Sent<'ExpertPromptCarousel'> };
  }
}

export const expertPromptCarousel: FeedKind<'expert_prompt_carousel'> = {
  key: ({ expertPromptCarousel }) => expertPromptCarousel.id,
  map: (expertPromptCarousel) => ({ expertPromptCarousel }),
};
