import {
  defer,
  distinctUntilChanged,
  filter,
  from,
  ignoreElements,
  map,
  mergeMap,
  retry,
  takeUntil,
  timer,
} from 'rxjs';
import { makeQueue } from '@/base/makeQueue';
import { bringBackReminders, putAwayReminders } from '@/cards/exercise/reminders';
import { ADD_USER_DEVICE_TOKEN } from '@/data/notification/notificationDocuments';
import { CURRENT_USER_ID } from '@/data/user/userDocuments';
import { getPermissionsAsync } from '@/platform/notifications';
import type { AppServices } from '@/services/appServices';
import type { DeviceStorage, NotificationService } from '@/services/types';
import { analyticsActions } from '@/store/analytics/analytics';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { notificationActions } from '@/store/notification/notification';
import { onEach, onLatest } from '@/store/pipelines';
import type { AppPipeline, RootState } from '@/store/root';

/** The system's permission, or "blocked" if it no longer shows its prompt. */
async function permission(): Promise<string> {
  const { status, canAskAgain } = await getPermissionsAsync();
  return status === 'denied' && canAskAgain === false ? 'blocked' : status;
}
const isAllowed = (status: string) => status === 'granted' || status === 'limited';

const checkPermission: AppPipeline = onLatest(notificationActions.checkPermissions, async () =>
  notificationActions.isRegisteredForRemoteNotifications({ registered: await permission() }),
);

const notePrompt: AppPipeline = onEach(notificationActions.registerOnce, () =>
  timer(2000).pipe(map(() => analyticsActions.statsigEvent({ event_name: 'show-system-notification-prompt' }))),
);

/** The key of the members whose pushes come to this phone: several if those of an earlier one couldn't be ended yet. */
const PUSHES_OF = 'pushes_of';
const readPushesOf = async (storage: DeviceStorage): Promise<string[]> =>
  (await storage.getItem(PUSHES_OF))?.match(/\S+/g) ?? [];
const inTurn = makeQueue(); // what ends one member's pushes must not meet the next one's registration

/**
 * Pushes are only for who is signed in. What can't be ended at the sign-out ends with the next connection, sign-in or
 * start, but not later in a session: that would also take this phone's token from the member who has registered it.
 */
const endPushesOfOthers: AppPipeline = (actions, state, { asyncStorage, notificationServices }) => {
  const end = async (signedInUserId?: string) => {
    const members = await readPushesOf(asyncStorage);
    const others = members.filter((id) => id !== signedInUserId);
    if (!others.length) return;
    for (const id of others) await Promise.all(notificationServices.map((service) => service.unregister(id)));
    await asyncStorage.setItem(PUSHES_OF, members.filter((id) => id === signedInUserId).join(' '));
  };
  return actions.pipe(
    map(() => state()),
    filter(({ auth }) => !!auth.signedInUserId || auth.state.type === 'auth_state_not_signed_in'),
    map(({ auth, appLifecycle }) => ({
      id: auth.signedInUserId,
      online: !!auth.signedInUserId || appLifecycle.online,
    })),
    distinctUntilChanged((one, other) => one.id === other.id && one.online === other.online),
    mergeMap(({ id }) => inTurn(() => end(id)).catch(() => {})),
    ignoreElements(),
  );
};

/** Sends each service's token at once, without waiting for the other services. */
async function registerWith(
  service: NotificationService,
  userId: string,
  client: AppServices['client'],
  state: () => RootState,
) {
  const token = await service.didRegister(userId); // may wait for the system's prompt
  if (!token || !isAllowed(await permission()) || state().auth.signedInUserId !== userId) return [];
  client.mutate({ mutation: ADD_USER_DEVICE_TOKEN, variables: token }).catch(() => {});
  return [token];
}

const register: AppPipeline = onLatest(
  notificationActions.registerOnce,
  async ({ payload: { userId } }, state, { asyncStorage, client, notificationServices }) => {
    const note = async () => {
      const members = new Set([...(await readPushesOf(asyncStorage)), userId]);
      await asyncStorage.setItem(PUSHES_OF, [...members].join(' '));
    };
    await inTurn(note).catch(() => {});
    if (state().auth.signedInUserId !== userId) return;
    const sent = notificationServices.map((service) => registerWith(service, userId, client, state).catch(() => []));
    const tokens = (await Promise.all(sent)).flat();
    const registered = await permission().catch(() => 'dontknow');
    if (!isAllowed(registered)) return notificationActions.isRegisteredForRemoteNotifications({ registered });
    if (!tokens.length) return notificationActions.isRegisteredForRemoteNotifications({ registered: 'dontknow' });
    return [
      notificationActions.isRegisteredForRemoteNotificationAndHaveToken({ registered, tokens }),
      analyticsActions.statsigEvent({ event_name: 'enable_notification' }),
    ];
  },
);

const tellUser: AppPipeline = onLatest(
  authActions.setSignedInUserId,
  async ({ payload: userId }, _, { notificationServices }) => {
    if (userId) await Promise.allSettled(notificationServices.map((service) => service.updateUser(userId)));
  },
);

/** The next member on this device must neither see nor get the reminders. */
const putRemindersAway: AppPipeline = onEach(authActions.logout, ({ payload: reason }, _, { asyncStorage, client }) => {
  const user = client.readQuery({ query: CURRENT_USER_ID })?.currentUser; // before the cache is cleared
  const isLeaving = reason === 'user-initiated-delete-account';
  return putAwayReminders(asyncStorage, isLeaving ? undefined : user?.id);
});

const bringRemindersBack: AppPipeline = onEach(
  authActions.setSignedInUserId,
  async ({ payload: userId }, _, { asyncStorage }) => {
    if (userId) await bringBackReminders(asyncStorage, userId);
    return appLifecycleActions.incrementNotificationCounter();
  },
);

/**
 * Resubscribes to a stream that has failed: at once, then after 1 s, 2 s and so on, up to a minute. Without screens it
 * must not take a press, which the next ones open.
 */
const receive: AppPipeline = (actions, _, { notificationServices }) =>
  from(notificationServices).pipe(
    mergeMap((service) =>
      defer(() => service.pushNotification()).pipe(
        retry({ delay: (_error, count) => timer(1000 * Math.min(count - 1, 60)), resetOnSuccess: true }),
      ),
    ),
    map(notificationActions.receivedNotification),
    takeUntil(actions.pipe(filter(appLifecycleActions.screensEnded.match))),
  );

export const notificationEpics = [
  checkPermission,
  notePrompt,
  register,
  endPushesOfOthers,
  tellUser,
  putRemindersAway,
  bringRemindersBack,
  receive,
];
