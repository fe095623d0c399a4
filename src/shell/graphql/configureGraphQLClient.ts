import { ApolloLink } from '@apollo/client';
import type { Store } from '@reduxjs/toolkit';
import { from, switchMap } from 'rxjs';
import { marksLink } from '@/data/change/marksLink';
import { firstFeedLink } from '@/data/feed/firstFeed';
import type { AppServices } from '@/services/appServices';
import { restLink, restTypes } from '@/services/graphql/rest-link';
import { uploadLink } from '@/services/graphql/upload-link';
import type { AppScenario } from '@/services/types';
import type { RootState } from '@/store/root';
import { errorLink } from './errorLink';
import { refreshTokenLink } from './refreshLink';
import { sessionLink } from './sessionLink';
import { timeoutLink } from './timeoutLink';

async function loadPlaceholders() {
  const { MyMockLink } = await import('@/devtools/mocks/MyMockLink');
  const { placeholderMocks } = await import('@/devtools/mocks/placeholderMocks');
  return new MyMockLink(placeholderMocks);
}

/**
 * Answers requests for the id "", which screens send while they don't know the id yet. The server would refuse them.
 */
const placeholderLink = new ApolloLink((operation) =>
  from(loadPlaceholders()).pipe(switchMap((link) => link.request(operation))),
);

export async function configureGraphQLClient(scenario: AppScenario, services: AppServices, store: Store<RootState>) {
  const { client, graphQLEndpoint, secureStorage, sharingBaseUrl } = services;
  if (scenario !== 'real') {
    const { MyMockLink } = await import('@/devtools/mocks/MyMockLink');
    const { storybookMocks } = await import('@/devtools/mocks/storybookMocks');
    return client.setLink(new MyMockLink(storybookMocks()));
  }
  client.setLink(
    ApolloLink.from([
      firstFeedLink,
      errorLink(store),
      marksLink(store),
      timeoutLink,
      sessionLink(store),
      refreshTokenLink(store, sharingBaseUrl, secureStorage),
      restLink(sharingBaseUrl, restTypes),
      ApolloLink.split(({ variables }) => variables.id === '', placeholderLink, uploadLink(graphQLEndpoint)),
    ]),
  );
}
