import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Text } from '@/design/Text';
import { stickyNavBarDefault, stickyNavBarTertiary, under } from './factories';
import { usePaddingHeight } from './Padding';
import { useStickyDidScroll } from './useStickyDidScroll';
import { useStickyNavbar, type StickyNavbarOptions } from './useStickyNavbar';

jest.useFakeTimers();

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const frame = { x: 0, y: 0, width: 390, height: 844 };
const metrics = { frame, insets: { top: 47, right: 0, bottom: 0, left: 0 } };
const draws = jest.fn();

const Height = () => <Text>{usePaddingHeight()} points</Text>;

async function open(
  options: StickyNavbarOptions,
  { name = 'SettingsScreen', header = stickyNavBarDefault, params = {} } = {},
) {
  draws.mockClear();
  function Page() {
    draws();
    useStickyNavbar(options);
    return (
      <ScrollView testID="page" {...useStickyDidScroll({ title: 'Further down' })}>
        <Height />
      </ScrollView>
    );
  }
  const routes = [{ name: 'First' }, { name, params }];
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={navigation} initialState={{ routes }}>
        <Stack.Navigator screenOptions={{ headerMode: 'screen', animation: 'none' }}>
          <Stack.Screen name="First">{() => null}</Stack.Screen>
          <Stack.Screen name={name} component={Page} options={under(header)} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  await act(async () => {}); // the phone's settings
}

const scrollTo = (y: number, length = 5000) =>
  fireEvent.scroll(screen.getByTestId('page'), {
    nativeEvent: { contentOffset: { y }, contentSize: { height: length }, layoutMeasurement: { height: 800 } },
  });

/** The bar's title, or whether it is away. */
const bar = () => {
  if (!screen.queryByRole('button', { name: 'Back' })) return 'away';
  return screen.queryByRole('heading')?.props.children ?? '';
};

const back = jest.fn();

test.each([
  ['at the top', [], 'Settings'],
  ['just below the threshold', [39], 'Settings'],
  ['at the threshold', [40], 'away'],
  ['up by less than a turn', [300, 296], 'away'],
  ['up', [300, 295], 'Further down'],
  ['slowly up', [300, 297, 294], 'Further down'],
  ['up and down again', [300, 200, 210], 'away'],
  ['back at the top', [300, 0], 'Settings'],
  ['a bounce at the end', [3000, 4200, 4150], 'away'],
])('The bar follows the page: %s', async (_, way, expected) => {
  await open({ title: 'Settings', onBackPress: back });
  const before = draws.mock.calls.length;
  for (const y of way) scrollTo(y);
  expect(bar()).toBe(expected);
  expect(draws).toHaveBeenCalledTimes(before); // the page itself isn't drawn again
});

test('A page that has become short gives its bar back', async () => {
  await open({ title: 'Settings', onBackPress: back });
  scrollTo(300);
  scrollTo(0, 700);
  expect(bar()).toBe('Settings');
});

test('A group counts as scrolled from where its header ends', async () => {
  await open({ onBackPress: back }, { name: 'GroupScreen', params: { threshold: 250 } });
  scrollTo(249);
  expect(bar()).toBe('');
  scrollTo(250);
  expect(bar()).toBe('away');
});

test('A tertiary bar looks scrolled from the start and stays', async () => {
  await open({ title: 'Settings', onBackPress: back }, { header: stickyNavBarTertiary });
  expect(bar()).toBe('Further down');
  scrollTo(300);
  expect(bar()).toBe('Further down');
});

/** How many of the views around the arrow lie over others. */
function countLayers() {
  let count = 0;
  for (let view = screen.getByRole('button', { name: 'Back' }).parent; view; view = view.parent)
    if (typeof view.type === 'string' && StyleSheet.flatten(view.props.style)?.position === 'absolute') count++;
  return count;
}

test('For a screen reader, switched on meanwhile too, the bar never goes away, and has room of its own', async () => {
  const listen = jest.spyOn(AccessibilityInfo, 'addEventListener');
  await open({ onBackPress: back });
  const layers = countLayers();
  act(() =>
    listen.mock.calls.forEach(([event, tell]) => (event as string) === 'screenReaderChanged' && tell(true as never)),
  );
  expect(countLayers()).toBe(layers - 2); // the bar and the navigator's frame around it
  scrollTo(300);
  expect(bar()).toBe('Further down');
});

test('The page starts below the bar', async () => {
  await open({ height: 100 });
  expect(screen.getByText('125 points')).toBeTruthy();
});

test('The phone’s back button does what the arrow does', async () => {
  await open({ onBackPress: back });
  back.mockClear();
  act(() => navigation.goBack());
  expect(back).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute()?.name).toBe('SettingsScreen');
});
