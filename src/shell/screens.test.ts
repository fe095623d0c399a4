import { laterScreens } from './laterScreens';
import { rootScreens } from './rootStack/rootRoutes';
import { SharedStackScreens } from './tabs/sharedScreens';
import { tabs } from './tabs/tabStacks';

test('every later screen has its place in the tabs or above them', () => {
  const stacks = [rootScreens, SharedStackScreens, ...Object.values(tabs).map(({ screens }) => screens)];
  const placed = stacks.flatMap((screens) => Object.keys(screens));
  expect(Object.keys(laterScreens).filter((name) => !placed.includes(name))).toEqual([]);
});
