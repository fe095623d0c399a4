/*
 * Mounts components and hooks inside the app's providers for tests, and records analytics events,
 * logged errors and opened routes. `renderAs` signs in at a local server and draws a component
 * with its answers; `renderInApp` needs no server, as a function gives the answers. Both end in
 * `mount`, whose result carries the records and `settle`. Each call has its own Apollo client and
 * Redux store, while `choose` changes React Native objects that all tests in a file share.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import asyncStorage from '@react-native-async-storage/async-storage';
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';
import { legacy_createStore, type PayloadAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { ActionSheetIOS, Alert, View } from 'react-native';
import { SafeAreaProvider, type Metrics } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SiteSectionContainer } from '@/analytics/siteSection';
import { optional } from '@/base/mapper';
import { TestableNowProvider } from '@/base/testableClock';
import { COMMENT } from '@/data/comment/commentDocuments';
import { cleanSimplifiedCommentV2 } from '@/data/comment/commentMapper';
import { POST } from '@/data/post/postDocuments';
import { cleanSimplifiedPostV2 } from '@/data/post/postMapper';
import { UserProvider } from '@/data/user/currentUser';
import { USER_DATA_QUERY } from '@/data/user/userDocuments';
import { Provider as SpinnerProvider } from '@/design/spinner/useSpinner';
import { ToastProvider } from '@/design/ToastProvider';
import { AppServicesContainer, type AppServices } from '@/services/appServices';
import { getInMemoryCacheOptions } from '@/services/graphql/cache';
import { restLink } from '@/services/graphql/rest-link';
import { uploadLink } from '@/services/graphql/upload-link';
import { MockDataDog, setDataDogClient } from '@/services/monitoring';
import { analyticsActions } from '@/store/analytics/analytics';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { rootReducers, type RootState } from '@/store/root';

const SITE = 'http://localhost';
/**
 * With these values SafeAreaProvider draws its children at once. Without them it would wait for a
 * measurement from the native side.
 */
