import { ApolloClient, ApolloLink, InMemoryCache, gql } from '@apollo/client';
import { legacy_createStore } from '@reduxjs/toolkit';
import { of } from 'rxjs';
import { SignedOutError } from '@/services/graphql/errors';
import { MockDataDog, setDataDogClient } from '@/services/monitoring';
import type { AuthCredentials, DeviceStorage, IdentityClient } from '@/services/types';
import { authActions } from '@/store/auth/auth';
import { rootReducers } from '@/store/root';
import { errorLink } from './errorLink';
import { refreshTokenLink } from './refreshLink';
import { sessionLink } from './sessionLink';

const QUERY = gql('{ a }');

/** A token with a life of 900 s, which ends in `seconds`. */
function token(name: string, seconds: number) {
  const exp = Date.now() / 1000 + seconds;
  return `${name}.${btoa(JSON.stringify({ iat: exp - 900, exp }))}.`;
}

const credentials = (name: string, seconds: number): AuthCredentials => ({
  accessToken: token(name, seconds),
  idToken: '',
  refreshToken: `${name} refresh`,
  expiresIn: seconds,
  tokenType: 'Bearer',
  scope: '',
});
const refusal = (status: number) => Object.assign(new Error('Refused'), { status });

/** The device storage, which another browser tab may have changed. */
let stored: () => string | null;
beforeEach(() => {
  stored = () => null;
});

/** Starts a signed-in client. `refresh` is the identity provider's answer, `answer` the server's. */
function start(held: AuthCredentials | undefined, refresh = jest.fn(), answer: ApolloLink.Result = { data: { a: 1 } }) {
  const store = legacy_createStore(rootReducers.mock);
  const storage = { getItem: async () => stored() } as Partial<DeviceStorage> as DeviceStorage;
  if (held) store.dispatch(authActions.credentials({ credentials: held, type: 'launched' }));
  const auth0 = { auth: { refreshToken: refresh } } as unknown as IdentityClient;
  const sent: string[] = [];
  const server = new ApolloLink((operation) => {
    sent.push(operation.getContext().headers.Authorization.split(/[ .]/)[1]);
    return of(answer);
  });
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([
      errorLink(store),
      sessionLink(store),
      refreshTokenLink(store, 'https://site', storage, auth0),
      server,
    ]),
    queryDeduplication: false,
    devtools: { enabled: false },
  });
  const ask = () =>
    client.query({ query: QUERY, fetchPolicy: 'network-only' }).then(
      () => 'answered',
      (error) => error,
    );
  const status = () => store.getState().auth.state;
  return { ask, client, sent, status, store, refresh };
}

test.each([
  [59, 'new'],
  [61, 'old'],
])('a token with %i seconds left: the request carries the %s one', async (seconds, expected) => {
  const { ask, sent } = start(credentials('old', seconds), jest.fn().mockResolvedValue(credentials('new', 900)));
  expect(await ask()).toBe('answered');
  expect(sent).toEqual([expected]);
});

test('a device whose clock is an hour slow renews the token in time', async () => {
  const held = { ...credentials('old', 3600 + 10), receivedAt: Date.now() - 890_000 };
  const { ask, sent } = start(held, jest.fn().mockResolvedValue(credentials('new', 900)));
  await ask();
  expect(sent).toEqual(['new']);
});

test('requests made together share one refresh, whose refresh token is kept', async () => {
  const { ask, sent, status, refresh } = start(
    credentials('old', 5),
    jest.fn(async () => credentials('new', 900)),
  );
  await Promise.all([ask(), ask()]);
  expect(sent).toEqual(['new', 'new']);
  expect(refresh.mock.calls).toEqual([[{ refreshToken: 'old refresh' }]]);
  expect(status()).toMatchObject({ authType: 'refreshed', credentials: { refreshToken: 'new refresh' } });
});

test.each([
  ['has renewed them', 0, () => JSON.stringify(credentials('other', 900))],
  [
    'is quicker',
    1,
    () => {
      const text = JSON.stringify(credentials('other', 900));
      stored = () => text;
      return null;
    },
  ],
])('credentials that another tab %s are taken over', async (_, refreshes, read) => {
  stored = read;
  const { ask, sent, refresh } = start(credentials('old', 5), jest.fn().mockRejectedValue(refusal(403)));
  expect(await ask()).toBe('answered');
  expect(sent).toEqual(['other']);
  expect(refresh).toHaveBeenCalledTimes(refreshes);
});

