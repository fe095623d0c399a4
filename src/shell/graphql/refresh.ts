import type { Store } from '@reduxjs/toolkit';
import { ACCESS_TOKEN_KEY } from '@/services/credentials';
import { SignedOutError, getErrorMessage } from '@/services/graphql/errors';
import type { AuthCredentials, DeviceStorage, IdentityClient } from '@/services/types';
import { authActions, type AuthStatus } from '@/store/auth/auth';
import { logAuthEvent } from '@/store/auth/authEvents';
import type { RootState } from '@/store/root';
import { accessTokenExpired, debugId, jwtDecode, MARGIN } from './token';

const pending = new Map<string, Promise<AuthCredentials>>();

/** Exchanges the refresh token for new credentials. Calls made during a refresh share its result. */
export function doRefreshOnceAtATime(
  store: Store<RootState>,
  auth: IdentityClient['auth'],
  refreshToken: string,
  storage: DeviceStorage,
): Promise<AuthCredentials> {
  let refresh = pending.get(refreshToken);
  if (!refresh) {
    refresh = doRefresh(store, auth, refreshToken, storage).finally(() => pending.delete(refreshToken));
    pending.set(refreshToken, refresh);
  }
  return refresh;
}

export const credentialsOf = (status: AuthStatus) => ('credentials' in status ? status.credentials : undefined);

/** Any other failure says nothing about the credentials: the provider is out of reach, busy or broken. */
const isRefusal = (error: unknown) =>
  error instanceof Error && 'status' in error && [400, 401, 403].includes(Number(error.status));

/** The member's newest credentials: in a browser another tab may have renewed them, and a refresh token works once. */
async function findNewest(held: AuthCredentials, storage: DeviceStorage) {
  try {
    const stored: AuthCredentials = JSON.parse((await storage.getItem(ACCESS_TOKEN_KEY))!);
    const [own, other] = [jwtDecode(held.accessToken), jwtDecode(stored.accessToken)];
    return own?.sub === other?.sub && (own?.exp ?? 0) < (other?.exp ?? 0) ? stored : held;
  } catch {
    return held;
  }
}

async function renew(auth: IdentityClient['auth'], held: AuthCredentials, storage: DeviceStorage) {
  const newest = await findNewest(held, storage);
  if (!accessTokenExpired(newest.accessToken, MARGIN)) return newest;
  const refreshToken = newest.refreshToken!;
  try {
    const answer = await auth.refreshToken({ refreshToken });
    return { ...answer, refreshToken: answer.refreshToken ?? refreshToken };
  } catch (error) {
    const other = await findNewest(newest, storage); // of a tab that was quicker
    if (other === newest) throw error;
    return other;
  }
}

async function doRefresh(
  store: Store<RootState>,
  auth: IdentityClient['auth'],
  refreshToken: string,
  storage: DeviceStorage,
) {
  const held = credentialsOf(store.getState().auth.state)!;
  const isCurrent = () => credentialsOf(store.getState().auth.state)?.refreshToken === refreshToken;
  void logToken('REFRESH started: ', refreshToken);
  try {
    const credentials = await renew(auth, held, storage);
    if (isCurrent()) {
      store.dispatch(authActions.credentials({ credentials, type: 'refreshed' }));
      void logToken('REFRESH! new access token', credentials.accessToken);
      return credentials;
    }
  } catch (error) {
    logAuthEvent('error', { title: 'REFRESH threw an error', details: getErrorMessage(error) });
    if (isCurrent()) {
      if (!isRefusal(error)) throw error;
      store.dispatch(authActions.logout('access-token-expired-refresh-failed-failed-to-refresh'));
    }
  }
  // Refused, or the user has signed out or in again meanwhile: the request must not go out in another's name.
  throw new SignedOutError();
}

async function logToken(title: string, token: string) {
  logAuthEvent('info', { title, details: await debugId(token), exp: jwtDecode(token)?.exp ?? -9999 });
}