const metrics: Metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** A stack navigator without headers and gestures, which loads faster. */
function PlainStack(props: DefaultNavigatorOptions<ParamListBase, undefined, any, {}, {}, any>) {
  const { descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  // Draws each route in the stack's state and not just the top one, so a screen stays mounted
  // while another is open above it.
  return <NavigationContent>{Object.values(descriptors).map((screen) => screen.render())}</NavigationContent>;
}
export const Stack = createNavigatorFactory(PlainStack)();

type Screens = Record<string, ComponentType>;
type Route = { name: string; params?: object };

/**
 * With `merge`, the result of a refetch is merged with the data in the cache by the fields' merge
 * functions. Apollo's default would put the new data in place of the old.
 */
const createClient = (link: ApolloLink) =>
  new ApolloClient({
    link,
    cache: new InMemoryCache(getInMemoryCacheOptions()),
    defaultOptions: { watchQuery: { refetchWritePolicy: 'merge' } },
  });

function createStore() {
  const recorded: unknown[] = [];
  // Recording in the reducer needs no middleware and keeps the events in the order of dispatch.
  // The action still goes on to the app's reducers, so the state changes as usual.
  const store = legacy_createStore<RootState, PayloadAction<any>>((state, action) => {
    if (action.type === analyticsActions.recordEvent.type) recorded.push(action.payload);
    return rootReducers.mock(state, action);
  });
  return { store, recorded };
}

/** Mounts the app's providers with a screen "Home"; `screens` can be opened above it. */
function mount(
  client: ApolloClient,
  { store, recorded }: ReturnType<typeof createStore>,
  Home: ComponentType,
  screens: Screens,
) {
  const logged = jest.fn(async (_message: string, _details?: object) => {});
  const datadog = { ...MockDataDog, error: logged, setUser: jest.fn(async () => {}) };
  // The same object also goes into `services` below, so errors reach `logged` by either way.
  setDataDogClient(datadog);
  const iterable = { trackEvent: jest.fn(async () => {}), updateUser: jest.fn(async () => {}) };
  // Holds a part of the services, which the cast hides from the type checker: one that isn't
  // listed is undefined when a component reads it. Both storages are the same object, so a key
  // written to one can be read from the other.
  const services = {
    appScenario: 'real',
    datadog,
    iterable,
    client,
    asyncStorage,
    secureStorage: asyncStorage,
  } as unknown as AppServices;

  const navigation = createNavigationContainerRef<ParamListBase>();
  const opened: Route[] = [];
  // Serves two sources: the listener below passes actions that a navigator handled, and
  // `onUnhandledAction` those that none did. Together they fill `opened`, so opening a screen that
  // isn't registered here is recorded too. Actions without a name in their payload, such as going
  // back, are left out.
  const recordRoute = ({ payload }: Readonly<NavigationAction>) => {
    if (payload && 'name' in payload) opened.push(payload as Route);
  };
  // The ref keeps listeners added before the container exists, so actions sent while the first
  // screen mounts are recorded as well.
  navigation.addListener('__unsafe_action__', ({ data }) => recordRoute(data.action));

  // "Home" is the first screen of the navigator and so the one it starts with. The others are
  // mounted when a test or a component opens them.
  const app = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AppServicesContainer.Provider initialState={services}>
        <SiteSectionContainer.Provider initialState="home_screen">
          <Provider store={store}>
            <TestableNowProvider>
              <SpinnerProvider snapshotTesting>
                <ToastProvider>
                  <ApolloProvider client={client}>
                    <UserProvider>
                      <NavigationContainer ref={navigation} onUnhandledAction={recordRoute}>
                        {/* As in the app, where toasts aren't beside the dialogs, which would hide them. */}
                        <View>
                          <Stack.Navigator>
                            <Stack.Screen name="Home" component={Home} />
                            {Object.entries(screens).map(([name, component]) => (
                              <Stack.Screen key={name} name={name} component={component} />
                            ))}
                          </Stack.Navigator>
                        </View>
                      </NavigationContainer>
                    </UserProvider>
                  </ApolloProvider>
                </ToastProvider>
              </SpinnerProvider>
            </TestableNowProvider>
          </Provider>
        </SiteSectionContainer.Provider>
      </AppServicesContainer.Provider>
    </SafeAreaProvider>,
  );
  return {
    ...app,
    client,
    store,
    navigation,
    datadog,
    iterable,
    /** All analytics events. */
    recorded,
    /** All errors sent to the monitoring service. */
    logged,
    /** All routes that were opened, even those without a screen here. */
    opened,
    /** Runs an action and waits for its answers, or waits for so many ms. */
    settle: (step?: number | (() => unknown)) =>
      act(async () => {
        // A number, as in `settle(300)`, waits that long and skips the turns below. Both waits use
        // `setTimeout`, so a test with fake timers would have to move them on itself.
        if (typeof step === 'number') return new Promise<void>((resolve) => setTimeout(resolve, step));
        // The step's own promise is awaited before the turns are counted, and a step that fails
        // makes `settle` reject. Without a step, just the 30 turns pass.
        await step?.();
        // Counts turns of the event loop instead of time, since a busy machine needs longer for the same number of
        // turns.
        for (let turn = 0; turn < 30; turn++) await new Promise((resolve) => setTimeout(resolve, 1));
      }),
  };
}

const post = async (path: string, body: unknown) => {
  // The body must be JSON, even for calls whose answer nobody reads, or the promise rejects.
  const answer = await fetch(SITE + path, { method: 'POST', body: JSON.stringify(body) });
  return answer.json();
};

/** Controls the local server, see its README. The screen can update meanwhile. */
export const control = (call: string, body: unknown) => act(() => post(`/control/localhost/${call}`, body));

/** Answers all action sheets and alerts with the first button that has one of these names. */
export function choose(...choices: string[]) {
  // The order of the buttons decides, not that of the names: with the options Cancel and Delete,
  // `choose('Delete', 'Cancel')` presses 0, which is Cancel. The answer comes while the sheet is
  // being opened, before that call returns.
  const sheet = jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation(({ options }, press) => press(options.findIndex((option) => choices.includes(option))));
  // An alert without a matching button is closed silently, with no handler called.
  const alert = jest
    .spyOn(Alert, 'alert')
    .mockImplementation((_title, _message, buttons) =>
      buttons?.find(({ text }) => choices.includes(text ?? ''))?.onPress?.(),
    );
  return { sheet, alert };
}

/**
 * Gets a token, builds a client that sends it, and fills a new store to match. The order is fixed,
 * since each step uses the result of the one before.
 */
