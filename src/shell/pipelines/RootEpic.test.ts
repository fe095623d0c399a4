import { Subject, defer, type Observable } from 'rxjs';
import * as notifications from '@/platform/notifications';
import * as tracking from '@/platform/tracking';
import { appEvents } from '@/services/appEvents';
import type { AppServices } from '@/services/appServices';
import { ACCESS_TOKEN_KEY } from '@/services/credentials';
import { MockDataDog } from '@/services/monitoring';
import type { DeviceStorage, NotificationService, ReceivedNotification } from '@/services/types';
import { analyticsActions } from '@/store/analytics/analytics';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions, type AuthType } from '@/store/auth/auth';
import { eventLogO } from '@/store/auth/authEvents';
import { notificationActions } from '@/store/notification/notification';
import { performanceActions } from '@/store/performance/performance';
import { createStoreWithMiddleware, rootReducers } from '@/store/root';
import { RootEpic } from './root';

jest.mock('@/platform/notifications', () => ({ getPermissionsAsync: jest.fn(), setBadgeCountAsync: jest.fn() }));
jest.mock('@/platform/tracking', () => ({
  trackingStatus: jest.fn(),
  requestTracking: jest.fn(),
  advertisingId: async () => 'id',
}));
jest.useFakeTimers();

const credentials = { accessToken: 'secret', idToken: 'i', expiresIn: 60, tokenType: 'Bearer', scope: 'openid' };

class MemoryStorage implements DeviceStorage {
  entries: Record<string, string> = {};
  getItem = async (key: string) => this.entries[key] ?? null;
  setItem = async (key: string, text: string) => void (this.entries[key] = text);
  removeItem = async (key: string) => {
    delete this.entries[key];
  };
  getAllKeys = async () => Object.keys(this.entries);
}

function start(changes: Partial<AppServices> = {}) {
  const secure = new MemoryStorage();
  const plain = new MemoryStorage();
  const nothing = async () => {};
  const client = {
    resetStore: jest.fn(nothing),
    clearStore: jest.fn(nothing),
    mutate: jest.fn(nothing),
    readQuery: () => ({ currentUser: { email: 'maya@example.org' } }),
    extract: () => ({ ROOT_QUERY: {} }),
  };
  const analytics = { record: jest.fn(nothing), addGlobalAttribute: jest.fn() };
  const datadog = { ...MockDataDog, warn: jest.fn(nothing), addAction: jest.fn(nothing) };
  const services = {
    appScenario: 'mock',
    analytics,
    asyncStorage: plain,
    client,
    datadog,
    iterable: { setUserId: jest.fn(nothing) },
    notificationServices: [],
    secureStorage: secure,
    ...changes,
  } as unknown as AppServices;
  const seen: { type: string; payload?: unknown }[] = [];
  const { store } = createStoreWithMiddleware(services, RootEpic, (state, action) => {
    seen.push(action);
    return rootReducers.mock(state, action);
  });
  return { ...store, analytics, client, datadog, plain, secure, seen };
}
const wait = (time = 0) => jest.advanceTimersByTimeAsync(time);

const setPermission = (status: string) =>
  jest.mocked(notifications.getPermissionsAsync).mockResolvedValue({ status } as never);
const setTracking = (status: Awaited<ReturnType<typeof tracking.trackingStatus>>) =>
  jest.mocked(tracking.trackingStatus).mockResolvedValue(status);

beforeEach(() => {
  setPermission('granted');
  setTracking('not-determined');
});

describe('credentials at launch', () => {
  const text = JSON.stringify(credentials);
  test.each([
    ['none', {}, {}, 'auth_state_not_signed_in'],
    ['kept safely', { [ACCESS_TOKEN_KEY]: text }, { sessions_key: '1' }, 'auth_state_has_credentials'],
    ['left by an app that was deleted', { [ACCESS_TOKEN_KEY]: text }, {}, 'auth_state_not_signed_in'],
    ['left in the plain storage', {}, { [ACCESS_TOKEN_KEY]: text }, 'auth_state_has_credentials'],
    ['broken', { [ACCESS_TOKEN_KEY]: 'secret' }, { sessions_key: '1' }, 'auth_state_not_signed_in'],
    ['null', { [ACCESS_TOKEN_KEY]: 'null' }, { sessions_key: '1' }, 'auth_state_not_signed_in'],
  ])('%s', async (_, inSecure, inPlain, expected) => {
    const { client, dispatch, getState, plain, secure, seen } = start();
    secure.entries = { ...inSecure };
    plain.entries = { ...inPlain };
    dispatch(appLifecycleActions.appLaunched());
    await wait();
    expect(getState().auth.state.type).toBe(expected);
    expect(plain.entries).not.toHaveProperty(ACCESS_TOKEN_KEY);
    expect(client.resetStore).not.toHaveBeenCalled();
    const events = seen.filter(authActions.logEvent.match);
    expect(events.length).toBeGreaterThan(0);
    expect(JSON.stringify(events)).not.toContain('secret');
  });
});

