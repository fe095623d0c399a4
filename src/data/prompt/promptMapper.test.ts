import { cleanFeedPromptV2, cleanPromptsV2, cleanPromptV2 } from './promptMapper';

const common = {
  body: 'Take a walk together.',
  num_comments: null,
  current_user_reaction: null,
  reaction_rollup: { LIKE: 2, SUPPORT: 5, SAD: 1 },
  tags: [{ id: '1', name: 'ADHD' }, { id: '2', name: null }, null],
};
const tip = { ...common, id: '1', title: 'Calm evenings' };

test('a tip counts reactions of every kind', () =>
  expect(cleanPromptV2(tip)).toEqual({
    type: 'prompt',
    id: '1',
    title: 'Calm evenings',
    body: 'Take a walk together.',
    numComments: 0,
    numReactions: 8,
    reaction_rollup: common.reaction_rollup,
    tags: ['ADHD'],
  }));

test('a tip in a feed comes with its count', () =>
  expect(cleanFeedPromptV2({ ...common, maybeId: '1', maybeTitle: 'Calm evenings', num_reactions: 9 })).toMatchObject({
    id: '1',
    title: 'Calm evenings',
    numReactions: 9,
  }));

test('one bad tip hides no other', () =>
  expect(cleanPromptsV2([{ ...tip, title: '' }, tip])).toMatchObject([
    { __dev__reason: 'No valid id, title, or body' },
    { id: '1' },
  ]));
