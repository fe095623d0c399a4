import AsyncStorage from '@react-native-async-storage/async-storage';
import type { RemoteMessage } from '@react-native-firebase/messaging';
import { Linking, Platform } from 'react-native';
import type { Subscription } from 'rxjs';
import { cloudMessaging } from '@/services/cloudMessaging';
import { ACCESS_TOKEN_KEY } from '@/services/credentials';
import { createIterable } from '@/services/iterable';
import { site } from '@/services/settings';
import type { NotificationService, ReceivedNotification } from '@/services/types';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { notificationActions } from '@/store/notification/notification';
import { renderInApp } from '@test/app';
import { drawPlatformPush } from './background';
import { extractLink } from './extractLink';
import { IterableNotificationService } from './IterableNotificationService';
import { RNFirebaseService } from './RNFirebaseService';
import { useNotification } from './useNotification';
import { makeDecay, useSessionForNotification } from './useSessionForNotification';

// The browser's stand-in lets messages be injected.
jest.mock('@/services/cloudMessaging', () => jest.requireActual('@/services/cloudMessaging.web'));
jest.mock('@/platform/secureStore', () => jest.requireActual('@/platform/secureStore.web'));
const mockOnDeepLink = jest.fn();
jest.mock('@/navigation/deepLinksContainer', () => ({ useDeepLink: () => ({ onDeepLink: mockOnDeepLink }) }));
const mockUser = { id: 'maya', notification_preferences: { push: true } };
jest.mock('@/data/user/currentUser', () => ({
  ...jest.requireActual('@/data/user/currentUser'),
  useUser: () => ({ user: mockUser }),
}));

let mockIsHomeReady = true;
jest.mock('@/navigation/prompts', () => ({ useIsHomeReady: () => mockIsHomeReady }));

type Way = 'foreground' | 'background' | 'pressed';
const { pushMessage, notifications } = globalThis as unknown as {
  pushMessage: (way: Way, message: RemoteMessage) => void;
  notifications: { press: (content: object) => void; scheduled: () => object[] };
};

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

let listening: Subscription;
async function listen(service: NotificationService) {
  const records: ReceivedNotification[] = [];
  listening = service.pushNotification().subscribe((record) => records.push(record));
  await settle();
  return records;
}
afterEach(() => listening?.unsubscribe());

test.each([
  [{ link: 'posts/42' }, `${site}/community-app/posts/42`],
  ['{"link":"/community-app/groups/7"}', `${site}/community-app/groups/7`],
  [{ link: 'https://other.example/' }, 'https://other.example/'],
  [{ link: 7 }, undefined],
  [{ link: 'https://' }, undefined],
  ['posts/42', undefined],
  [null, undefined],
])('%j holds the link %s', (part, link) => expect(extractLink(part)).toBe(link));

describe('cloud messaging', () => {
  const store = (message: RemoteMessage) => AsyncStorage.setItem('lastNotification', JSON.stringify(message));
  const isStored = async () => (await AsyncStorage.getItem('lastNotification')) !== null;

  test('a message opens when it is pressed, once, and not when it comes', async () => {
    const records = await listen(new RNFirebaseService());
    const message = { messageId: 'm', notification: { title: 'New reply' }, data: { link: 'posts/1' } };
    pushMessage('background', message);
    expect(records).toEqual([]);
    pushMessage('foreground', message);
    pushMessage('pressed', message);
    pushMessage('pressed', message);
    const record = { title: 'New reply', body: 'Missing body', link: `${site}/community-app/posts/1`, identifier: 'm' };
    expect(records).toEqual([
      { ...record, type: 'ReceivedForeground' },
      { ...record, type: 'Opened' },
    ]);
  });

  test('the message that came while no screen was there opens once', async () => {
    await store({ messageId: 'stored' });
    const records = await listen(new RNFirebaseService());
    expect(records).toMatchObject([{ identifier: 'stored', type: 'Opened' }]);
    expect(await isStored()).toBe(false);
  });

  test('the notification that the user has chosen comes before the one that came last', async () => {
    await store({ messageId: 'last' });
    const initial = jest.spyOn(cloudMessaging, 'getInitialNotification');
    initial.mockResolvedValueOnce({ messageId: 'chosen' } as never);
    expect(await listen(new RNFirebaseService())).toMatchObject([{ identifier: 'chosen' }]);
    expect(await isStored()).toBe(false);
  });

  test('Android holds a press until it is asked for: the next screens open theirs', async () => {
    const held = [{ messageId: 'first' }];
    const initial = jest.spyOn(cloudMessaging, 'getInitialNotification').mockResolvedValueOnce(null);
    initial.mockImplementation(async () => (held.shift() ?? null) as never);
    await listen(new RNFirebaseService());
    pushMessage('pressed', held[0] as never);
    listening.unsubscribe();
    held.push({ messageId: 'next' });
    expect(await listen(new RNFirebaseService())).toMatchObject([{ identifier: 'next' }]);
    initial.mockRestore();
  });
});

