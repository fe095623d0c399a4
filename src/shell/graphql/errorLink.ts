import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ErrorLink } from '@apollo/client/link/error';
import type { Store } from '@reduxjs/toolkit';
import type { GraphQLFormattedError } from 'graphql';
import { SignedOutError } from '@/services/graphql/errors';
import { authActions, type LogoutReason } from '@/store/auth/auth';
import { logAuthEvent } from '@/store/auth/authEvents';
import type { RootState } from '@/store/root';

const reasons: Record<string, LogoutReason> = {
  'Insufficient permissions': 'access-token-expired-refresh-failed-insufficient-permissions',
  invalid_grant: 'access-token-expired-refresh-failed-invalid-grant',
  Unauthorized: 'access-token-expired-refresh-failed-unauthorized',
};

/** Reports errors to the developers, and signs out when the server no longer accepts the user. */
export const errorLink = (store: Store<RootState>) =>
  new ErrorLink(({ error }) => {
    if (CombinedGraphQLErrors.is(error)) error.errors.forEach((each) => handle(store, each));
    else if (!(error instanceof SignedOutError))
      logAuthEvent('info', { title: '[Network error]', details: error.message });
  });

function handle(store: Store<RootState>, { message, locations = [], path = [] }: GraphQLFormattedError) {
  const { type } = store.getState().auth.state;
  const places = locations.map(({ line, column }) => `${line}:${column}`).join();
  logAuthEvent('warn', { title: `[GraphQL error]:  ${message}`, details: `Location: ${places}, Path: ${path.join()}` });

  if (message.includes('JWT token must be sent via Authorization header')) {
    if (type === 'auth_state_unknown' || type === 'auth_state_has_credentials') {
      logAuthEvent('warn', { title: 'auth_state_unknown: Go To Splash Screen' });
      store.dispatch(authActions.logout('access-token-expired-refresh-failed-failed-to-refresh'));
    } else logAuthEvent('warn', { title: 'Ignoring JWT token must..', details: type });
  }
  for (const [text, reason] of Object.entries(reasons)) {
    if (!message.includes(text)) continue;
    logAuthEvent('info', { title: `GraphQL Error: ${text}` });
    store.dispatch(authActions.logout(reason));
  }
}
