import { makeNewHomeItems } from './newHomeItems';

type Entries = Parameters<typeof makeNewHomeItems>[0];

const advice = (id: string, link: string) => ({ __typename: 'AdviceModule', id, title: id, link });

test('makes items, in order, of what this app can draw and open', () => {
  const items = makeNewHomeItems([
    { __typename: 'Post', maybeId: 'first' },
    { __typename: 'Post', maybeId: null },
    null,
    { __typename: 'FromALaterVersion', id: 'new' },
    advice('page', 'https://example.org/advice'),
    advice('unknown', 'https://example.org/community-app/nowhere/at-all'),
    { __typename: 'ExpertPromptQuestion', id: 'ask nobody', expert: null },
    { __typename: 'TransitionalPeriodCarouselModule', id: 'no group', group: null },
    { __typename: 'Prompt', maybeId: 'tip' },
  ] as unknown as Entries);
  expect(items).toMatchObject([
    { type: 'new_post', postId: 'first' },
    { type: 'advice_module', adviceModule: { id: 'page' } },
    { type: 'prompt', promptId: 'tip' },
  ]);
});