test.each<[AuthType, number]>([
  ['email', 1],
  ['google-oauth2', 1],
  ['refreshed', 0],
])('credentials from "%s" are stored, and the cache starts anew %i times', async (type, times) => {
  const { client, dispatch, secure } = start();
  dispatch(authActions.credentials({ credentials, type }));
  await wait();
  expect(JSON.parse(secure.entries[ACCESS_TOKEN_KEY]!)).toEqual(credentials);
  expect(client.resetStore).toHaveBeenCalledTimes(times);
});

test.each([
  ['user-initiated', ['account_logout'], 0],
  ['access-token-expired-no-refresh', ['account_logout', 'application_error'], 1],
] as const)('sign-out, "%s": two at once leave nothing behind and report once', async (reason, events, warnings) => {
  const { analytics, client, datadog, dispatch, getState, plain, secure } = start();
  secure.entries = { [ACCESS_TOKEN_KEY]: '{}' };
  plain.entries = { sessions_key: '3', prompt_for_rating_at: 'x', graphql_environment: 'qa' };
  dispatch(authActions.logout('user-initiated'));
  dispatch(authActions.logout(reason));
  await wait();
  expect([secure.entries, plain.entries]).toEqual([{}, { graphql_environment: 'qa' }]);
  expect(client.clearStore).toHaveBeenCalledTimes(1);
  expect(analytics.record.mock.calls.map(([name]: string[]) => name)).toEqual(events);
  expect(analytics.record).toHaveBeenCalledWith(
    'account_logout',
    expect.objectContaining({ email: 'maya@example.org' }),
  );
  expect(datadog.warn).toHaveBeenCalledTimes(warnings);
  expect(getState().auth.state.type).toBe('auth_state_not_signed_in');
});

test('auth events of 100 ms become one action', async () => {
  const { seen } = start();
  for (const [title, pause] of [
    ['a', 60],
    ['b', 60],
    ['c', 120],
  ] as const) {
    eventLogO.next({ title });
    await wait(pause);
  }
  const batches = seen.filter(authActions.logEvent.match).map(({ payload }) => payload.map(({ title }) => title));
  expect(batches).toEqual([['a', 'b'], ['c']]);
});

describe('tracking', () => {
  const startEvents = jest.spyOn(appEvents, 'start');
  test.each([
    ['authorized', 'authorized', 1],
    ['denied', 'denied', 0],
    ['no answer', 'unavailable', 0],
  ] as const)('the prompt gives "%s"', async (answer, status, starts) => {
    startEvents.mockClear();
    jest.mocked(tracking.requestTracking).mockImplementation(async () => {
      if (answer === 'no answer') throw new Error(answer);
      setTracking(answer);
      return answer;
    });
    const { dispatch, getState } = start();
    dispatch(appLifecycleActions.requestTracking());
    await wait();
    expect(getState().appLifecycle.trackingStatus).toBe(status);
    expect(startEvents).toHaveBeenCalledTimes(starts);
  });
});

