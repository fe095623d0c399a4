import { ApolloLink } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ErrorLink } from '@apollo/client/link/error';
import type { Store } from '@reduxjs/toolkit';
import type { GraphQLFormattedError } from 'graphql';
import { map } from 'rxjs';
import { SignedOutError } from '@/services/graphql/errors';
import { authActions, type LogoutReason } from '@/store/auth/auth';
import { logAuthEvent } from '@/store/auth/authEvents';
import type { RootState } from '@/store/root';

const reasons: Record<string, LogoutReason> = {
  'Insufficient permissions': 'access-token-expired-refresh-failed-insufficient-permissions',
  invalid_grant: 'access-token-expired-refresh-failed-invalid-grant',
  Unauthorized: 'access-token-expired-refresh-failed-unauthorized',
};

/** Only looks at the start of the message: the rest may quote a member's text with the same words. */
const isRefusal = (message: string, refusal: string) => message.replace(/^\w*Error: /, '').startsWith(refusal);

/** Removes the sent texts from error messages, since servers quote them: members' texts must not get into logs. */
const withoutInput = new ApolloLink((operation, forward) => {
  const hide = (error: GraphQLFormattedError) => {
    let { message } = error;
    for (const text of textsIn(operation.variables))
      for (const quoted of [text, JSON.stringify(text).slice(1, -1)]) message = message.replaceAll(quoted, '…');
    return { ...error, message };
  };
  return forward(operation).pipe(
    map((result) => ('errors' in result && result.errors ? { ...result, errors: result.errors.map(hide) } : result)),
  );
});

/** Longest first, since a text may contain another one. Very short texts are skipped: they would match everywhere. */
function textsIn(variables: object) {
  const texts: string[] = [];
  JSON.stringify(variables, (_, value) => {
    if (typeof value === 'string' && value.length > 2) texts.push(value);
    return value;
  });
  return texts.sort((one, other) => other.length - one.length);
}

/** Logs errors, and signs out if the server no longer accepts the user. */
export const errorLink = (store: Store<RootState>) =>
  new ErrorLink(({ error }) => {
    if (CombinedGraphQLErrors.is(error)) error.errors.forEach((each) => handle(store, each));
    else if (!(error instanceof SignedOutError))
      logAuthEvent('info', { title: '[Network error]', details: error.message });
  }).concat(withoutInput);

function handle(store: Store<RootState>, { message, locations = [], path = [] }: GraphQLFormattedError) {
  const { type } = store.getState().auth.state;
  const places = locations.map(({ line, column }) => `${line}:${column}`).join();
  logAuthEvent('warn', { title: `[GraphQL error]:  ${message}`, details: `Location: ${places}, Path: ${path.join()}` });

  if (isRefusal(message, 'JWT token must be sent via Authorization header')) {
    if (type === 'auth_state_unknown' || type === 'auth_state_has_credentials') {
      logAuthEvent('warn', { title: 'auth_state_unknown: Go To Splash Screen' });
      store.dispatch(authActions.logout('access-token-expired-refresh-failed-failed-to-refresh'));
    } else logAuthEvent('warn', { title: 'Ignoring JWT token must..', details: type });
  }
  for (const [text, reason] of Object.entries(reasons)) {
    if (!isRefusal(message, text)) continue;
    logAuthEvent('info', { title: `GraphQL Error: ${text}` });
    store.dispatch(authActions.logout(reason));
  }
}
