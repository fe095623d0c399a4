import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { legacy_createStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SiteSectionContainer } from '@/analytics/siteSection';
import { rootReducers } from '@/store/root';
import { searchNavBar, simpleNavBar } from './factories';

jest.useFakeTimers();

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();

function open(name: string, params?: object) {
  const store = legacy_createStore(rootReducers.mock);
  render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
      }}
    >
      <Provider store={store}>
        <SiteSectionContainer.Provider initialState="search">
          <NavigationContainer ref={navigation} initialState={{ routes: [{ name: 'First' }, { name, params }] }}>
            <Stack.Navigator screenOptions={{ headerMode: 'screen', animation: 'none' }}>
              <Stack.Screen name="First">{() => null}</Stack.Screen>
              <Stack.Screen name="SearchScreen" options={{ header: searchNavBar }}>
                {() => null}
              </Stack.Screen>
              <Stack.Screen name="TopicScreen" options={{ header: simpleNavBar }}>
                {() => null}
              </Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </SiteSectionContainer.Provider>
      </Provider>
    </SafeAreaProvider>,
  );
  return { store, search: () => store.getState().appLifecycle.search };
}

const field = () => screen.getByPlaceholderText('What are you looking for?');

test('The results follow what is submitted, and go when the field is emptied', () => {
  const { search } = open('SearchScreen');
  fireEvent.changeText(field(), ' adhd');
  expect(search()).toBe('');
  fireEvent(field(), 'submitEditing');
  expect(search()).toBe(' adhd');
  fireEvent(field(), 'endEditing', { nativeEvent: { text: ' ADHD' } }); // an iPhone has put it right
  expect(search()).toBe(' ADHD');
  fireEvent.changeText(field(), '');
  expect(search()).toBe('');
});

test.each([
  [undefined, '', true],
  [{ noAutoFocus: true }, '', false],
  [{ prevSearch: 'iep', didGoBack: false }, 'iep', false],
  [{ prevSearch: 'iep', didGoBack: true }, '', true],
])('Opened with %j, the field holds "%s"', (params, text, autoFocus) => {
  const { search } = open('SearchScreen', params);
  expect(field().props).toMatchObject({ value: text, autoFocus });
  expect(search()).toBe(text);
});

test('Back from a result leads to the search as it was, and back from there to where it began', () => {
  const { store } = open('TopicScreen');
  const search = { tab: 'Topics', didGoBack: false, prevSearch: 'iep' } as const;
  const result = navigation.getCurrentRoute()!.key;
  act(() => void store.dispatch({ type: '@appLifecycle/setSearchState', payload: { ...search, result } }));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'SearchScreen', params: search });

  act(() => navigation.goBack()); // Android's back button
  expect(store.getState().appLifecycle.searchState.didGoBack).toBe(true);
  expect(navigation.getCurrentRoute()?.name).toBe('First');
});

test('Back from what was opened later is one step', () => {
  const { store } = open('TopicScreen');
  const payload = { didGoBack: false, prevSearch: 'iep', result: 'another' };
  act(() => void store.dispatch({ type: '@appLifecycle/setSearchState', payload }));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.getCurrentRoute()?.name).toBe('First');
});
