/*
 * Draws each catalogue story that isn't marked to be skipped, inside the providers it asks for,
 * and compares a short outline of the tree with a snapshot. The clock is fake, so timers move on
 * when `flush` runs them; the story's predicates decide how many rounds are needed before the
 * outline is taken.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { Stack } from '@test/app';
import { StoryCatalog } from './catalogue';
import type { StoryInfo } from './storyInfo';
import { Testable } from './surroundings';

// `flush` waits on `setImmediate`. If that were fake too, nothing would fire it and the wait would
// never end.
jest.useFakeTimers({ doNotFake: ['setImmediate'] });

/** Runs the pending timers and promises. */
const flush = () =>
  act(async () => {
    // Runs just the timers that are pending now, so one that sets itself again can't keep this
    // going for ever.
    jest.runOnlyPendingTimers();
    await new Promise(setImmediate);
  });

function isShown(predicate: string) {
  // The prefix matches in upper or lower case, and the id ends at the next colon:
  // `testId:png-close` gives `png-close`. Other predicates are looked up as texts.
  const id = /^testid:([^:]*)/i.exec(predicate)?.[1];
  const options = { includeHiddenElements: true };
  return !!(id ? screen.queryAllByTestId(id, options) : screen.queryAllByText(predicate, options)).length;
}

/** What the snapshots hold: texts, pictures, backgrounds, and the roles, labels and states of controls. */
function outline(node: ReactTestRendererNode, depth = ''): string[] {
  if (typeof node === 'string') return [depth + node];
  const { role, accessibilityRole = role, accessibilityLabel, accessibilityState, style, ...props } = node.props;
  // Keeps the names of states that are on: `{ disabled: true, selected: false }` gives `disabled`.
  const states = Object.entries<unknown>(accessibilityState ?? {}).filter(([, isOn]) => isOn);
  const { backgroundColor } = StyleSheet.flatten<ViewStyle>(style) ?? {};
  const own = [accessibilityRole, accessibilityLabel, ...states.map(([name]) => name), backgroundColor]
    .concat(props.placeholder, props.value, props.testID)
    .filter((one) => one && typeof one === 'string');
  // Children are indented only below a node that has a line of its own, so plain wrapper views
  // leave no trace in the snapshot.
  const inner = (node.children ?? []).flatMap((child) => outline(child, own.length ? `${depth}  ` : depth));
  return own.length ? [depth + own.join(' | '), ...inner] : inner;
}

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

const makeTest =
  ({ component, predicates, initialParams, ...surroundings }: StoryInfo) =>
  async () => {
    render(
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer>
          <Testable {...surroundings}>
            <Stack.Navigator>
              <Stack.Screen name="Story" getComponent={() => component} initialParams={initialParams} />
            </Stack.Navigator>
          </Testable>
        </NavigationContainer>
      </SafeAreaProvider>,
    );
    await flush();
    await flush();
    // Without predicates `every` is true at once, and the two rounds above are all. Otherwise up
    // to ten more follow while one is missing.
    for (let attempt = 0; attempt < 10 && !predicates.every(isShown); attempt++) await flush();
    // Comparing the missing predicates with an empty list makes a failure name them.
    expect(predicates.filter((predicate) => !isShown(predicate))).toEqual([]);
    const drawn = [screen.toJSON() ?? []].flat();
    expect(drawn.flatMap((node) => outline(node)).join('\n')).toMatchSnapshot();
  };

const still = Object.entries(StoryCatalog).filter(([, info]) => !info.skipSnapshotTest);
describe.each(still)('%s', (_, info) => test('renders correctly', makeTest(info)));
