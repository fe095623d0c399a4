import { commentPage, commentTotal, reactionFields } from './text';
import { topicsByIds } from './topic';
import { find, type Context } from '../community';
import { page, reactionTotal, type PageArgs } from '../lists';
import type { Prompt as PromptRecord } from '../records';

/** Quick tips on the member's topics come first. */
export function tipsFor({ world, me }: Context) {
  const fits = ({ topicIds }: PromptRecord) => topicIds.some((id) => me.topics.has(id));
  const all = [...world.prompts.values()];
  return [...all.filter(fits), ...all.filter((tip) => !fits(tip))];
}

export const tip = {
  Prompt: {
    ...reactionFields,
    tags: ({ topicIds }: PromptRecord, _: unknown, { world }: Context) => topicsByIds(world, topicIds),
    num_comments: (tip: PromptRecord, _: unknown, context: Context) => commentTotal(tip, context),
    num_reactions: (tip: PromptRecord) => reactionTotal(tip),
  },
  Query: {
    prompt: (_: unknown, { id }: { id: string }, { world }: Context) => find(world.prompts, id, 'tip'),
    promptComments: (_: unknown, { id, ...args }: PageArgs & { id: string }, context: Context) =>
      commentPage(find(context.world.prompts, id, 'tip').id, args, context),
    relatedPrompts(_: unknown, { id, ...args }: PageArgs & { id: string }, { world }: Context) {
      const { topicIds } = find(world.prompts, id, 'tip');
      const related = [...world.prompts.values()].filter(
        (other) => other.id !== id && other.topicIds.some((topic) => topicIds.includes(topic)),
      );
      return page(related, args, 5);
    },
  },
};
