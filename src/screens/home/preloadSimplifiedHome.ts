import type { ApolloClient } from '@apollo/client';
import { StatsigGates } from '@/analytics/gates';
import { askFirstFeed } from '@/data/feed/firstFeed';
import type { RootState } from '@/store/root';

/** Asks for the feed before it is certain that it will be shown: unless another one was, last time. */
export async function preloadSimplifiedHome(client: ApolloClient, userId: string, { analytics }: RootState) {
  if (analytics.defaults[StatsigGates.SimplifiedHome] !== false) await askFirstFeed(client, userId);
}
