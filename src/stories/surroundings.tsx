/*
 * Wraps stories in the providers they ask for, backed by mock services. `Testable` takes flags and
 * nests the matching entries of `providers` around its children. `Store` and `Services` make their
 * state when they are mounted, so each mounted story has its own Redux store and Apollo cache.
 */
import { ApolloClient, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { legacy_createStore } from '@reduxjs/toolkit';
import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MockAnalyticsService } from '@/analytics/service';
import { SiteSectionContainer } from '@/analytics/siteSection';
import { TestableNowProvider } from '@/base/testableClock';
import { UserProvider } from '@/data/user/currentUser';
import { FullScreenSpinner } from '@/design/spinner/FullScreenSpinner';
import { createInspector } from '@/devtools/inspector';
import { STORY_TIME } from '@/devtools/mocks/community';
import {
  MockAppConfig,
  MockAsyncStorage,
  MockAuth0,
  MockIterable,
  MockNotificationService,
} from '@/devtools/mocks/mockServices';
import { MyMockLink, type MockedResponse } from '@/devtools/mocks/MyMockLink';
import { storybookMocks } from '@/devtools/mocks/storybookMocks';
import { AppServicesContainer, type AppServices } from '@/services/appServices';
import { getInMemoryCacheOptions } from '@/services/graphql/cache';
import { MockDataDog } from '@/services/monitoring';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { rootReducers } from '@/store/root';

type Props = { children?: ReactNode };

/**
 * Each call makes a new client, cache and list of stored answers, so what one story loads can't
 * show up in another. `MockAppConfig` and `MockDataDog` are the same objects in each call.
 */
const makeServices = (answers: MockedResponse[]): AppServices => ({
  appScenario: 'mock',
  analytics: new MockAnalyticsService(),
  asyncStorage: new MockAsyncStorage(),
  auth0: new MockAuth0(),
  client: new ApolloClient({
    link: new MyMockLink([...answers, ...storybookMocks()]),
    cache: new InMemoryCache(getInMemoryCacheOptions()),
    defaultOptions: { watchQuery: { refetchWritePolicy: 'merge' } },
  }),
  cloudConfiguration: MockAppConfig,
  datadog: MockDataDog,
  graphQLEndpoint: MockAppConfig.graphqlEndpoint,
  iterable: new MockIterable(),
  notificationServices: [new MockNotificationService()],
  secureStorage: new MockAsyncStorage(),
  sharingBaseUrl: MockAppConfig.sharingBaseUrl,
});

/** Stand-in services and a client with stored answers. `answers` come before them. */
export function Services({ children, answers = [] }: Props & { answers?: MockedResponse[] }) {
  // The function runs on the first render only. Later changes to `answers` have no effect until
  // the component is mounted again. Without the state, each render would bring a new client with
  // an empty cache.
  const [services] = useState(() => makeServices(answers));
  // Stops the client's active queries when the story is unmounted, so that they don't outlive it.
  useEffect(() => () => services.client.stop(), [services]);
  return (
    <AppServicesContainer.Provider initialState={services}>
      <ApolloProvider client={services.client}>
        <UserProvider>{children}</UserProvider>
      </ApolloProvider>
    </AppServicesContainer.Provider>
  );
}

/** A signed-in member. Without the app's pipelines, so that stories can't change credentials or the device. */
function makeStore() {
  const store = legacy_createStore(rootReducers.mock, createInspector());
  const credentials = {
    accessToken: 'mock-access-token',
    idToken: 'mock-id-token',
    expiresIn: 9999999,
    tokenType: 'Bearer',
    scope: '',
  };
  store.dispatch(appLifecycleActions.setBaseUrl(MockAppConfig.sharingBaseUrl));
  store.dispatch(appLifecycleActions.setStatsigInited('user_id_and_email'));
  store.dispatch(authActions.setAuth0Url(MockAppConfig.authZeroConfig.domain));
  // Puts the signed-in state in place directly, with no login before it. The actions above fill in
  // the addresses and the start-up state by the same way, through the reducers.
  store.dispatch(authActions.replaceState({ type: 'auth_state_signed_in', credentials, hasInitiatedOnboarding: true }));
  return store;
}

function Store({ children }: Props) {
  // Passes the function and not its result, so the store is made once and keeps its state between
  // renders.
  const [store] = useState(makeStore);
  return <Provider store={store}>{children}</Provider>;
}

/** The providers that a story can ask for, from the outermost one inwards. */
const providers = {
  store: Store,
  graphql: Services,
  // Holds the clock at one time, so that what reads it draws the same on each run. The fixed value
  // comes after the spread here, and a prop of the same name can't replace it.
  testableNow: (props) => <TestableNowProvider {...props} value={{ now: STORY_TIME }} />,
  fullScreenSpinner: (props) => <FullScreenSpinner {...props} snapshotTesting />,
  siteSection: (props) => <SiteSectionContainer.Provider {...props} initialState="app" />,
} satisfies Record<string, ComponentType<Props>>;

/**
 * Follows the table above, so a provider added there can be asked for at once. To do without one,
 * leave its key out: `Testable` checks that the key is there and doesn't look at its value.
 */
export type Surroundings = { [Each in keyof typeof providers]?: true };

/**
 * Starts with the children and wraps them from the last entry to the first. With `graphql` and
 * `store` asked for, `Services` goes round the children and then `Store` round both, whatever the
 * order of the props.
 */
export const Testable = ({ children, ...needed }: Surroundings & Props) =>
  Object.entries(providers).reduceRight<ReactNode>(
    (inner, [name, Provider]) => (name in needed ? <Provider>{inner}</Provider> : inner),
    children,
  );
