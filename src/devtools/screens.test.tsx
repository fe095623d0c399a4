import { fireEvent, screen, within } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { performanceActions } from '@/store/performance/performance';
import { persistedActions } from '@/store/persisted/persisted';
import { choose, renderAs } from '@test/app';
import { NewHomeDebugComponent } from './NewHomeDebugComponent';
import { StatsigOverrideScreen } from './overrides/StatsigOverrideScreen';
import { PerformanceLogScreen } from './performanceLog/PerformanceLogScreen';

test('the performance log has what has ended, the slowest first, and copies it', async () => {
  const copy = jest.spyOn(Clipboard, 'setStringAsync').mockResolvedValue(true);
  const { store, settle } = await renderAs('maya', <PerformanceLogScreen />);
  const run = (query: string, seconds: number, status?: 'success' | 'failed') => {
    const load = { id: `${query}-1`, query };
    store.dispatch(performanceActions.loading({ ...load, screen: 'HomeScreen' }));
    if (!status) return;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + seconds * 1000);
    store.dispatch(performanceActions.completed({ ...load, status }));
    clock.mockRestore();
  };
  await settle(() => {
    run('Quick', 1, 'success');
    run('Slow', 25, 'failed');
    run('Open', 3);
  });
  const rows = screen.getAllByRole('button');
  expect(rows).toHaveLength(2);
  fireEvent.press(within(rows[0]!).getByText('Slow'));
  expect(JSON.parse(copy.mock.calls[0]![0])).toMatchObject({ id: 'Slow-1', status: 'failed', screen: 'HomeScreen' });
});

test('gates and experiments are forced on and off, or left to the service', async () => {
  const { store } = await renderAs('maya', <StatsigOverrideScreen />);
  const set = (name: string, choice: string) => {
    const row = within(screen.getByLabelText(name));
    fireEvent.press(row.getByRole('radio', { name: choice }));
    expect(row.getByRole('radio', { checked: true })).toHaveTextContent(choice);
  };
  set('private_groups', 'Off');
  set('pinned_resources', 'On');
  set('polls', 'On');
  set('polls', 'Default');
  expect(store.getState().analytics).toMatchObject({
    overrideGate: { private_groups: false },
    overrideExperiment: { pinned_resources: { show_pinned_resources: true }, polls: null },
  });
});

test('the journey of the home feed is chosen, and a choice that the server ignores is told', async () => {
  const { store, settle } = await renderAs('maya', <NewHomeDebugComponent journey="DEFAULT" />);
  const ignored = () => screen.queryByText('ERROR: Override was not applied');
  expect(ignored()).toBeNull();
  const pick = (choice: string) => {
    choose(choice);
    return settle(() => fireEvent.press(screen.getByText('DEFAULT')));
  };
  await pick('Critical Late');
  expect(store.getState().persisted.overrideNewHomeFeedJourney).toBe('CRITICAL_LATE');
  expect(ignored()).toBeTruthy();
  await pick('Clear Override');
  expect(ignored()).toBeNull();

  store.dispatch(persistedActions.setShowNewHomeFeedJourney(true));
  fireEvent.press(screen.getByLabelText('Close'));
  expect(store.getState().persisted.showNewHomeFeedJourney).toBe(false);
});
