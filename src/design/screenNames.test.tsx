import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, TextInput } from 'react-native';
import { arriveAt } from './screenNames';
import { Text } from './Text';

jest.useFakeTimers();

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const arrive = () => arriveAt(navigation.getCurrentRoute()!);

/** A page with the title of its exercise, which all its pages have, and a heading of its own. */
const Page = ({ route }: { route: { name: string } }) => (
  <>
    <Text role="heading" aria-level={1}>
      Outburst log
    </Text>
    <Text role="heading">{route.name}</Text>
  </>
);

test('The screen reader goes to what is new on a screen, but not away from a field, nor again on the way back', () => {
  const heard: string[] = [];
  jest
    .spyOn(AccessibilityInfo, 'sendAccessibilityEvent')
    .mockImplementation((view) => heard.push((view as unknown as { props: { children: string } }).props.children));
  render(
    <NavigationContainer ref={navigation} onReady={arrive} onStateChange={arrive}>
      <Stack.Navigator>
        {['Home', 'How intense was it?', 'Notes', 'Summary'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const settle = () => act(() => jest.advanceTimersByTime(1000));
  settle();
  for (const name of ['How intense was it?', 'Summary']) {
    act(() => navigation.navigate(name));
    settle();
  }
  act(() => navigation.goBack());
  settle();
  expect(heard).toEqual(['Outburst log', 'How intense was it?', 'Summary']);

  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  act(() => navigation.navigate('Notes'));
  settle();
  expect(heard).toHaveLength(3);
});
