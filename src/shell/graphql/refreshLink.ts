import { ApolloLink } from '@apollo/client';
import type { Store } from '@reduxjs/toolkit';
import { from, switchMap, throwError } from 'rxjs';
import { SignedOutError } from '@/services/graphql/errors';
import type { AuthCredentials, DeviceStorage, IdentityClient } from '@/services/types';
import { authActions } from '@/store/auth/auth';
import { logAuthEvent } from '@/store/auth/authEvents';
import type { RootState } from '@/store/root';
import { credentialsOf, doRefreshOnceAtATime } from './refresh';
import { accessTokenExpired, debugId, EXPIRY_MARGIN_MS } from './token';

function addAuthHeaders(operation: ApolloLink.Operation, origin: string, { accessToken }: AuthCredentials) {
  operation.setContext(({ headers }) => ({
    headers: {
      Authorization: `Bearer ${accessToken}`,
      Origin: origin,
      'Accept-Encoding': 'gzip, deflate, br',
      ...headers,
    },
  }));
  return operation;
}

/** Adds the user's access token to each request, refreshing it if needed. */
export const refreshTokenLink = (
  store: Store<RootState>,
  origin: string,
  storage: DeviceStorage,
  { auth }: Pick<IdentityClient, 'auth'>,
) =>
  new ApolloLink((operation, forward) => {
    const credentials = credentialsOf(store.getState().auth.state)!; // `sessionLink` sends nothing without them
    if (!accessTokenExpired(credentials, EXPIRY_MARGIN_MS))
      return forward(addAuthHeaders(operation, origin, credentials));

    const { refreshToken } = credentials;
    if (!refreshToken) {
      store.dispatch(authActions.logout('access-token-expired-no-refresh'));
      return throwError(() => new SignedOutError());
    }
    const refresh = async () => {
      try {
        return await doRefreshOnceAtATime(store, auth, refreshToken, storage);
      } catch (error) {
        logAuthEvent('error', { title: 'Failed to refresh token', details: await debugId(credentials.accessToken) });
        throw error;
      }
    };
    return from(refresh()).pipe(switchMap((fresh) => forward(addAuthHeaders(operation, origin, fresh))));
  });
