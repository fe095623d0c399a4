/*
 * Signs a member in against the local server and renders test content inside the providers it
 * needs. `draw` loads its records with the signed-in client first, and rendering starts only when
 * it is done. One Apollo client and one store serve the loading, the providers and the returned
 * object, so a test looks at the same cache and state as the screen. Analytics events collect in
 * `recorded`, calls to the `iterable` service in the `trackEvent` mock. During a test `control`
 * changes the server's side and `settle` gives the screen time to catch up.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { legacy_createStore, type PayloadAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { SafeAreaProvider, type Metrics } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SiteSectionContainer } from '@/analytics/siteSection';
import { optional } from '@/base/mapper';
import { TestableNowProvider } from '@/base/testableClock';
import { COMMENT } from '@/data/comment/commentDocuments';
import { cleanSimplifiedCommentV2 } from '@/data/comment/commentMapper';
import { POST } from '@/data/post/postDocuments';
import { cleanSimplifiedPostV2 } from '@/data/post/postMapper';
import { Stack } from '@/data/query/renderInApp';
import { USER_DATA_QUERY } from '@/data/user/userDocuments';
import { Provider as SpinnerProvider } from '@/design/spinner/useSpinner';
import { ToastProvider } from '@/design/ToastProvider';
import { AppServicesContainer, type AppServices } from '@/services/appServices';
import { getInMemoryCacheOptions } from '@/services/graphql/cache';
import { restLink } from '@/services/graphql/rest-link';
import { uploadLink } from '@/services/graphql/upload-link';
import { MockDataDog } from '@/services/monitoring';
import { analyticsActions } from '@/store/analytics/analytics';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { rootReducers, type RootState } from '@/store/root';

const SITE = 'http://localhost';
const metrics: Metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/**
 * Resolves to the parsed body, so each endpoint called through it, the control ones included, must
 * answer with JSON; an empty body makes it reject.
 */
const post = async (path: string, body: unknown) => {
  const answer = await fetch(SITE + path, { method: 'POST', body: JSON.stringify(body) });
  return answer.json();
};

/** Steers the local server: see its README. What is on the screen goes on meanwhile. */
export const control = (call: string, body: unknown) => act(() => post(`/control/localhost/${call}`, body));

async function signIn(member: string) {
  const credentials = await post('/oauth/token', { username: `${member}@example.org`, password: 'Joriva-2026!' });
  // Must stand first in the chain: links run in order, so the header is in the context before
  // `restLink` or `uploadLink` sees the operation.
  const authorise = new ApolloLink((operation, forward) => {
    operation.setContext({ headers: { Authorization: `Bearer ${credentials.access_token}` } });
    return forward(operation);
  });
  const client = new ApolloClient({
    link: ApolloLink.from([authorise, restLink(SITE, {}), uploadLink(`${SITE}/joriva-graphql`)]),
    cache: new InMemoryCache(getInMemoryCacheOptions('real')),
  });
  // Filled in place and returned as this same array, so it keeps growing with events dispatched
  // after rendering.
  const recorded: unknown[] = [];
  const store = legacy_createStore<RootState, PayloadAction<any>>((state, action) => {
    if (action.type === analyticsActions.recordEvent.type) recorded.push(action.payload);
    return rootReducers.mock(state, action);
  });
  store.dispatch(authActions.credentials({ credentials, type: 'email' }));
  store.dispatch(authActions.setSignedInUserId(member));
  store.dispatch(appLifecycleActions.setBaseUrl(SITE));
  // Awaited so that the member's data is in the cache before `draw` or a component asks for it.
  await client.query({ query: USER_DATA_QUERY });
  return { client, store, recorded };
}

/**
 * With 'network-only' the server is asked even if the cache holds the post, which a test needs
 * after changing it through `control`. The `!` is for the type checker only: a post that isn't
 * found is not reported here.
 */
export async function loadPost(client: ApolloClient, postId: string, fetchPolicy?: 'network-only') {
  const { data } = await client.query({ query: POST, variables: { postId }, fetchPolicy });
  return optional(cleanSimplifiedPostV2(data?.post))!;
}

export async function loadComment(client: ApolloClient, id: string) {
  const { data } = await client.query({ query: COMMENT, variables: { id } });
  return optional(cleanSimplifiedCommentV2(data?.comment))!;
}

/** For tests: a member's screen "Home", in an app that talks to the local server. `draw` may load records first, `screens` may open above it. */
export async function renderCards(
  member: string,
  draw: (client: ApolloClient) => Promise<ReactNode>,
  screens: Record<string, ComponentType> = {},
) {
  const { client, store, recorded } = await signIn(member);
  // Runs outside React, so `draw` can await queries but must not call hooks itself. Its element is
  // made once, and Home shows that same one on each render.
  const element = await draw(client);
  const trackEvent = jest.fn(async () => {});
  // The cast hides that just these three services exist; content that reads another one gets
  // undefined.
  const services = { client, datadog: MockDataDog, iterable: { trackEvent } } as unknown as AppServices;
  const navigation = createNavigationContainerRef<ParamListBase>();
  // Fixed metrics let the safe area provider show its children without waiting for a native
  // measurement. `PostScreen` is an empty target for navigation; an entry of that name in
  // `screens` replaces it, because it is spread later.
  const app = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AppServicesContainer.Provider initialState={services}>
        <SiteSectionContainer.Provider initialState="home_screen">
          <Provider store={store}>
            <TestableNowProvider>
              <SpinnerProvider snapshotTesting>
                <ToastProvider>
                  <ApolloProvider client={client}>
                    <ActionSheetProvider>
                      <NavigationContainer ref={navigation}>
                        <Stack.Navigator>
                          <Stack.Screen name="Home">{() => element}</Stack.Screen>
                          {Object.entries({ PostScreen: () => null, ...screens }).map(([name, component]) => (
                            <Stack.Screen key={name} name={name} component={component} />
                          ))}
                        </Stack.Navigator>
                      </NavigationContainer>
                    </ActionSheetProvider>
                  </ApolloProvider>
                </ToastProvider>
              </SpinnerProvider>
            </TestableNowProvider>
          </Provider>
        </SiteSectionContainer.Provider>
      </AppServicesContainer.Provider>
    </SafeAreaProvider>,
  );
  // Waits inside `act`, so that state updates from answers arriving meanwhile are applied before
  // the test goes on. Under fake timers it would not end until they are advanced.
  const settle = (ms = 30) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));
  return { ...app, client, store, recorded, navigation, trackEvent, settle };
}
