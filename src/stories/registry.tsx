/*
 * Keeps one list of story suites. Loading the module files each catalogue entry under its suite,
 * and later calls of `storiesOf` add to the same list through the same function, so suites stand
 * in the order in which they were first named.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import { Flex } from '@/design/layout';
import { StoryCatalog } from './catalogue';

type Options = {
  screenOptions: { options?: StackNavigationOptions; initialParams?: object };
  skipSnapshotTest?: boolean;
};
export type Story = Options & { suite: string; name: string; component: ComponentType };
type StorySuite = { name: string; substories: Story[] };

export const Stories: StorySuite[] = [];

/** Adds a story to its suite, which is created if it is new. */
function register(story: Story) {
  const suite = Stories.find(({ name }) => name === story.suite);
  // Story names aren't compared: a second story with the same name goes beside the first and
  // doesn't replace it.
  if (suite) suite.substories.push(story);
  else Stories.push({ name: story.suite, substories: [story] });
}

for (const [name, info] of Object.entries(StoryCatalog)) {
  const { suite, component, stackNavigationOptions: options, initialParams, skipSnapshotTest } = info;
  register({ suite, name, component, screenOptions: { options, initialParams }, skipSnapshotTest });
}

/** For stories that need more than props, such as route parameters or a header. */
export function storiesOf(suite: string) {
  const maker = {
    add(
      name: string,
      draw: () => ReactNode,
      { skipSnapshotTest, ...screenOptions }: Options['screenOptions'] & Pick<Options, 'skipSnapshotTest'> = {},
    ) {
      // Made once for each `add`, so the component type stays the same between renders and React
      // keeps what is mounted below it.
      const component = () => <Flex accessibilityHint="storybook-component-rendered">{draw()}</Flex>;
      register({ suite, name, component, screenOptions, skipSnapshotTest });
      return maker;
    },
  };
  return maker;
}
