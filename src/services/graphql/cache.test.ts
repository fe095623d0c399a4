import { readFileSync } from 'node:fs';
import { InMemoryCache, gql } from '@apollo/client';
import { buildSchema, isUnionType } from 'graphql';
import { getInMemoryCacheOptions } from './cache';

const makeCache = () => new InMemoryCache(getInMemoryCacheOptions());
const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** Writes pages of records, each told by its ids and `skip`, and reads the list that has grown out of them. */
function listAfter(pages: [ids: number[], skip: number][], limit = 10) {
  const cache = makeCache();
  const query = gql('query ($skip: Int, $limit: Int) { savedPosts(skip: $skip, limit: $limit) { items { id } } }');
  for (const [ids, skip] of pages) {
    const items = ids.map((id) => ({ __typename: 'Post', id }));
    const savedPosts = { __typename: 'PostPage', items };
    cache.writeQuery({ query, variables: { skip, limit }, data: { savedPosts } });
  }
  const read = cache.readQuery<any>({ query, variables: { skip: 0, limit } });
  return read.savedPosts.items.map((item: { id: number }) => item.id);
}

test.each<[string, [number[], number][], number[]]>([
  [
    'a further page goes behind what is held',
    [
      [numbers(1, 10), 0],
      [numbers(11, 20), 10],
    ],
    numbers(1, 20),
  ],
  [
    'even when its skip counts something else',
    [
      [numbers(1, 10), 0],
      [numbers(11, 20), 4],
    ],
    numbers(1, 20),
  ],
  [
    'what comes twice is held once',
    [
      [numbers(1, 10), 0],
      [numbers(9, 18), 10],
    ],
    numbers(1, 18),
  ],
  [
    'a first page asked again leads',
    [
      [numbers(1, 10), 0],
      [numbers(11, 20), 10],
      [numbers(0, 9), 0],
    ],
    numbers(0, 20),
  ],
  [
    'a short first page is the whole list',
    [
      [numbers(1, 10), 0],
      [numbers(11, 20), 10],
      [[1, 2], 0],
    ],
    [1, 2],
  ],
])('%s', (_, pages, expected) => expect(listAfter(pages)).toEqual(expected));

test('lists of different records and searches stay apart', () => {
  const cache = makeCache();
  const comments = gql('query ($id: ID!) { assessmentComments(id: $id) { items { id } } }');
  const tags = gql(
    'query ($post: ID) { group(id: 7) { id tag_search(query: "a", post_id: $post) { is_subscribed } } }',
  );
  for (const id of ['1', '2']) {
    const items = [{ __typename: 'Comment', id: `c${id}` }];
    cache.writeQuery({ query: comments, variables: { id }, data: { assessmentComments: { items } } });
    const group = { __typename: 'Group', id: 7, tag_search: [{ is_subscribed: id === '1' }] };
    cache.writeQuery({ query: tags, variables: { post: id }, data: { group } });
  }
  expect(cache.readQuery({ query: comments, variables: { id: '1' } })).toMatchObject({
    assessmentComments: { items: [{ id: 'c1' }] },
  });
  expect(cache.readQuery({ query: tags, variables: { post: '1' } })).toMatchObject({
    group: { tag_search: [{ is_subscribed: true }] },
  });
});

test('a record that a list has brought answers the query for it', () => {
  const cache = makeCache();
  const items = [{ __typename: 'Post', id: '5', title: 'Hello' }];
  cache.writeQuery({ query: gql('{ savedPosts { items { id title } } }'), data: { savedPosts: { items } } });
  const query = gql('query ($id: ID!) { post(id: $id) { id title } }');
  expect(cache.readQuery({ query, variables: { id: '5' } })).toMatchObject({ post: { title: 'Hello' } });
  expect(cache.readQuery({ query, variables: { id: '6' } })).toBeNull();
});

test('the cache knows the members of every union', () => {
  const types = Object.values(buildSchema(readFileSync('server/schema.graphql', 'utf8')).getTypeMap());
  const unions = types.filter(isUnionType).map((union) => [
    union.name,
    union
      .getTypes()
      .map(({ name }) => name)
      .sort(),
  ]);
  expect(getInMemoryCacheOptions().possibleTypes).toEqual(Object.fromEntries(unions));
});
