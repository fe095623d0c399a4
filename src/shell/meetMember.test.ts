import AsyncStorage from '@react-native-async-storage/async-storage';
import { USER_DATA_QUERY } from '@/data/user/userDocuments';
import { firstFeedOf } from '@/screens/home/firstFeed';
import { secureStorage, storeCredentials } from '@/services/credentials';
import type { AuthCredentials } from '@/services/types';
import { isMemberMet, takeFreshMember } from './meetMember';
import { startUp } from './startUp';

jest.mock('@/platform/secureStore', () => {
  const held = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => held.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void held.set(key, value),
    deleteItemAsync: async (key: string) => void held.delete(key),
  };
});

jest.useFakeTimers({ advanceTimers: true }); // what the app does later ends with the test

const post = async (path: string, body: unknown) => {
  const answer = await fetch(`http://localhost${path}`, { method: 'POST', body: JSON.stringify(body) });
  return answer.json();
};
const control = (call: string, body: unknown = {}) => post(`/control/localhost/${call}`, body);
const asked = async (): Promise<string[]> =>
  (await control('requests')).map(({ operation, path }: { operation?: string; path: string }) => operation ?? path);

async function keepCredentials(change: Partial<AuthCredentials> = {}) {
  const token = await post('/oauth/token', { username: 'maya@example.org', password: 'Joriva-2026!' });
  const { access_token: accessToken, id_token: idToken, refresh_token: refreshToken } = token;
  const credentials = { accessToken, idToken, refreshToken, ...change };
  await storeCredentials(secureStorage, credentials as AuthCredentials);
}

beforeEach(async () => {
  await AsyncStorage.clear();
  await AsyncStorage.setItem('sessions_key', '1'); // of an earlier run, in which the member has signed in
  await control('reset');
});

test('a member is signed in, with what their home needs, before the app is drawn', async () => {
  await keepCredentials();
  const { services, store } = await startUp('real');
  expect(isMemberMet(services.client)).toBe(true);
  const { auth, appLifecycle } = store.getState();
  expect(auth.state.type).toBe('auth_state_signed_in');
  expect(appLifecycle.isStatsigInited).toBe('user_id_and_email');
  expect(firstFeedOf(services.client, 'auth0|maya')?.data).toBeTruthy();
  expect([takeFreshMember(services.client), takeFreshMember(services.client)]).toEqual([true, false]);
  const requests = await asked();
  expect(requests.filter((name) => /CurrentUser|simplified-feed/.test(name))).toHaveLength(2);
});

test('whoever has not finished onboarding waits for the splash screen', async () => {
  await keepCredentials();
  await control('members/maya', { is_onboarding_complete: false });
  const { services } = await startUp('real');
  expect(isMemberMet(services.client)).toBe(false);
});

test('an expired token is renewed before anything is sent with it', async () => {
  await keepCredentials({ accessToken: 'a.e30.z' });
  const { services } = await startUp('real');
  expect(isMemberMet(services.client)).toBe(true);
  const requests: { member?: string; operation?: string }[] = await control('requests');
  expect(requests.filter(({ operation }) => operation === 'CurrentUser')).toMatchObject([{ member: 'maya' }]);
});

test('a member who is signed out meanwhile leaves nothing behind', async () => {
  await keepCredentials();
  await control('rules', { operation: 'CurrentUser', error: 'Unauthorized' });
  const { services, store } = await startUp('real');
  expect(store.getState().auth.state.type).toBe('auth_state_not_signed_in');
  expect(isMemberMet(services.client)).toBe(false);
  expect(services.client.readQuery({ query: USER_DATA_QUERY })).toBeNull();
});