test('what a member wrote neither signs anybody out nor reaches the logs', async () => {
  const warn = jest.fn(async () => {});
  setDataDogClient({ ...MockDataDog, warn });
  const link = 'https://site/posts/Unauthorized';
  const { client, status } = start(credentials('old', 900), undefined, {
    data: null,
    errors: [{ message: `Unauthorized is no post: "${link}\\nsee"` }, { message: 'No post "Unauthorized"' }],
  });
  const variables = { input: { id: 'Unauthorized', body: `${link}\nsee` } };
  await client.query({ query: QUERY, variables }).catch(() => {});
  expect(status().type).toBe('auth_state_has_credentials');
  expect(warn).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(warn.mock.calls)).not.toMatch(/Unauthorized|site/);
  setDataDogClient(MockDataDog);
});

test('a provider that hands out no refresh token leaves the old one in use', async () => {
  const { refreshToken: _, ...answer } = credentials('new', 900);
  const { ask, status } = start(credentials('old', 5), jest.fn().mockResolvedValue(answer));
  await ask();
  expect(status()).toMatchObject({ credentials: { refreshToken: 'old refresh' } });
});

test.each([
  ['out of reach', 'auth_state_has_credentials', new TypeError('Network request failed')],
  ['busy', 'auth_state_has_credentials', refusal(429)],
  ['broken', 'auth_state_has_credentials', refusal(503)],
  ['refusing (400)', 'auth_state_not_signed_in', refusal(400)],
  ['refusing (401)', 'auth_state_not_signed_in', refusal(401)],
  ['refusing (403)', 'auth_state_not_signed_in', refusal(403)],
])('the identity provider is %s: every request fails, the status is then %s', async (_, expected, failure) => {
  const { ask, sent, status } = start(credentials('old', 5), jest.fn().mockRejectedValue(failure));
  const errors = await Promise.all([ask(), ask()]);
  expect(errors.every((error) => error instanceof Error)).toBe(true);
  expect(sent).toEqual([]);
  expect(status().type).toBe(expected);
});

test.each([
  ['sign-out', authActions.logout('user-initiated')],
  ['sign-in', authActions.credentials({ credentials: credentials('other', 900), type: 'email' })],
])('a refresh that ends after another %s changes nothing, accepted or refused', async (_, action) => {
  for (const end of [() => credentials('new', 900), () => Promise.reject(refusal(403))]) {
    const { ask, sent, status, store } = start(
      credentials('old', 5),
      jest.fn(async () => {
        store.dispatch(action);
        return end();
      }),
    );
    expect(await ask()).toBeInstanceOf(SignedOutError);
    expect(sent).toEqual([]);
    const expected = legacy_createStore(rootReducers.mock);
    expected.dispatch(action);
    expect(status()).toEqual(expected.getState().auth.state);
  }
});

test('nothing is sent for a user who is signed out, or whose expired token cannot be refreshed', async () => {
  const signedOut = start(undefined);
  expect(await signedOut.ask()).toBeInstanceOf(SignedOutError);
  const stuck = start({ ...credentials('old', 5), refreshToken: undefined });
  expect(await stuck.ask()).toBeInstanceOf(SignedOutError);
  expect(stuck.status().type).toBe('auth_state_not_signed_in');
  expect([...signedOut.sent, ...stuck.sent]).toEqual([]);
});

test.each([
  ['Unauthorized', 'auth_state_not_signed_in'],
  ['Insufficient permissions', 'auth_state_not_signed_in'],
  ['invalid_grant', 'auth_state_not_signed_in'],
  ['JWT token must be sent via Authorization header', 'auth_state_not_signed_in'],
  ['Post not found', 'auth_state_has_credentials'],
])('the server answers "%s": the status is then %s', async (message, expected) => {
  const { ask, status } = start(credentials('old', 900), undefined, { data: null, errors: [{ message }] });
  expect((await ask()).message).toContain(message);
  expect(status().type).toBe(expected);
});
