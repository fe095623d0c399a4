import { gql, type TypedDocumentNode } from '@apollo/client';
import { useState } from 'react';
import { renderInApp } from '@test/app';
import { refresh } from './refresh';
import { listSource, usePagedList } from './usePagedList';

const mockToast = jest.fn();
jest.mock('@/design/ToastProvider', () => ({
  ...jest.requireActual('@/design/ToastProvider'),
  useToast: () => mockToast,
}));

type Group = { __typename: 'Group'; id: string; name: string };
type Groups = { groups: { __typename: 'GroupPage'; items: Group[] } };
type Variables = { skip: number; limit: number };
const GROUPS: TypedDocumentNode<Groups, Variables> = gql`
  query Groups($skip: Int, $limit: Int) {
    groups(skip: $skip, limit: $limit) {
      items {
        id
        name
      }
    }
  }
`;
const source = listSource({
  name: 'Groups',
  document: GROUPS,
  page: (data) => data.groups,
  map: (items) => items.flatMap((group) => group?.name ?? []),
});

/** A server with a list of groups, in pages of two. `all` can be changed, and `fault` is thrown if set. */
function open(names: string, own: Partial<typeof source> = {}) {
  const server = { all: names.split(''), fault: undefined as Error | undefined };
  const app = renderInApp(
    () => usePagedList(useState(() => ({ ...source, ...own }))[0], { limit: 2 }),
    ({ skip, limit }) => {
      if (server.fault) throw server.fault;
      const items = server.all.slice(skip, skip + limit).map((name) => ({ __typename: 'Group', id: name, name }));
      return { data: { groups: { __typename: 'GroupPage', items } } };
    },
  );
  const more = () => app.settle(() => app.current().loadMore());
  const shown = () => `${app.current().rows.join('')} ${app.current().state}`;
  return { ...app, server, more, shown, skips: () => app.requests.map(({ skip }) => skip) };
}

const cut = new TypeError('Network request failed');

test('a list is read to its end, also after a page has failed', async () => {
  const { server, settle, more, shown, skips } = open('ABC');
  expect(shown()).toBe(' loading');
  await settle();
  server.fault = cut;
  await more();
  expect(shown()).toBe('AB stopped');
  expect(mockToast.mock.calls).toEqual([
    ['We’re having trouble loading more content right now, please try again later.'],
  ]);
  server.fault = undefined;
  await more();
  expect(shown()).toBe('ABC more');
  await more();
  await more();
  expect(shown()).toBe('ABC over');
  expect(skips()).toEqual([0, 2, 2, 3]);
});

test('a first page that has failed is tried again; a refresh that fails leaves what is there', async () => {
  const { server, settle, current, shown } = open('AB');
  server.fault = cut;
  await settle();
  expect(shown()).toBe(' failed');
  server.fault = undefined;
  await settle(() => current().refresh());
  expect(shown()).toBe('AB more');
  server.fault = cut;
  await settle(() => current().refresh());
  expect(current()).toMatchObject({ rows: ['A', 'B'], state: 'more', isRefreshing: false });
});

test('what others add or remove meanwhile neither repeats nor hides a row', async () => {
  const { server, settle, more, shown, client } = open('ABCDEF');
  await settle();
  server.all.unshift('1', '2');
  await more(); // A and B have moved to this page
  await settle(); // so the next one follows
  expect(shown()).toBe('ABCD more');
  server.all.splice(server.all.indexOf('A'), 1);
  await settle(() => client.cache.evict({ id: 'Group:A' }));
  await more(); // brings C and D again
  await settle();
  expect(shown()).toBe('BCDEF more');
});

test('after others have written several pages, each further page comes once', async () => {
  const { server, settle, more, shown, skips } = open('ABCDEFGH');
  await settle();
  await more();
  server.all.unshift('1', '2', '3', '4');
  await more(); // A and B, then C and D, then E and F
  for (let page = 0; page < 3; page++) await settle();
  await more();
  expect(shown()).toBe('ABCDEFGH more');
  expect(skips()).toEqual([0, 2, 4, 6, 8, 10]);
});

test('rows that a page has brought again may also come by a silent reload', async () => {
  const { server, settle, current, more, shown } = open('ABCDEF');
  await settle();
  server.all.unshift('1');
  await more(); // B has moved to this page
  await settle(() => current().reload());
  expect(shown()).toBe('1ABC more');
  await more();
  expect(shown()).toBe('1ABCDE more');
});

test('a row that goes during a request neither stops the list nor hides another', async () => {
  const { server, settle, current, more, shown, client } = open('ABCDEF');
  await settle();
  await settle(() => {
    void current().loadMore();
    server.all.shift();
    client.cache.evict({ id: 'Group:A' });
  });
  expect(shown()).toBe('B more');
  await more();
  server.all.unshift('1');
  await more(); // D has moved to this page
  server.all.splice(server.all.indexOf('B'), 1);
  await settle(() => current().reload());
  expect(shown()).toBe('1CDE more');
  await more();
  expect(shown()).toBe('1CDEF more');
});

test('a list read to its end goes on after another query has cut it back to its first page', async () => {
  const { server, settle, more, shown, client } = open('ABC');
  await settle();
  await more();
  await more();
  expect(shown()).toBe('ABC over');
  server.all.unshift('1', '2');
  await settle(() => refresh(client, GROUPS, { skip: 0, limit: 2 }));
  expect(shown()).toBe('12 more');
});

test('a server that repeats itself is not asked for ever', async () => {
  const { server, settle, more, shown } = open('AB');
  await settle();
  server.all.slice = () => ['A', 'B'];
  for (let page = 0; page < 5; page++) await settle(page ? undefined : more);
  expect(shown()).toBe('AB stopped');
});

test('a list that the cache has lost is loaded again, not asked for its next page for ever', async () => {
  const { server, settle, more, shown, skips, client } = open('ABCD');
  await settle();
  server.fault = cut;
  await settle(() => client.cache.evict({ id: 'ROOT_QUERY', fieldName: 'groups' }));
  server.fault = undefined;
  for (let page = 0; page < 5; page++) await settle(page ? undefined : more);
  expect(skips()).toEqual([0, 0, 2, 0]);
  await more();
  expect(shown()).toBe('ABCD more');
});

test.each([['loadMore', 'refresh'] as const, ['refresh', 'loadMore'] as const])(
  '%s, then %s: the list starts anew, and who stands at its end gets more after that',
  async (first, second) => {
    const { settle, current, shown, skips } = open('ABCD');
    await settle();
    await settle(() => {
      void current()[first]();
      void current()[second]();
    });
    await settle();
    expect(shown()).toBe('ABCD more');
    expect(skips().slice(-2)).toEqual([0, 2]);
  },
);

test('the server may count some of the items only, and send fewer at a time later', async () => {
  const { settle, more, shown, skips, requests } = open('aBCD', {
    counts: (group) => group?.name !== 'a',
    further: { limit: 1 },
  });
  await settle();
  await more();
  await settle();
  expect(skips()).toEqual([0, 1, 2]);
  expect(requests[1]).toMatchObject({ limit: 1 });
  expect(shown()).toBe('aBC more');
});
