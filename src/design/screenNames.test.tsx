/*
 * Runs the naming of screens in a real stack navigator and collects in one list what a screen
 * reader would say. The spies write to it both the heading that gets the focus and the text that
 * is announced, so their order can be checked too. The steps build on each other: each starts from
 * the screen, and the names already given, that the step before left.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, TextInput } from 'react-native';
import { arriveAt, cover } from './screenNames';
import { SpokenText } from './Spoken';
import { Text } from './Text';

jest.useFakeTimers();

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const arrive = () => arriveAt(navigation.getCurrentRoute()!);

/** A page with the title of its exercise, which all its pages have, and a heading of its own. */
const Page = ({ route: { name, params } }: { route: { name: string; params?: { changes?: number } } }) => (
  <>
    <Text role="heading" isShared>
      Outburst log
    </Text>
    <Text key={params?.changes} role="heading">
      {name}
    </Text>
    {name === 'Summary' && <SpokenText>It is saved.</SpokenText>}
  </>
);

test('The screen reader is moved to what is new on a screen, once, and then says what there is to say', () => {
  const heard: string[] = [];
  jest
    .spyOn(AccessibilityInfo, 'sendAccessibilityEvent')
    .mockImplementation((view) => heard.push((view as unknown as { props: { children: string } }).props.children));
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => heard.push(text));
  /** What the screen reader says after a change. */
  const hear = (change: () => void) => {
    act(change);
    // One second is well past the 100 ms that naming a screen waits.
    act(() => jest.advanceTimersByTime(1000));
    // Empties the list as it returns it, so each step sees only its own words.
    return heard.splice(0);
  };
  render(
    <NavigationContainer ref={navigation} onReady={arrive} onStateChange={arrive}>
      <Stack.Navigator>
        {['Home', 'Notes', 'Summary', 'Tips'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(hear(() => {})).toEqual(['Home']);
  expect(hear(() => navigation.navigate('Summary'))).toEqual(['Summary', 'It is saved.']);
  expect(hear(() => navigation.setParams({ changes: 1 }))).toEqual([]); // draws the heading anew
  // Home was named in the first step, so coming back doesn't move the reader again.
  expect(hear(() => navigation.goBack())).toEqual([]);

  const uncover = cover();
  // The screen gets no name while covered; uncovering starts the wait anew.
  expect(hear(() => navigation.navigate('Tips'))).toEqual([]);
  expect(hear(uncover)).toEqual(['Tips']);

  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  expect(hear(() => navigation.navigate('Notes'))).toEqual([]); // which would take them away from a field
});
