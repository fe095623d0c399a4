/*
 * Runs the poll mapper on one valid poll and on variations of it. The small builders make parts of
 * a text and choices in the server's form, and the table replaces fields of the valid poll to
 * reach one refusal per row. The expected texts are exact, so a change to the wording or order of
 * the mapper's checks shows up here.
 */
import type { AssessmentFragment } from '../types';
import { cleanAssessmentPollV2 } from './pollMapper';

/**
 * Each string becomes a part without a mention, so the prompt below arrives as two parts that the
 * mapper has to join.
 */
const say = (...contents: string[]) => contents.map((content) => ({ content, tagged_object2: null }));
/**
 * With votes the voter list also holds a null that the mapper has to drop, and with 0 votes the
 * list itself is null.
 */
const choice = (text: string, votes = 0, voted = false) => ({
  body: say(text),
  results: { votes, voted_by_current_user: voted, recent_voters2: votes ? [{ id: '7' }, null] : null },
});
const question = { prompt: say('How was ', 'today?'), choices: [choice('Good', 3, true), choice('Hard')] };
const poll: AssessmentFragment = {
  id: '1',
  reaction_rollup: {},
  current_user_reaction: null,
  results: { total_votes: 3 },
  questions: [question],
};

test('a poll', () =>
  expect(cleanAssessmentPollV2(poll)).toEqual({
    type: 'poll',
    id: '1',
    totalVotes: 3,
    reaction_rollup: {},
    votedByCurrentUser: true,
    question: {
      prompt: 'How was today?',
      choices: [
        { body: 'Good', votes: 3, selected: true, recentVoters: ['7'] },
        { body: 'Hard', votes: 0, selected: false, recentVoters: [] },
      ],
    },
  }));

/**
 * The cast gets a mention that is neither a group nor a member past the type checker, to reach the
 * refusal by __typename.
 */
const oddlyTagged = { content: 'Good', tagged_object2: { __typename: 'Topic', id: '1' } as never };

// Votes are sent by position, so one invalid question or choice refuses the whole poll.
test.each<[string, Partial<AssessmentFragment>]>([
  ['missing results', { results: null }],
  ['missing questions', { questions: null }],
  ['no valid questions', { questions: [] }],
  [
    'questions are invalid (question #1 choices are missing)',
    { questions: [question, { ...question, choices: null }] },
  ],
  [
    'questions are invalid (question #0 was null,question #1 prompt is empty array)',
    { questions: [null, { ...question, prompt: [] }] },
  ],
  ['questions are invalid (question #0 has no valid choices)', { questions: [{ ...question, choices: [] }] }],
  ['questions are invalid (question #0 prompt content is missing)', { questions: [{ ...question, prompt: say(' ') }] }],
  [
    'questions are invalid (question #0 choices are invalid (body of choice #0 is invalid (Unexpected value in __typename),choice #1 is null))',
    { questions: [{ ...question, choices: [{ ...choice(''), body: [oddlyTagged] }, null] }] },
  ],
])('a poll is refused: %s', (reason, change) =>
  expect(cleanAssessmentPollV2({ ...poll, ...change })).toMatchObject({
    __dev__reason: reason,
    __dev__cleaner: 'cleanAssessmentV2',
  }),
);