describe('push services', () => {
  const token = { token: 't', platform: 'FCM' } as const;
  const service = (
    didRegister: NotificationService['didRegister'],
    pushNotification = (): Observable<ReceivedNotification> => new Subject(),
    unregister: NotificationService['unregister'] = async () => {},
  ): NotificationService => ({ name: 'push', updateUser: async () => {}, didRegister, unregister, pushNotification });
  const down = service(() => Promise.reject(new Error('down')));
  const slow = service(() => new Promise(() => {}));
  const working = service(async () => token);

  test.each([
    ['one of two is down', 'granted', [down, working], 'granted', 1],
    ['one of two does not answer', 'granted', [slow, working], 'dontknow', 1],
    ['the only one is down', 'granted', [down], 'dontknow', 0],
    ['limited permission', 'limited', [working], 'limited', 1],
    ['no permission', 'denied', [working], 'denied', 0],
  ])('%s', async (_, permission, notificationServices, expected, sent) => {
    setPermission(permission);
    const { client, dispatch, getState } = start({ notificationServices });
    dispatch(authActions.setSignedInUserId('1'));
    dispatch(notificationActions.registerOnce({ userId: '1' }));
    await wait();
    expect(getState().notification.hasPermission).toBe(expected);
    expect(client.mutate).toHaveBeenCalledTimes(sent);
  });

  test('a member’s pushes end with the sign-out, or as soon as there is a connection, and before the next one’s begin', async () => {
    const calls: string[] = [];
    let answer = async () => {};
    const phone = service(
      async (id) => void calls.push(`begin ${id}`),
      undefined,
      async (id) => {
        calls.push(`end ${id}`);
        await answer();
      },
    );
    const { dispatch } = start({ notificationServices: [phone] });
    const enter = async (id: string) => {
      dispatch(authActions.credentials({ credentials, type: 'email' }));
      dispatch(authActions.setSignedInUserId(id));
      dispatch(notificationActions.registerOnce({ userId: id }));
      await wait();
    };
    await enter('maya');
    answer = () => Promise.reject(new Error('offline'));
    dispatch(authActions.logout('user-initiated'));
    await wait();
    let goOn = () => {};
    answer = () => new Promise((resolve) => (goOn = resolve));
    dispatch(appLifecycleActions.toggleNetwork(false));
    await enter('osei');
    expect(calls).toEqual(['begin maya', 'end maya', 'end maya']);
    goOn();
    await wait();
    expect(calls.slice(3)).toEqual(['begin osei']);

    answer = () => Promise.reject(new Error('out of order'));
    dispatch(authActions.logout('user-initiated'));
    await wait();
    await enter('ruth');
    answer = async () => {};
    dispatch(authActions.logout('user-initiated'));
    await wait();
    expect(calls.slice(4)).toEqual(['end osei', 'end osei', 'begin ruth', 'end osei', 'end ruth']);
  });

  test('a broken stream costs neither its own later messages nor those of others', async () => {
    const message = (title: string): ReceivedNotification => ({ title, body: '', type: 'Opened' });
    const others = new Subject<ReceivedNotification>();
    let own = new Subject<ReceivedNotification>();
    const breaking = service(working.didRegister, () => defer(() => (own = new Subject())));
    const { getState } = start({ notificationServices: [breaking, service(working.didRegister, () => others)] });
    for (const title of ['1', '2']) {
      own.next(message(`own ${title}`));
      own.error(new Error('broken'));
      others.next(message(`other ${title}`));
      await wait();
    }
    expect(getState().notification.pending.map(({ title }) => title)).toEqual(['own 1', 'other 1', 'own 2', 'other 2']);
  });
});

test('loads end with what became of them and how long they took', async () => {
  const { dispatch, getState } = start();
  const query = 'Feed';
  const stop = (id: string, status: 'stopped' | 'failed') => dispatch(performanceActions.stop({ id, query, status }));
  for (const id of ['quick', 'long', 'failed', 'lost'])
    dispatch(performanceActions.loading({ id, query, screen: 'Home' }));
  await wait(300);
  stop('quick', 'stopped');
  await wait(2200);
  stop('long', 'stopped');
  stop('failed', 'failed');
  await wait(20_000);
  const entries = Object.values(getState().performance.Feed!.log).map(({ id, status, seconds }) => [
    id,
    status,
    seconds,
  ]);
  expect(entries).toEqual([
    ['quick', 'success', 0.3],
    ['long', 'success', 2.5],
    ['failed', 'failed', 2.5],
    ['lost', 'orphaned', 20],
  ]);
});

test.each([
  ['real', [['fb_mobile_complete_registration', { fb_currency: 'USD' }]]],
  ['mock', []],
] as const)('a new member counts for advertising in the %s scenario: %j', (appScenario, told) => {
  const log = jest.spyOn(appEvents, 'log').mockClear();
  start({ appScenario }).dispatch(analyticsActions.recordMilestone('fb_mobile_complete_registration'));
  expect(log.mock.calls).toEqual(told);
});

test('the end of the launch is reported once', () => {
  const { datadog, dispatch } = start();
  dispatch(appLifecycleActions.reportFullyDrawn());
  dispatch(appLifecycleActions.reportFullyDrawn());
  expect(datadog.addAction).toHaveBeenCalledTimes(1);
  expect(datadog.addAction).toHaveBeenCalledWith('CUSTOM', 'reportFullyDrawn', { timeSinceLaunch: expect.any(Number) });
});
