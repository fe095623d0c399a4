import asyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { persistedActions } from '@/store/persisted/persisted';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { control, renderAs } from '@test/app';
import { BehavioralHealthLandingComponent } from './BehavioralHealthLanding';

jest.mock('@/analytics/gates', () => ({ ...jest.requireActual('@/analytics/gates'), useGate: () => true }));

const Nothing = () => null;
const covers = { BehavioralHealthModals: Nothing, CalmingDown: Nothing };
const open = () => renderAs('maya', <BehavioralHealthLandingComponent />, covers);
const modalsOf = (app: Awaited<ReturnType<typeof open>>) =>
  app.opened.filter(({ name }) => name === 'BehavioralHealthModals').map(({ params }) => (params as any).modal);

beforeEach(() => control('reset', {}));
afterEach(() => asyncStorage.clear());

test('the introduction comes first, then the disclaimer, each only with the page in front', async () => {
  let answer = () => {};
  const read = () => new Promise<null>((resolve) => (answer = () => resolve(null)));
  jest.spyOn(asyncStorage, 'getItem').mockImplementationOnce(read);
  const app = await open();
  await app.settle(() => app.navigation.navigate('CalmingDown'));
  await app.settle(answer);
  expect(modalsOf(app)).toEqual([]);
  expect(app.store.getState().persisted.seenBHTab).toBe(true);

  await app.settle(() => app.navigation.goBack());
  expect(modalsOf(app)).toEqual(['FeatureIntro']);
  await app.settle(() => app.store.dispatch(persistedActions.setSeenFeatureIntro(true)));
  expect(modalsOf(app)).toEqual(['FeatureIntro']);
  await app.settle(() => app.navigation.goBack());
  expect(modalsOf(app)).toEqual(['FeatureIntro', 'DisclaimerModal']);
  await app.settle(() => app.navigation.goBack()); // without an answer
  expect(modalsOf(app)).toHaveLength(2);
});

test('“Notify me!” is thanked for once, and gone', async () => {
  await asyncStorage.setItem('disable_popups', 'yes');
  const app = await open();
  fireEvent.press(await screen.findByRole('button', { name: 'Notify me!' }));
  expect(screen.queryByText('Coming soon')).toBeNull();
  expect(app.recorded).toContainEqual(
    expect.objectContaining({
      event_type: 'click',
      button_name: 'notify_me',
      unit_location: 'coming_soon_habit_builder',
      page_screenname: 'exercises_lp',
    }),
  );
  expect(modalsOf(app)).toEqual([]);
});

test('who has tried every exercise is asked about them after a log', async () => {
  await asyncStorage.setItem('disable_popups', 'yes');
  const keys = ['MANAGING_OUTBURSTS', 'CALM_DOWN', 'BEHAVIOR_TRACKER', 'DECODING_BEHAVIOR'];
  const modules = keys.map((module_key) => ({ module_key, response_timestamp: '2026-03-01 09:00:00' }));
  const answer = { items: [{ type: 'WELCOME_BACK', modules }] };
  await control('rules', { path: '/behavioral-health/v1/home', answer });
  const app = await open();
  await screen.findByText('Welcome back, Maya');
  await app.settle();
  expect(modalsOf(app)).toEqual([]);
  await app.settle(() => app.store.dispatch(appLifecycleActions.incrementModuleCounter()));
  await app.settle(() => app.navigation.goBack());
  expect(modalsOf(app)).toEqual(['RatingModalAll']);
});
