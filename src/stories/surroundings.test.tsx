import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import * as secureStore from '@/platform/secureStore';
import { useFinishSignup } from '@/screens/auth/finishSignup';
import { useAuthAction } from '@/store/auth/auth';
import { Stack } from '@test/app';
import { Testable } from './surroundings';

jest.mock('@/platform/secureStore', () => ({
  setItemAsync: jest.fn(),
  deleteItemAsync: jest.fn(),
}));

test('signing up and out in a story leaves the device’s credentials alone', async () => {
  const useStory = () => ({ finishSignup: useFinishSignup(), logout: useAuthAction('logout') });
  const { result } = renderHook(useStory, {
    wrapper: ({ children }) => (
      <NavigationContainer>
        <Testable graphql fullScreenSpinner store>
          <Stack.Navigator>
            <Stack.Screen name="Story">{() => children}</Stack.Screen>
          </Stack.Navigator>
        </Testable>
      </NavigationContainer>
    ),
  });
  const credentials = { accessToken: 'a', idToken: 'i', expiresIn: 60, tokenType: 'Bearer', scope: '' };
  await act(() => result.current.finishSignup(credentials, 'email'));
  act(() => result.current.logout('user-initiated'));
  expect(secureStore.setItemAsync).not.toHaveBeenCalled();
  expect(secureStore.deleteItemAsync).not.toHaveBeenCalled();
});
