/*
 * Runs the early request for the feed through a real client and cache; only the last link is a
 * mock, which counts how often the server would be asked. Fake timers keep a held feed from
 * expiring until a test moves the clock.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { defer } from 'rxjs';
import { SIMPLIFIED_FEED } from './feedDocuments';
import { askFirstFeed, endInTime, firstFeedLink, firstFeedOf, handOver } from './firstFeed';

jest.useFakeTimers();

const feed = { simplifiedFeed: { __typename: 'SimplifiedFeed', sections: [] } };

/**
 * `defer` calls the mock anew for each subscription, so its count is the number of requests that
 * got past `firstFeedLink`.
 */
function start(answer: () => Promise<ApolloLink.Result>) {
  const asked = jest.fn(answer);
  const link = ApolloLink.from([firstFeedLink, new ApolloLink(() => defer(asked))]);
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  return { asked, client, query: () => client.query({ query: SIMPLIFIED_FEED }) };
}

test('the feed is asked for once, and is there only for the member whose it is', async () => {
  const { asked, client, query } = start(async () => ({ data: feed }));
  // The second call finds the feed that the first one has set before it starts to wait, and
  // returns at once.
  await Promise.all([askFirstFeed(client, 'maya'), askFirstFeed(client, 'maya')]);
  expect(firstFeedOf(client, 'sam')).toBeUndefined();
  handOver(client, firstFeedOf(client, 'maya')!);
  expect(firstFeedOf(client, 'maya')).toBeUndefined();
  expect((await query()).data).toEqual(feed);
  // The feed is in the cache by now, so neither the query above nor this call gets as far as the
  // links.
  await askFirstFeed(client, 'maya');
  expect(asked).toHaveBeenCalledTimes(1);
});

test('a failure that the screen has waited for is that of its own query; the next one asks again', async () => {
  const { asked, client, query } = start(async () => ({ data: feed }));
  asked.mockRejectedValueOnce(new Error('Out of order'));
  const asking = askFirstFeed(client, 'maya');
  // Taken before the wait, because a feed is dropped as soon as its answer fails.
  const held = firstFeedOf(client, 'maya')!;
  await asking;
  handOver(client, held);
  await expect(query()).rejects.toThrow('Out of order');
  expect(asked).toHaveBeenCalledTimes(1);
  // The failure was used up by the query before, so this is the second request, and it succeeds.
  expect((await query()).data).toEqual(feed);
});

test('a home that opens much later asks afresh: the member may have changed posts since', async () => {
  const { asked, client, query } = start(async () => ({ data: feed }));
  await askFirstFeed(client, 'maya');
  // Well past the 5000 ms for which an answered feed is held.
  jest.advanceTimersByTime(60_000);
  expect(firstFeedOf(client, 'maya')).toBeUndefined();
  await query();
  expect(asked).toHaveBeenCalledTimes(2);
});

test('the feed is handed over once, before a later answer is stored', async () => {
  const { client } = start(async () => ({ data: { name: 'new' } }));
  const query = gql('{ name }');
  const end = jest.fn(() => void client.writeQuery({ query, data: { name: 'old' } }));
  endInTime(client, end);
  // The answer passes the link first, which runs `end` and so writes 'old'; then the client stores
  // 'new' over it. The other order would leave 'old' in the cache.
  await client.query({ query });
  // Gives the idle callback its chance: had it not been cancelled, `end` would be called a second
  // time.
  jest.runAllTimers();
  expect(end).toHaveBeenCalledTimes(1);
  expect(client.readQuery({ query })).toEqual({ name: 'new' });
});
