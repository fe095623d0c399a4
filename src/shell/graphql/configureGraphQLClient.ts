import { ApolloLink } from '@apollo/client';
import type { Store } from '@reduxjs/toolkit';
import { marksLink } from '@/data/change/marksLink';
import { firstFeedLink } from '@/screens/home/firstFeed';
import type { AppServices } from '@/services/appServices';
import { restLink, restTypes } from '@/services/graphql/rest-link';
import { uploadLink } from '@/services/graphql/upload-link';
import type { AppScenario } from '@/services/types';
import type { RootState } from '@/store/root';
import { errorLink } from './errorLink';
import { refreshTokenLink } from './refreshLink';
import { sessionLink } from './sessionLink';
import { timeoutLink } from './timeoutLink';

export async function configureGraphQLClient(scenario: AppScenario, services: AppServices, store: Store<RootState>) {
  const { auth0, client, graphQLEndpoint, secureStorage, sharingBaseUrl } = services;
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
      refreshTokenLink(store, sharingBaseUrl, secureStorage, auth0),
      restLink(sharingBaseUrl, restTypes),
      uploadLink(graphQLEndpoint),
    ]),
  );
}
