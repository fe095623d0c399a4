import AsyncStorage from '@react-native-async-storage/async-storage';
import { USER_DATA_QUERY } from '@/data/user/userDocuments';
import { getDataDogClient, MockDataDog, RealDataDog } from '@/services/monitoring';
import type { AppScenario } from '@/services/types';
import { configOnce } from './dependencies';
import { startUp } from './startUp';

const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 5));
};

test.each([
  ['nothing', 'prod'],
  ['qa', 'qa'],
  ['staging', 'prod'],
])('the stored stack name is %s: the app runs on %s', async (name, stack) => {
  if (name !== 'nothing') await AsyncStorage.setItem('graphql_environment', name);
  const first = await configOnce('real');
  expect(first.cloudConfiguration.stack).toBe(stack);
  expect(await configOnce('real')).toBe(first);
  await configOnce('mock'); // clears the stored configuration
});

test('the app starts while monitoring never answers and storage is out of order, and nobody is signed in', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('The disk is full'));
  const init = jest.spyOn(RealDataDog, 'init').mockReturnValue(new Promise(() => {}));
  const { store } = await startUp('real');
  expect(getDataDogClient()).toBe(RealDataDog);
  expect(init).toHaveBeenCalled();
  await until(() => store.getState().auth.state.type === 'auth_state_not_signed_in');
});

test('the mock scenario is signed in and answers without a server', async () => {
  const { services, store } = await startUp('mock');
  expect(getDataDogClient()).toBe(MockDataDog);
  await until(() => store.getState().auth.state.type === 'auth_state_has_credentials');
  const { data } = await services.client.query({ query: USER_DATA_QUERY });
  expect(data?.currentUser?.is_onboarding_complete).toBe(true);
});

test('no other scenario starts', () => expect(startUp('fake' as AppScenario)).rejects.toThrow('NOT VALID SCENARIO'));