test('the messaging platform: links that open the app, and pressed pushes', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`${site}/community-app/posts/1`);
  let open = (_event: { url: string }) => {};
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    open = listener;
    return { remove: () => {} } as never;
  });
  const records = await listen(new IterableNotificationService(createIterable('')));
  open({ url: 'org.mirravel.community://auth?code=secret' });
  open({ url: `${site}/community-app/posts/2` });
  const defaultAction = { type: 'openUrl', data: `${site}/community-app/posts/3` };
  notifications.press({ data: { itbl: JSON.stringify({ defaultAction }) } });
  await settle();
  expect(records.map(({ link }) => link?.at(-1))).toEqual(['1', '2', '3']);
});

test('Android shows the messaging platform’s pushes only while a member is signed in', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const draw = (title: string) => drawPlatformPush({ data: { itbl: '{}', title } } as never);
  await draw('Too late');
  await AsyncStorage.setItem(ACCESS_TOKEN_KEY, '{}'); // where an earlier version of the app has left it
  await draw('New reply');
  expect(notifications.scheduled()).toMatchObject([{ content: { title: 'New reply' } }]);
  system.restore();
});

test('what was pressed opens in its order, also what comes meanwhile, but not for another member', async () => {
  const { store, settle } = renderInApp(useNotification, () => ({}));
  const receive = (link?: string, type: ReceivedNotification['type'] = 'Opened', userId?: string) =>
    store.dispatch(notificationActions.receivedNotification({ title: '', body: '', link, type, userId }));
  mockOnDeepLink.mockImplementationOnce(() => receive('2'));
  await settle(() => {
    store.dispatch(authActions.setSignedInUserId('maya'));
    receive('0', 'ReceivedForeground');
    receive('osei’s', 'Opened', 'osei');
    receive('1');
  });
  await settle(() => receive());
  await settle(() => notifications.press({ data: { deepLink: '/community-app/bh/CALM_DOWN/home' } }));
  expect(mockOnDeepLink.mock.calls.flat()).toEqual([
    '1',
    '2',
    '/community-app/profile/notifications',
    '/community-app/bh/CALM_DOWN/home',
  ]);
  expect(store.getState().notification.pending).toEqual([]);
});

test('who does not allow pushes is asked again after ever longer waits', () => {
  const gaps = [-3, 0, 1, 1.5, 2, 3, 4, 6, 9, 12, 21, 45, 46];
  expect(gaps.filter(makeDecay(3))).toEqual([3, 9, 21, 45]);
});

describe('each session', () => {
  const check = jest.spyOn(notificationActions, 'checkPermissions');
  const register = jest.spyOn(notificationActions, 'registerOnce');

  async function startSession(sessions: number, permission: string) {
    const { settle, store, navigation } = renderInApp(useSessionForNotification, () => ({}), {
      TurnOnNotificationsModal: () => null,
    });
    const set = (registered: string) =>
      settle(() => store.dispatch(notificationActions.isRegisteredForRemoteNotifications({ registered })));
    await set(permission);
    await settle(() => store.dispatch(appLifecycleActions.setSessions(sessions)));
    return { set, store, isAsked: () => navigation.getCurrentRoute()?.name === 'TurnOnNotificationsModal' };
  }

  test.each([
    [1, 'denied', false],
    [2, 'denied', true],
    [2, 'limited', false],
  ])('session %i, %s: asked: %s', async (session, permission, expected) =>
    expect((await startSession(session, permission)).isAsked()).toBe(expected),
  );

  test('nobody is asked before the system has said that pushes are not allowed', async () => {
    const { set, isAsked } = await startSession(2, 'dontknow');
    expect(check).toHaveBeenCalled();
    expect(isAsked()).toBe(false);
    await set('denied');
    expect(isAsked()).toBe(true);
  });

  test('the question waits until the member is on the home screen', async () => {
    mockIsHomeReady = false;
    const { isAsked, set } = await startSession(2, 'denied');
    expect(isAsked()).toBe(false);
    mockIsHomeReady = true;
    await set('blocked'); // draws it again
    expect(isAsked()).toBe(true);
  });

  test('the device registers once, even if that fails', async () => {
    register.mockClear();
    const { set, store } = await startSession(4, 'granted');
    await set('dontknow');
    await set('granted');
    expect(register.mock.calls).toEqual([[{ userId: 'maya' }]]);
    expect(store.getState().notification.startingSession).toBe(4);
  });
});
