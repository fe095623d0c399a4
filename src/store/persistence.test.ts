import { MockDataDog } from '@/services/monitoring';
import type { AppServices } from '@/services/appServices';
import { analyticsActions } from './analytics/analytics';
import { appLifecycleActions } from './appLifecycle/appLifecycle';
import { authActions } from './auth/auth';
import { notificationActions } from './notification/notification';
import { persistedActions } from './persisted/persisted';
import { createStoreWithMiddleware, rootReducers } from './root';
import { svgActions } from './svg/svg';

jest.useFakeTimers();

let entries: Map<string, string>;
const asyncStorage = {
  getItem: jest.fn(async (key: string) => entries.get(key) ?? null),
  setItem: jest.fn(async (key: string, text: string) => void entries.set(key, text)),
  removeItem: async (key: string) => void entries.delete(key),
};
const later = () => jest.advanceTimersByTimeAsync(4000); // by then, the app gives up what it can't read

async function launch(appScenario: AppServices['appScenario'] = 'real') {
  const services = { appScenario, asyncStorage, datadog: MockDataDog } as Partial<AppServices> as AppServices;
  const { store } = createStoreWithMiddleware(services, [], rootReducers[appScenario]);
  await later();
  asyncStorage.setItem.mockClear();
  return store;
}

beforeEach(() => {
  entries = new Map();
});

const change = async () => {
  const store = await launch();
  store.dispatch(persistedActions.setSeenBHTab(true));
  store.dispatch(appLifecycleActions.setTestingIsUnlocked(true));
  store.dispatch(appLifecycleActions.setSearch('sleep'));
  store.dispatch(analyticsActions.overrideGate({ gate_name: 'SimplifiedHome', value: 'off' }));
  store.dispatch(notificationActions.setStartingSession(4));
  store.dispatch(svgActions.store({ id: 'https://a/1.svg', xml: '<svg/>' }));
  await later();
  return store;
};

test('the next launch finds the lasting fields, and only those', async () => {
  await change();
  const { analytics, appLifecycle, notification, persisted, svg } = (await launch()).getState();
  expect(persisted).toMatchObject({ seenBHTab: true, seenFeatureIntro: false });
  expect(appLifecycle).toMatchObject({ testingIsUnlocked: true, performanceLog: false, search: '' });
  expect(analytics.overrideGate).toEqual({ SimplifiedHome: false });
  expect(notification.startingSession).toBe(4);
  expect(svg).toEqual({ 'https://a/1.svg': '<svg/>' });
});

test('a mock run neither reads nor leaves anything', async () => {
  await change();
  const store = await launch('mock');
  expect(store.getState().persisted.seenBHTab).toBe(false);
  store.dispatch(persistedActions.setSeenFeatureIntro(true));
  await later();
  expect(asyncStorage.setItem).not.toHaveBeenCalled();
});

test('a burst of changes costs one write', async () => {
  const store = await launch();
  for (const seen of [true, false, true]) store.dispatch(persistedActions.setSeenBHTab(seen));
  await later();
  expect(asyncStorage.setItem).toHaveBeenCalledTimes(1);
});

test('sign-out empties the drawings and the overrides in storage too', async () => {
  const store = await change();
  store.dispatch(authActions.logout('user-initiated'));
  store.dispatch(appLifecycleActions.reset());
  await jest.advanceTimersByTimeAsync(0); // the app may be closed at once
  const { analytics, persisted, svg } = (await launch()).getState();
  expect([svg, analytics.overrideGate, persisted.seenBHTab]).toEqual([{}, {}, true]);
  expect([...entries.keys()].filter((key) => key.includes('https'))).toEqual([]);
});

test('an entry that cannot be parsed or read leaves the others alone, and one that cannot be read stays', async () => {
  await change();
  entries.set('analytics', '{"anal');
  const read = asyncStorage.getItem.getMockImplementation()!;
  asyncStorage.getItem.mockImplementation((key) => (key === 'root' ? Promise.reject(new Error('busy')) : read(key)));
  const { analytics, appLifecycle, persisted } = (await launch()).getState();
  expect([analytics.overrideGate, appLifecycle.testingIsUnlocked, persisted.seenBHTab]).toEqual([{}, true, false]);
  asyncStorage.getItem.mockImplementation(read);
  expect((await launch()).getState().persisted.seenBHTab).toBe(true);
});

test('drawings have an entry each; above 2 MB the oldest go', async () => {
  const store = await launch();
  const drawings = { old: 900_000, giant: 2_100_000, middle: 900_000, young: 900_000 };
  for (const [id, length] of Object.entries(drawings)) {
    store.dispatch(svgActions.store({ id, xml: 'x'.repeat(length) }));
    await later();
  }
  expect(Math.max(...[...entries.values()].map((text) => text.length))).toBe(900_000);
  expect(Object.keys(store.getState().svg)).toHaveLength(4);
  expect(Object.keys((await launch()).getState().svg)).toEqual(['middle', 'young']);
});
