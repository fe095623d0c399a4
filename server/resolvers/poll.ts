/*
 * Resolves polls and records votes. Each choice keeps a vote count beside its list of voters, and
 * a vote must change both together. The list runs from the latest voter back, which the display of
 * recent voters relies on.
 */
import { commentPage, reactionFields } from './text';
import { find, refuse, type Context } from '../community';
import type { PageArgs } from '../lists';
import type { Poll } from '../records';

const rich = (content: string) => [{ content }];

const Assessment = {
  ...reactionFields,
  results: ({ choices }: Poll) => ({ total_votes: choices.reduce((sum, { votes }) => sum + votes, 0) }),
  questions: ({ question, choices }: Poll, _: unknown, { world, me }: Context) => [
    {
      prompt: rich(question),
      choices: choices.map(({ text, votes, voters }) => ({
        body: rich(text),
        results: {
          votes,
          voted_by_current_user: voters.includes(me.id),
          recent_voters2: voters.slice(0, 5).map((id) => world.members.get(id)),
        },
      })),
    },
  ],
};

export const poll = {
  Assessment,
  Query: {
    assessment: (_: unknown, { id }: { id: string }, { world }: Context) => find(world.polls, id, 'poll'),
    // Looking up the poll first makes an unknown id fail here, before comments are fetched.
    assessmentComments: (_: unknown, { id, ...args }: PageArgs & { id: string }, context: Context) =>
      commentPage(find(context.world.polls, id, 'poll').id, args, context),
  },
  Mutation: {
    /** A second vote replaces the first. */
    createAssessmentResponse(
      _: unknown,
      { id, input: { votes } }: { id: string; input: { votes: number[] } },
      { world, me }: Context,
    ) {
      const assessment = find(world.polls, id, 'poll');
      // Only the first vote counts. An empty list leads to index -1, which no choice has, so it is
      // refused before the earlier vote is touched.
      const chosen = assessment.choices[votes[0] ?? -1] ?? refuse('This poll has no such answer.');
      // Taking back the old vote first keeps a repeated vote from counting twice: a choice with 7
      // goes to 6 and back to 7.
      for (const choice of assessment.choices.filter(({ voters }) => voters.includes(me.id))) {
        choice.voters = choice.voters.filter((voter) => voter !== me.id);
        choice.votes--;
      }
      chosen.voters.unshift(me.id);
      chosen.votes++;
      return { assessment };
    },
  },
};
