import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { defer } from 'rxjs';
import { SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import type { RootState } from '@/store/root';
import { askFirstFeed, firstFeedLink, useFirstFeed } from './firstFeed';

jest.useFakeTimers();

const feed = { simplifiedFeed: { __typename: 'SimplifiedFeed', sections: [] } };

function start(answer: () => Promise<ApolloLink.Result> = async () => ({ data: feed })) {
  const asked = jest.fn(answer);
  const link = ApolloLink.from([firstFeedLink, new ApolloLink(() => defer(asked))]);
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const openHome = (userId: string) =>
    renderHook(() => useFirstFeed(userId), {
      wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
    }).result;
  const state = { analytics: { defaults: {} } } as RootState;
  const ask = () => askFirstFeed(client, 'maya', state);
  return { ask, asked, client, openHome, query: () => client.query({ query: SIMPLIFIED_FEED }) };
}

test('the feed is asked for once, drawn at once and then stored, only for the member whose it is', async () => {
  const { ask, asked, openHome, query } = start();
  await Promise.all([ask(), ask()]);
  expect(openHome('sam').current).toEqual({ isOver: true });
  const home = openHome('maya');
  expect(home.current).toEqual({ data: feed, isOver: false });
  act(() => jest.runAllTimers());
  expect(home.current.isOver).toBe(true);
  expect((await query()).data).toEqual(feed);
  await ask();
  expect(asked).toHaveBeenCalledTimes(1);
});

test('a home that waits gets the feed when it comes', async () => {
  const { ask, openHome } = start();
  const asking = ask();
  const home = openHome('maya');
  expect(home.current).toEqual({ isOver: false });
  await act(() => asking);
  expect(home.current).toEqual({ data: feed, isOver: false });
});

test('a failure that the screen has waited for is that of its own query; the next one asks again', async () => {
  const { ask, asked, openHome, query } = start();
  asked.mockRejectedValueOnce(new Error('Out of order'));
  const asking = ask();
  const home = openHome('maya');
  await act(() => asking);
  expect(home.current).toEqual({ isOver: true });
  await expect(query()).rejects.toThrow('Out of order');
  expect(asked).toHaveBeenCalledTimes(1);
  expect((await query()).data).toEqual(feed);
});

test('a home that opens much later asks afresh: the member may have changed posts since', async () => {
  const { ask, openHome } = start();
  await ask();
  jest.advanceTimersByTime(60_000);
  expect(openHome('maya').current).toEqual({ isOver: true });
});

test('the feed is stored before a later answer, which it would undo', async () => {
  const { ask, asked, client, openHome } = start();
  await ask();
  openHome('maya');
  const later = { simplifiedFeed: { __typename: 'SimplifiedFeed', sections: null } };
  asked.mockResolvedValueOnce({ data: later });
  await act(() => client.query({ query: SIMPLIFIED_FEED, fetchPolicy: 'network-only' }));
  act(() => jest.runAllTimers());
  expect(client.readQuery({ query: SIMPLIFIED_FEED })).toEqual(later);
});
