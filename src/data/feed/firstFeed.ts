import { ApolloLink, type ApolloClient, type NormalizedCacheObject } from '@apollo/client';
import { firstValueFrom, from, tap } from 'rxjs';
import { afterInteractions } from '@/platform/afterInteractions';
import type { SimplifiedFeedQuery } from '../types';
import { SIMPLIFIED_FEED } from './feedDocuments';

/** A home that opens later asks afresh: this feed would undo what the member has changed since. */
const HELD_MS = 5000;

/** `data`: undefined until the answer is there. */
export type FirstFeed = { userId: string; answer: Promise<SimplifiedFeedQuery>; data?: SimplifiedFeedQuery };

const feeds = new WeakMap<ApolloClient, FirstFeed>();
const failures = new WeakMap<ApolloClient, Promise<never>>();
const handOvers = new WeakMap<ApolloClient, () => void>();

/** The feed that was asked for before the home screen was there. */
export const firstFeedOf = (client: ApolloClient, userId?: string) => {
  const feed = feeds.get(client);
  return feed?.userId === userId ? feed : undefined;
};

/**
 * Asks for the feed before the home screen is there. The answer goes past the client, which would take longer to store
 * it and to read it again than the screen takes to draw it.
 */
export async function askFirstFeed(client: ApolloClient, userId: string) {
  const isStored = !!(client.extract() as NormalizedCacheObject).ROOT_QUERY?.simplifiedFeed;
  if (isStored || firstFeedOf(client, userId)) return;
  const ask = async () => {
    const { data } = await firstValueFrom(ApolloLink.execute(client.link, { query: SIMPLIFIED_FEED }, { client }));
    return (feed.data = data as SimplifiedFeedQuery);
  };
  const feed: FirstFeed = { userId, answer: ask() };
  feeds.set(client, feed);
  const drop = () => {
    if (feeds.get(client) === feed) feeds.delete(client);
  };
  await feed.answer.then(() => void setTimeout(drop, HELD_MS), drop);
}

/** Hands the feed, or the reason why there is none, over to the queries of the home screen. */
export function handOver(client: ApolloClient, { answer, data }: FirstFeed) {
  feeds.delete(client);
  if (data) client.writeQuery({ query: SIMPLIFIED_FEED, data });
  else failures.set(client, answer as Promise<never>);
}

/** Calls `end`, which hands the feed over, when the app is idle, but before the next answer. Returns how to cancel it. */
export function endInTime(client: ApolloClient, end: () => void) {
  const cancel = () => {
    stopWaiting();
    handOvers.delete(client);
  };
  const run = () => {
    cancel();
    end();
  };
  const stopWaiting = afterInteractions(run);
  handOvers.set(client, run);
  return cancel;
}

/**
 * - Has the feed handed over before a later answer is stored: it would overwrite what that one brings.
 * - Lets the next query for the feed fail as the first one did. Asking again could take another half minute.
 */
export const firstFeedLink = new ApolloLink((operation, forward) => {
  const { client, operationName } = operation;
  const failure = operationName === 'SimplifiedFeed' && failures.get(client);
  if (!failure) return forward(operation).pipe(tap(() => handOvers.get(client)?.()));
  failures.delete(client);
  return from(failure);
});
