import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { AppScenario } from '../types';
import { getInMemoryCacheOptions } from './cache';
import { cachePersistor } from './persist';

// Otherwise its errors are addresses of pages that explain them.
if (__DEV__) {
  const { loadDevMessages, loadErrorMessages } = require('@apollo/client/dev') as typeof import('@apollo/client/dev');
  loadDevMessages();
  loadErrorMessages();
}

/** Start-up sets the links later: they need the store. */
export async function createApolloClient(scenario: AppScenario) {
  const cache = new InMemoryCache(getInMemoryCacheOptions());
  // Wait for the stored cache: with the last run's user in it, the first screen needs no request.
  if (scenario === 'real') await cachePersistor(cache, AsyncStorage);
  return new ApolloClient({
    cache,
    link: ApolloLink.empty(),
    clientAwareness: { name: 'mobile' },
    // Refetches after a mutation ask for the first page only: merge it into the longer list (see pagination.ts).
    defaultOptions: { watchQuery: { refetchWritePolicy: 'merge' } },
  });
}

/**
 * Empties the cache for another member. Skipped when it is empty, since a reset cancels queries that have just begun.
 */
export async function startAfresh(client: ApolloClient) {
  if (JSON.stringify(client.extract()) !== '{}') await client.resetStore();
}