async function signIn(member: string) {
  const credentials = await post('/oauth/token', { username: `${member}@example.org`, password: 'Joriva-2026!' });
  const authorise = new ApolloLink((operation, forward) => {
    operation.setContext({ headers: { Authorization: `Bearer ${credentials.access_token}` } });
    return forward(operation);
  });
  // A link sees an operation when the one before it passes it on, so `authorise` must come first
  // for the header to be set by the time a request is sent.
  const links = [authorise, restLink(SITE, {}), uploadLink(`${SITE}/joriva-graphql`)];
  const client = createClient(ApolloLink.from(links));
  const state = createStore();
  state.store.dispatch(authActions.credentials({ credentials, type: 'email' }));
  state.store.dispatch(appLifecycleActions.setBaseUrl(SITE));
  // Gives the id for the store and also leaves the user's data in this client's cache, where the
  // mounted screens can find it.
  const { data } = await client.query({ query: USER_DATA_QUERY });
  state.store.dispatch(authActions.setSignedInUserId(data?.currentUser?.id));
  return { client, state };
}

/**
 * Draws a component as a sample member, with answers from the local server. Pass a function if records must be loaded
 * first.
 */
export async function renderAs(
  member: string,
  drawn: ReactNode | ((client: ApolloClient) => Promise<ReactNode>),
  screens: Screens = {},
) {
  const { client, state } = await signIn(member);
  // A function gets the signed-in client, so what it loads is in the same cache that the component
  // will use. It is awaited before anything is mounted.
  const element = typeof drawn === 'function' ? await drawn(client) : drawn;
  // The element is made once, so "Home" returns the same one on each render. `PostScreen` is an
  // empty screen to open; an entry of that name in `screens` replaces it, because it is spread
  // later.
  return mount(client, state, () => element, { PostScreen: () => null, ...screens });
}

/**
 * Without a policy, a post that is already whole in the cache comes back with no request. Pass
 * `network-only` to see what has changed on the server since.
 */
export async function loadPost(client: ApolloClient, postId: string, fetchPolicy?: 'network-only') {
  const { data } = await client.query({ query: POST, variables: { postId }, fetchPolicy });
  return optional(cleanSimplifiedPostV2(data?.post))!;
}

/**
 * Takes no policy, so a comment that is whole in the cache comes back from there.
 */
export async function loadComment(client: ApolloClient, id: string) {
  const { data } = await client.query({ query: COMMENT, variables: { id } });
  return optional(cleanSimplifiedCommentV2(data?.comment))!;
}

/** Runs a hook for a signed-out user. `answer` gives or throws the server's answers. */
export function renderInApp<Result>(
  useHook: () => Result,
  answer: (variables: Record<string, any>) => object = () => ({}),
  screens: Screens = {},
) {
  const requests: Record<string, any>[] = [];
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        // Noted when the request starts, so requests that later fail or are cancelled are in the
        // list too.
        requests.push(variables);
        let timer: ReturnType<typeof setTimeout>;
        // Counts turns of the event loop, so that the client's own timers run first, even on a busy machine.
        const answerAfter = (turns: number) => {
          // Each timer starts the next until the count is used up: `answerAfter(5)` runs through
          // 5, 4, 3, 2, 1 and 0, and the sixth callback answers.
          timer = setTimeout(() => {
            if (turns > 0) return answerAfter(turns - 1);
            try {
              // `answer` is called now and not when the request was made, so it sees what the test
              // has changed in between. Its result goes to the client as it is and so must be a
              // whole response, with the fields under `data`.
              observer.next(answer(variables));
              observer.complete();
            } catch (error) {
              // Whatever `answer` throws reaches the client as a failed request, which is how a
              // test plays a network error.
              observer.error(error);
            }
          }, 1);
        };
        answerAfter(5);
        // `timer` holds the latest timer of the chain, so clearing it ends the countdown at any
        // point and a cancelled request gets no answer.
        return () => clearTimeout(timer);
      }),
  );
  const results: Result[] = [];
  // Adds one entry for each render, so `results` shows the states in between, such as loading, and
  // `current` the last of them.
  const Home = () => {
    results.push(useHook());
    return null;
  };
  // The store is new and gets no credentials, which leaves the user signed out. `NoContentScreen`
  // is an empty screen that an entry in `screens` can replace.
  const app = mount(createClient(link), createStore(), Home, { NoContentScreen: () => null, ...screens });
  return {
    ...app,
    requests,
    results,
    /** The hook's latest result. */
    current: () => results.at(-1)!,
  };
}
