import type { Store } from '@reduxjs/toolkit';
import { ACCESS_TOKEN_KEY } from '@/services/credentials';
import { SignedOutError, getErrorMessage } from '@/services/graphql/errors';
import type { AuthCredentials, DeviceStorage, IdentityClient } from '@/services/types';
import { authActions, type AuthStatus } from '@/store/auth/auth';
import { logAuthEvent } from '@/store/auth/authEvents';
import type { RootState } from '@/store/root';
import { accessTokenExpired, debugId, jwtDecode, EXPIRY_MARGIN_MS } from './token';

const pending = new Map<string, Promise<AuthCredentials>>();

/** Gets new credentials for a refresh token. Calls during a refresh share its result. */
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

/** Other errors mean that the provider can't be reached or is out of order, not that the credentials are invalid. */
const isRefusal = (error: unknown) =>
  error instanceof Error && 'status' in error && [400, 401, 403].includes(Number(error.status));

/** In browsers another tab may have refreshed the credentials. Use these, since a refresh token works only once. */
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
  if (!accessTokenExpired(newest, EXPIRY_MARGIN_MS)) return newest;
  const refreshToken = newest.refreshToken!;
  try {
    const answer = await auth.refreshToken({ refreshToken });
    return { ...answer, refreshToken: answer.refreshToken ?? refreshToken };
  } catch (error) {
    const other = await findNewest(newest, storage); // another tab was faster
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
  // Refused, or the user has changed meanwhile: the request must not be sent for somebody else.
  throw new SignedOutError();
}

async function logToken(title: string, token: string) {
  logAuthEvent('info', { title, details: await debugId(token), exp: jwtDecode(token)?.exp ?? -9999 });
}
