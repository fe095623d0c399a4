import { ApolloLink, type ApolloClient, type NormalizedCacheObject } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { firstValueFrom, from, tap } from 'rxjs';
import { StatsigGates } from '@/analytics/gates';
import { SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import type { SimplifiedFeedQuery } from '@/data/types';
import { afterInteractions } from '@/platform/afterInteractions';
import type { RootState } from '@/store/root';

/** A home that opens later asks afresh: this feed would undo what the member has changed since. */
const HELD_MS = 5000;

/**
 * The member's feed, asked for before the home screen is there and drawn from the bare answer: if the client first had
 * to store it and read it again, a phone would need a fifth longer to the first post. Once drawn, it is stored, and from
 * then on a feed like any other.
 */
type FirstFeed = {
  client: ApolloClient;
  userId: string;
  answer: Promise<SimplifiedFeedQuery>;
  /** The answer, when it is there. */
  data?: SimplifiedFeedQuery;
};
let held: FirstFeed | undefined;
const drop = (feed: FirstFeed) => {
  if (held === feed) held = undefined;
};

/** Forgets the feed from before the onboarding's answers, which choose another one. */
export function forgetFeed(client: ApolloClient) {
  held = undefined;
  client.cache.evict({ id: 'ROOT_QUERY', fieldName: 'simplifiedFeed' });
}

/** Stores the feed that the home screen shows. */
let store: (() => void) | undefined;

/** Why a home screen that waited has got none. */
let failure: Promise<unknown> | undefined;

export const firstFeedOf = (client: ApolloClient, userId?: string) =>
  held?.client === client && held.userId === userId ? held : undefined;

/**
 * Ends when the answer is there, or has failed. It is not yet certain that the member's home will show this feed, but
 * likely, unless it showed another one last time.
 */
export async function askFirstFeed(client: ApolloClient, userId: string, { analytics }: RootState) {
  if (analytics.defaults[StatsigGates.SimplifiedHome] === false) return;
  const isStored = !!(client.extract() as NormalizedCacheObject).ROOT_QUERY?.simplifiedFeed;
  if (isStored || firstFeedOf(client, userId)) return;
  const ask = async () => {
    const { data } = await firstValueFrom(ApolloLink.execute(client.link, { query: SIMPLIFIED_FEED }, { client }));
    return (feed.data = data as SimplifiedFeedQuery);
  };
  const feed: FirstFeed = { client, userId, answer: ask() };
  held = feed;
  await feed.answer.then(
    () => void setTimeout(drop, HELD_MS, feed),
    () => drop(feed),
  );
}

/** For the home screen. Its own query waits until this `isOver`. */
export function useFirstFeed(userId?: string) {
  const client = useApolloClient();
  const [feed] = useState(() => firstFeedOf(client, userId));
  const [data, setData] = useState(feed?.data);
  const [isOver, setIsOver] = useState(!feed);

  useEffect(() => {
    if (!feed || data) return;
    let isAway = false;
    const fail = () => {
      if (isAway) return;
      failure = feed.answer;
      setIsOver(true);
    };
    feed.answer.then(setData, fail);
    return () => {
      isAway = true;
    };
  }, [feed, data]);

  useEffect(() => {
    if (!feed || !data || isOver) return;
    const stop = () => {
      cancel();
      store = undefined;
      drop(feed);
    };
    store = () => {
      stop();
      client.writeQuery({ query: SIMPLIFIED_FEED, data });
      setIsOver(true);
    };
    const cancel = afterInteractions(store);
    return stop;
  }, [client, feed, data, isOver]);

  return { data, isOver };
}

/**
 * - Has the feed stored before any later answer, which it could overwrite.
 * - Lets the home screen's own query fail as the first one did. Asking again could take another half minute.
 */
export const firstFeedLink = new ApolloLink((operation, forward) => {
  if (!failure || operation.operationName !== 'SimplifiedFeed') return forward(operation).pipe(tap(() => store?.()));
  const reason = failure as Promise<never>;
  failure = undefined;
  return from(reason);
});
