/*
 * Checks how a selection becomes query variables, and how sorts are named.
 */
import { labelForSort, toVariables } from './useFilter';

// 'BY_EXPERT' and 'NON_EXPERT' together restrict nothing, so no variables are expected. Values in
// `filter_q` alone need the filter 'POST_TYPE'. `toEqual` also accepts keys that are undefined.
test.each([
  [{}, {}],
  [
    { custom_sort: 'ENGAGEMENT', filter: [], filter_q: [] },
    { custom_sort: 'ENGAGEMENT', filter_q: '' },
  ],
  [
    { filter: ['BY_EXPERT'], filter_q: [] },
    { filter: 'BY_EXPERT', filter_q: '' },
  ],
  [{ filter: ['BY_EXPERT', 'NON_EXPERT'] }, {}],
  [
    { filter: [], filter_q: ['VENTING', 'QUESTION'] },
    { filter: 'POST_TYPE', filter_q: 'VENTING,QUESTION' },
  ],
  [
    { filter: ['NON_EXPERT'], filter_q: ['GENERAL'] },
    { filter: 'NON_EXPERT', filter_q: 'GENERAL' },
  ],
] as const)('%j is asked for as %j', (selection, variables) =>
  expect(toVariables(structuredClone(selection) as unknown as Parameters<typeof toVariables>[0])).toEqual(variables),
);

// Having no sort at all goes by the same name as 'MOST_RECENT'.
test('a sort is named', () =>
  expect(([undefined, 'MOST_RECENT', 'ENGAGEMENT_30'] as const).map(labelForSort)).toEqual([
    'Most recent',
    'Most recent',
    'Most popular',
  ]));
