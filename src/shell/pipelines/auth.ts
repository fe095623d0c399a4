import { auditTime, buffer, delay, map } from 'rxjs';
import { MirravelEvents } from '@/analytics/events';
import { USER_DATA_QUERY } from '@/data/user/userDocuments';
import { setBadgeCountAsync } from '@/platform/notifications';
import { readPatiently } from '@/platform/readPatiently';
import { readCredentials, removeCredentials, storeCredentials } from '@/services/credentials';
import { startAfresh } from '@/services/graphql/client';
import type { AuthCredentials } from '@/services/types';
import { analyticsActions } from '@/store/analytics/analytics';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { eventLogO, logAuthEvent } from '@/store/auth/authEvents';
import { onLatest } from '@/store/pipelines';
import type { AppPipeline } from '@/store/root';
import { tryEach } from './tryEach';

const log = (title: string, details: string) => authActions.logEvent([{ title, details }]);

/** Joins the auth events of 100 ms into one action. */
const batchEvents: AppPipeline = () =>
  eventLogO.pipe(buffer(eventLogO.pipe(auditTime(100))), delay(11), map(authActions.logEvent));

const keepCredentials: AppPipeline = onLatest(
  authActions.credentials,
  async ({ payload, type }, _, { client, secureStorage }) => {
    const isSignIn = payload.type !== 'launched' && payload.type !== 'refreshed';
    await Promise.allSettled([storeCredentials(secureStorage, payload.credentials), isSignIn && startAfresh(client)]);
    logAuthEvent('info', { title: 'authActions.credentials or authActions.signup', details: payload.type });
    return log('Stored credential', type);
  },
);

const cleanUpAfterLogout: AppPipeline = onLatest(
  authActions.logout,
  async ({ payload: reason }, _, { client, datadog, iterable, secureStorage }) => {
    const email = client.readQuery({ query: USER_DATA_QUERY })?.currentUser?.email ?? ''; // before `reset` clears the cache
    await tryEach(
      () => removeCredentials(secureStorage),
      () => iterable.setUserId(undefined),
      () => setBadgeCountAsync(0),
    );

    const actions = [
      log('Cleared credentials', 'User signed out'),
      appLifecycleActions.reset(),
      analyticsActions.recordEvent({
        event_type: MirravelEvents.AccountLogout,
        unit_name: 'account_settings',
        unit_location: 'inline',
        site_section: 'profile',
        email,
      }),
    ];
    if (!reason.startsWith('access-token')) return actions;

    void datadog.warn('User forced to log out', { reason });
    return [...actions, analyticsActions.recordEvent({ event_type: MirravelEvents.ApplicationError, message: reason })];
  },
);

const restoreCredentials: AppPipeline = onLatest(
  appLifecycleActions.appLaunched,
  async (_, __, { asyncStorage, secureStorage }) => {
    const signedOut = authActions.replaceState({ type: 'auth_state_not_signed_in' });
    try {
      const text = await readPatiently(() => readCredentials(secureStorage, asyncStorage));
      if (!text) return [log('No credentials', 'nothing found in asyncstorage'), signedOut];
      const credentials: AuthCredentials = JSON.parse(text);
      return [
        log('expiresIn', String(credentials.expiresIn)),
        authActions.credentials({ credentials, type: 'launched' }),
      ];
    } catch (error) {
      // A parser's message quotes the text, which holds the tokens.
      const failure = error instanceof SyntaxError ? error.name : String(error);
      return [log('Error parsing stored credentials', failure), signedOut];
    }
  },
);

export const authEpics = [batchEvents, keepCredentials, cleanUpAfterLogout, restoreCredentials];
