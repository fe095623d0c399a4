import { laterRoutes } from '@/navigation/builtRoutes';
import { rootScreens } from './rootStack/rootRoutes';
import { tabs } from './tabs/tabStacks';

test('every screen that is there can be opened', () => {
  const stacks = [rootScreens, ...Object.values(tabs).map(({ screens }) => screens)];
  const placed = stacks.flatMap((screens) => Object.keys(screens));
  expect(laterRoutes.filter((name) => !placed.includes(name))).toEqual([]);
});
