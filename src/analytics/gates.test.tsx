/*
 * Checks how the gate hooks behave while members change, answers come late or a tester overrides a
 * gate. The hooks run against a real store and the real experiment client, with only `fetch` and
 * the storage replaced. Each test signs members in through the store, and the first two decide
 * when the service answers by calling `answer`. The client and the fetch mock are shared by the
 * tests, so each uses members whose gates tell the expected states apart.
 */
import { configureStore } from '@reduxjs/toolkit';
import { StatsigClientExpo } from '@statsig/expo-bindings';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AppServicesContainer, type AppServices } from '@/services/appServices';
import { AppCloudConfigurations } from '@/services/configuration';
import { settings } from '@/services/settings';
import { FIRST_EXPERIMENTS_TIMEOUT_MS, statsig } from '@/services/statsig';
import { analyticsActions } from '@/store/analytics/analytics';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { rootReducers } from '@/store/root';
import { StatsigGates, useGate, useStatsig } from './gates';

// The client reads the storage as a module with a default export.
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
}));

/** The gates that are on for each member; the service answers when it is told to. */
const gatesOf: Record<string, string[]> = {
  ann: [StatsigGates.SimplifiedHome],
  bob: [StatsigGates.BehavioralHealth],
  cay: [StatsigGates.SimplifiedHome, StatsigGates.ForceUpdateDialog],
};
/**
 * Each initialize request puts its own resolver here and hangs until it is called. Calling the
 * initial empty function does nothing.
 */
let answer = () => {};
/**
 * Only initialize requests are held back; others succeed at once. Gates that a member lacks are
 * left out of the answer, and the tests expect those to read as false.
 */
const fetchMock = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
  const { user } = JSON.parse(init?.body as string);
  if (!(url as string).includes('initialize')) return Response.json({ success: true });
  await new Promise<void>((resolve) => (answer = resolve));
  const feature_gates = Object.fromEntries(
    gatesOf[user.userID]!.map((name) => [name, { name, value: true, rule_id: '', secondary_exposures: [] }]),
  );
  return Response.json({ has_updates: true, time: Date.now(), feature_gates, dynamic_configs: {}, layer_configs: {} });
});

settings.statsigKey = 'client-key';
afterAll(() => StatsigClientExpo.instance().shutdown());

/**
 * The prod configuration gives the tier 'production', the one that the first test passes to `ask`.
 */
function start(appScenario: AppServices['appScenario'] = 'real') {
  const store = configureStore({ reducer: rootReducers.mock });
  const services = { appScenario, cloudConfiguration: AppCloudConfigurations.prod } as AppServices;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AppServicesContainer.Provider initialState={services}>{children}</AppServicesContainer.Provider>
    </Provider>
  );
  const { result } = renderHook(
    () => {
      useStatsig('someone@x.org');
      return {
        home: useGate(StatsigGates.SimplifiedHome),
        exercises: useGate(StatsigGates.BehavioralHealth),
        update: useGate(StatsigGates.ForceUpdateDialog),
      };
    },
    { wrapper },
  );
  const signIn = (id: string) => act(() => void store.dispatch(authActions.setSignedInUserId(id)));
  const isReady = () => Boolean(store.getState().appLifecycle.isStatsigInited);
  return { store, gates: result, signIn, isReady };
}

test('a member never gets the gates of another', async () => {
  const { gates, signIn, isReady } = start();
  signIn('ann');
  const hasCome = jest.fn();
  // Same member, address and tier as in `useStatsig`, so this must join the hook's request instead
  // of sending another; the count of initialize calls below proves it.
  void statsig.ask({ userID: 'ann', email: 'someone@x.org' }, 'production').then(hasCome); // start-up met the member late
  await act(async () => {});
  expect(hasCome).not.toHaveBeenCalled();
  // The request may not have reached the mock on the first try, so every retry answers again.
  // Resolving a settled promise twice has no effect.
  await waitFor(() => {
    answer();
    expect(gates.current).toMatchObject({ home: true, exercises: false });
  });
  expect(fetchMock.mock.calls.filter(([url]) => (url as string).includes('initialize'))).toHaveLength(1);

  signIn('bob');
  // Changing the id runs the cleanup in `useStatsig`, which clears the ready flag and the
  // remembered home gate. Ann's `home: true` must therefore vanish before Bob's values arrive.
  expect(isReady()).toBe(false);
  expect(gates.current).toMatchObject({ home: false, exercises: false });
  await waitFor(() => {
    answer();
    expect(gates.current).toMatchObject({ home: false, exercises: true });
  });
});

test('defaults hold when the service takes too long; a late one still counts, but swaps no home', async () => {
  const { setTimeout: wait } = globalThis;
  // Shortens only the wait for the first experiments to 0 ms; all other timers keep their time.
  const hurry = (run: () => void, time?: number) => wait(run, time === FIRST_EXPERIMENTS_TIMEOUT_MS ? 0 : time);
  globalThis.setTimeout = hurry as typeof setTimeout;
  const { store, gates, signIn, isReady } = start();
  signIn('cay');
  // Nobody has called `answer` in this test yet, so only the time limit can make the app ready.
  await waitFor(() => expect(isReady()).toBe(true), { timeout: 3000 });
  globalThis.setTimeout = wait;
  expect(gates.current).toMatchObject({ home: false, update: false });
  await act(async () => answer());
  await waitFor(() => expect(gates.current.update).toBe(true));
  // Cay has both gates, yet only the update dialog follows the late values. The home gate was read
  // as false once the time limit passed, and `??=` keeps false because it replaces only null and
  // undefined.
  expect(gates.current.home).toBe(false);
  expect(store.getState().analytics.defaults[StatsigGates.SimplifiedHome]).toBe(false);
});

test("a tester's choice counts at once and goes with the sign-out; stand-in services ask nobody", async () => {
  // Forgets the requests of the earlier tests, so that the last check covers this one alone.
  fetchMock.mockClear();
  const { store, gates, signIn, isReady } = start('mock');
  signIn('ann');
  await waitFor(() => expect(isReady()).toBe(true));
  act(
    () => void store.dispatch(analyticsActions.overrideGate({ gate_name: StatsigGates.BehavioralHealth, value: 'on' })),
  );
  // `useAnswer` accepts only booleans, so this also shows that the store turned 'on' into true.
  expect(gates.current.exercises).toBe(true);
  // The same member signs in again afterwards, so a gate that is now off shows that the reset
  // dropped the override.
  act(() => void store.dispatch(appLifecycleActions.reset()));
  signIn('ann');
  await waitFor(() => expect(isReady()).toBe(true));
  expect(gates.current.exercises).toBe(false);
  expect(fetchMock).not.toHaveBeenCalled();
});
