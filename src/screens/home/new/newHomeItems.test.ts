import { makeNewHomeItems } from './newHomeItems';

type Entries = Parameters<typeof makeNewHomeItems>[0];

test('makes items, in order, of what this app can draw', () => {
  const items = makeNewHomeItems([
    { __typename: 'Post', maybeId: 'first' },
    { __typename: 'Post', maybeId: null },
    null,
    { __typename: 'FromALaterVersion', id: 'new' },
    { __typename: 'AdviceModule', id: 'page', title: 'Ask', link: 'https://example.org/advice' },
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
