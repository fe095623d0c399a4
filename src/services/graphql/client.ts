import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { AppScenario } from '../types';
import { getInMemoryCacheOptions } from './cache';
import { cachePersistor } from './persist';

/** Start-up sets the client's links. */
export async function createApolloClient(scenario: AppScenario) {
  const cache = new InMemoryCache(getInMemoryCacheOptions());
  // Wait for the stored cache: with the last run's user in it, the first screen needs no request.
  if (scenario === 'real') await cachePersistor(cache, AsyncStorage);
  return new ApolloClient({
    cache,
    link: ApolloLink.empty(),
    clientAwareness: { name: 'mobile' },
    // What a refetch after a mutation brings is merged into a longer list; see pagination.ts.
    defaultOptions: { watchQuery: { refetchWritePolicy: 'merge' } },
  });
}

/** Empties the cache for another member. An empty one is left alone: a reset breaks off the queries that begin now. */
export async function startAfresh(client: ApolloClient) {
  if (JSON.stringify(client.extract()) !== '{}') await client.resetStore();
}
