/*
 * Records reactions and flags on posts, comments and other subjects. `react` finds the subject by
 * its type and then updates two things that must agree: who reacted with what, and how often each
 * type occurs.
 */
import { openComment } from './comment';
import { openPost } from './post';
import { find, type Context } from '../community';
import type { Flag, Reactable } from '../records';

type Subject = { subjectType: string; subject: string };

/**
 * Posts and comments go through their openers, so a post the member may not read cannot be reacted
 * to. Tips and polls are merely looked up.
 */
const subjects: Record<string, (id: string, context: Context) => Reactable> = {
  POST: openPost,
  COMMENT: openComment,
  PROMPT_COMMENT: openComment,
  PROMPT: (id, { world }) => find(world.prompts, id, 'tip'),
  ASSESSMENT: (id, { world }) => find(world.polls, id, 'poll'),
};

/** Replaces the member's earlier reaction, or removes it if there is no `type`. */
function react({ subjectType, subject }: Subject, type: string | undefined, context: Context) {
  const { counts, reactions } = subjects[subjectType]!(subject, context);
  const { me } = context;
  const held = reactions.get(me.id);
  // The old reaction is taken off before the new one is added. Changing from a type with 3 to one
  // not yet used leaves 2 and 1, and repeating the same type changes nothing.
  if (held) counts[held]!--;
  reactions.delete(me.id);
  // A removal ends here, so it does not count as progress.
  if (!type) return;
  reactions.set(me.id, type);
  counts[type] = (counts[type] ?? 0) + 1;
  me.core_action_progress.reaction_created = true;
}

type FlagInput = Omit<Flag, 'by'>;

export const reaction = {
  Mutation: {
    createReaction(_: unknown, { input }: { input: Subject & { type: string } }, context: Context) {
      react(input, input.type, context);
      // A member has one reaction per subject, so this id stays the same when the type changes.
      return { id: `${input.subject}-${context.me.id}`, subject: input.subject, type: input.type };
    },
    removeReaction(_: unknown, { input }: { input: Subject }, context: Context) {
      react(input, undefined, context);
      return true;
    },
    createFlag(_: unknown, { input }: { input: FlagInput }, { world, me }: Context) {
      const records = { POST: world.posts, COMMENT: world.comments, GROUP: world.groups }[input.subjectType]!;
      // Called for its failure alone: a flag on an unknown id is not stored.
      find<unknown>(records as Map<string, unknown>, input.subjectId, input.subjectType.toLowerCase());
      world.flags.push({ by: me.id, ...input });
      return input;
    },
  },
};
