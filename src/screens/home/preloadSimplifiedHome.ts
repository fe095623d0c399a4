import type { ApolloClient } from '@apollo/client';
import { StatsigGates } from '@/analytics/gates';
import { SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import type { RootState } from '@/store/root';

const asking = new WeakSet<ApolloClient>();

/** Asks for the feed before it is certain that it will be shown: unless another one was, last time. */
export async function preloadSimplifiedHome(client: ApolloClient, { analytics }: RootState) {
  if (asking.has(client) || analytics.defaults[StatsigGates.SimplifiedHome] === false) return;
  asking.add(client); // the answer would be stored once for each query that waits for it
  await client.query({ query: SIMPLIFIED_FEED }).catch(() => {}); // the screen asks again
  asking.delete(client);
}
