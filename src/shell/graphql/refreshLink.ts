import { ApolloLink } from '@apollo/client';
import type { Store } from '@reduxjs/toolkit';
import { from, switchMap, throwError } from 'rxjs';
import { SignedOutError } from '@/services/graphql/errors';
import { auth0 } from '@/services/identity';
import type { AuthCredentials } from '@/services/types';
import { authActions } from '@/store/auth/auth';
import type { RootState } from '@/store/root';
import { credentialsOf, doRefreshOnceAtATime } from './refresh';
import { accessTokenExpired } from './token';

const MARGIN = 60_000; // ms: a token about to expire might not outlive the request

export function addAuthHeaders(operation: ApolloLink.Operation, origin: string, { accessToken }: AuthCredentials) {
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

/** Sends requests in the user's name, with a token that is still good; none while nobody is signed in. */
export const refreshTokenLink = (store: Store<RootState>, origin: string) =>
  new ApolloLink((operation, forward) => {
    const credentials = credentialsOf(store.getState().auth.state);
    if (credentials && !accessTokenExpired(credentials.accessToken, MARGIN))
      return forward(addAuthHeaders(operation, origin, credentials));

    const refreshToken = credentials?.refreshToken;
    if (!refreshToken) {
      if (credentials) store.dispatch(authActions.logout('access-token-expired-no-refresh'));
      return throwError(() => new SignedOutError());
    }
    const refresh = async () => doRefreshOnceAtATime(store, (await auth0()).auth, refreshToken);
    return from(refresh()).pipe(switchMap((fresh) => forward(addAuthHeaders(operation, origin, fresh))));
  });
