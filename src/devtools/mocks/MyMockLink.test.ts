/*
 * Sends real Apollo queries through the mock link and checks which stored entry answers or which
 * error comes out. Each call of ask builds its own client and link, so nothing but the list of
 * responses passes from one request to the next. The first test covers the choice among entries
 * that fit, the table below it the ways to fail.
 */
import { ApolloClient, InMemoryCache, gql } from '@apollo/client';
import { MyMockLink, type MockedResponse } from './MyMockLink';

const query = gql('query ($id: ID) { post(id: $id) { id } }');
const answer = (id: string) => ({ data: { post: { __typename: 'Post', id } } });
const fixed = (id: string) => ({ type: 'fetch_result' as const, result: answer(id) });

/**
 * The returned id is the text given to fixed or answer, so it tells which entry has served.
 */
async function ask(responses: MockedResponse[], variables?: object) {
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new MyMockLink(responses),
    devtools: { enabled: false },
  });
  const { data } = await client.query<any>({ query, variables, fetchPolicy: 'no-cache' });
  return data.post.id;
}

test('the first answer that fits serves, again and again', async () => {
  const responses: MockedResponse[] = [
    { request: { query, variables: { id: '1' } }, result: fixed('one') },
    { request: { query, variables: { id: '1' } }, result: fixed('never') },
    { request: { query }, result: () => answer('none asked') },
    {
      request: { query, variables: () => true },
      result: { type: 'fetch_result_promise', promise: async ({ id }) => answer(`made for ${id as string}`) },
    },
  ];
  expect(await ask(responses, { id: '1' })).toBe('one');
  expect(await ask(responses, { id: '1' })).toBe('one');
  // An undefined id counts as absent, so this request equals the entry without variables and never
  // reaches the function after it.
  expect(await ask(responses, { id: undefined })).toBe('none asked');
  expect(await ask(responses, { id: '2' })).toBe('made for 2');
});

// In the first pattern [^]* also spans line breaks, which the printed query contains.
test.each<[string, MockedResponse[], RegExp]>([
  ['no answer is stored', [], /^No more mocked responses for the query: [^]*Expected variables: {"id":"1"}\n$/],
  [
    'none fits',
    [{ request: { query, variables: { id: '2' } }, result: fixed('2') }],
    /Failed to match 1 mock for this query, which had the following variables:\n {2}{"id":"2"}\n$/,
  ],
  ['it has no result', [{ request: { query, variables: { id: '1' } } }], /should contain either result or error/],
  ['it holds an error', [{ request: { query, variables: { id: '1' } }, error: new Error('Out') }], /^Out$/],
])('a request fails when %s', (_, responses, message) => expect(ask(responses, { id: '1' })).rejects.toThrow(message));
