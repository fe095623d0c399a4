import { fireEvent, screen } from '@testing-library/react-native';
import { renderAs } from '@test/app';
import { FilterModal } from './FilterModal';

jest.mock('@/analytics/gates', () => ({ StatsigGates: {}, useGate: () => true }));

test('a group’s choice is kept when "Show posts" is pressed, and there again the next time', async () => {
  const app = await renderAs('maya', null, { FilterModal });
  const open = () => app.settle(() => app.navigation.navigate('FilterModal', { id: 'g-wins' }));
  const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role as 'radio', { name }));
  const saved = () => app.store.getState().filter;

  await open();
  press('checkbox', 'Needs to vent');
  await app.settle(() => press('button', 'Close Sort and Filter Module'));
  expect(saved().group).toEqual({});

  await open();
  press('checkbox', 'Needs to vent');
  press('checkbox', 'Experts');
  press('radio', 'Most popular');
  await app.settle(() => press('button', 'Show posts'));
  const choice = { custom_sort: 'ENGAGEMENT_30', filter: ['BY_EXPERT'], filter_q: ['VENTING'] };
  expect(saved()).toMatchObject({ group: { 'g-wins': choice }, refetch: true });

  await open();
  expect(screen.getByRole('checkbox', { name: 'Experts' })).toBeChecked();
  press('button', 'Clear all');
  await app.settle(() => press('button', 'Show posts'));
  expect(saved().group['g-wins']).toEqual({ custom_sort: 'ENGAGEMENT_30', filter: [], filter_q: [] });
});
