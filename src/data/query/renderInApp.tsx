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
  type ParamListBase,
} from '@react-navigation/native';
import { legacy_createStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import type { AppServices } from '@/services/appServices';
import { AppServicesContainer } from '@/services/appServices';
import { getInMemoryCacheOptions } from '@/services/graphql/cache';
import { MockDataDog, setDataDogClient } from '@/services/monitoring';
import { rootReducers } from '@/store/root';

/** A stack without looks: quick to load. */
function PlainStack(props: DefaultNavigatorOptions<ParamListBase, undefined, any, {}, {}, any>) {
  const { descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{Object.values(descriptors).map((screen) => screen.render())}</NavigationContent>;
}
export const Stack = createNavigatorFactory(PlainStack)();

/** For tests: runs a hook in a screen "Home" of a small app whose server answers, or throws, as told. `screens` may open above it. */
export function renderInApp<Result>(
  useHook: () => Result,
  answer: (variables: Record<string, any>) => object,
  screens: Record<string, ComponentType> = {},
) {
  const requests: Record<string, any>[] = [];
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        requests.push(variables);
        const timer = setTimeout(() => {
          try {
            observer.next(answer(variables));
            observer.complete();
          } catch (error) {
            observer.error(error);
          }
        }, 5); // no server is as quick as the client's own timers
        return () => clearTimeout(timer);
      }),
  );
  const client = new ApolloClient({
    link,
    cache: new InMemoryCache(getInMemoryCacheOptions('mock')),
    defaultOptions: { watchQuery: { refetchWritePolicy: 'merge' } },
  });
  const store = legacy_createStore(rootReducers.mock);
  const logged = jest.fn(async (_message: string, _details?: object) => {});
  const datadog = { ...MockDataDog, error: logged, setUser: jest.fn(async () => {}) };
  setDataDogClient(datadog);
  const iterable = { updateUser: jest.fn(async () => {}) };
  const navigation = createNavigationContainerRef<ParamListBase>();

  const results: Result[] = [];
  const Home = () => {
    results.push(useHook());
    return null;
  };
  const app = render(
    <AppServicesContainer.Provider initialState={{ datadog, iterable, client, asyncStorage } as unknown as AppServices}>
      <Provider store={store}>
        <ApolloProvider client={client}>
          <NavigationContainer ref={navigation}>
            <Stack.Navigator>
              <Stack.Screen name="Home" component={Home} />
              {Object.entries({ NoContentScreen: () => null, ...screens }).map(([name, component]) => (
                <Stack.Screen key={name} name={name} component={component} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </ApolloProvider>
      </Provider>
    </AppServicesContainer.Provider>,
  );
  return {
    ...app,
    client,
    store,
    logged,
    datadog,
    iterable,
    navigation,
    requests,
    results,
    /** What the hook gave last. */
    current: () => results.at(-1)!,
    /** Runs `action`, then waits for the answers. */
    settle: (action?: () => unknown) =>
      act(async () => {
        await action?.();
        // Turns of the event loop, not a time: a busy machine needs as many, only longer.
        for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve, 1));
      }),
  };
}
