import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { MY_GROUPS } from '@/data/group/groupDocuments';
import { control, renderAs } from '@test/app';
import { AllGroupsScreen } from './AllGroupsScreen';
import { YourGroupsScreen } from './YourGroupsScreen';

beforeEach(() => control('reset', {}));

test.each([
  ['all', 'All groups', 'AllGroups', 'groups'],
  ['popular', 'Most active groups', 'PopularGroups', 'popularGroups'],
  ['new', 'All new groups', 'NewGroups', 'newGroups'],
])('%s groups: one that can’t be used hides no other', async (type, title, operation, list) => {
  await control('rules', { operation, set: { [`data.${list}.items.0.name`]: null } });
  const route = { key: type, name: 'AllGroupsScreen', params: { type } };
  const app = await renderAs(
    'maya',
    <NavigationRouteContext value={route}>
      <AllGroupsScreen />
    </NavigationRouteContext>,
    { GroupScreen: () => null, PickAGroupModal: () => null },
  );
  await app.settle(100);
  screen.getByText(title);
  fireEvent.press(screen.getByText('Start a conversation!'));
  const cells = screen.getAllByRole('button').filter((cell) => !within(cell).queryByText('Start a conversation!'));
  expect(cells.length).toBeGreaterThanOrEqual(4);
  fireEvent.press(cells[0]!);
  expect(app.opened).toMatchObject([{ name: 'PickAGroupModal' }, { name: 'GroupScreen' }]);
});

test('who is in no group is told', async () => {
  await control('members/maya', { groups: [] });
  const app = await renderAs('maya', <YourGroupsScreen />);
  await app.settle(100);
  screen.getByText('You are not in a group yet.');
});

const firstPages = async () => {
  const requests: { operation?: string; variables?: any }[] = await control('requests', undefined);
  return requests.filter(({ operation, variables }) => operation === 'MyGroups' && !variables.skip);
};

test('a list that opens asks once, and shows what is new since it was held', async () => {
  await control('members/maya', { groups: ['g-wins'] });
  const first = await renderAs('maya', <YourGroupsScreen />);
  await first.settle(100);
  expect(await firstPages()).toHaveLength(1);
  first.unmount();

  await renderAs('maya', async (client) => {
    await client.query({ query: MY_GROUPS, variables: { limit: 10, skip: 0 } });
    await control('members/maya', { groups: ['g-wins', 'g-tucson'] });
    return <YourGroupsScreen />;
  });
  screen.getByText('Small wins, big deal');
  await screen.findByText('Southern Arizona families');
  expect(await firstPages()).toHaveLength(3);
});
