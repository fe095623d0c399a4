/*
 * Turns a prompt with an expert into a carousel item that holds ids only.
 */
import type { FeedKind } from '../feedKind';
import { NewHomeExpertCarousel } from '../modules/ExpertPrompts';

declare module '../feedItems' {
  interface FeedKinds {
    expert_prompt_carousel: { promptId: string; expertId: string; postIds: string[] };
  }
}

export const expertPromptCarousel: FeedKind<'expert_prompt_carousel'> = {
  key: ({ promptId }) => promptId,
  // Without an expert the result is undefined. Posts that are null or lack an id drop out: `[{ id:
  // 'a' }, null]` gives `['a']`.
  map: ({ id, expert, expert_posts }) =>
    expert
      ? { promptId: id, expertId: expert.id, postIds: (expert_posts ?? []).flatMap((post) => post?.id ?? []) }
      : undefined,
  draw: (item) => <NewHomeExpertCarousel {...item} />,
};
