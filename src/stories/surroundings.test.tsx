import { act, renderHook } from '@testing-library/react-native';
import * as secureStore from '@/platform/secureStore';
import { useFinishSignup } from '@/screens/auth/finishSignup';
import { useAuthAction } from '@/store/auth/auth';
import { Testable } from './surroundings';

jest.mock('@/platform/secureStore', () => ({
  setItemAsync: jest.fn(),
  deleteItemAsync: jest.fn(),
}));

test('signing up and out in a story leaves the device’s credentials alone', async () => {
  const useStory = () => ({ finishSignup: useFinishSignup(), logout: useAuthAction('logout') });
  const { result } = renderHook(useStory, {
    wrapper: ({ children }) => (
      <Testable graphql store>
        {children}
      </Testable>
    ),
  });
  const credentials = { accessToken: 'a', idToken: 'i', expiresIn: 60, tokenType: 'Bearer', scope: '' };
  await act(() => result.current.finishSignup(credentials, 'email'));
  act(() => result.current.logout('user-initiated'));
  expect(secureStore.setItemAsync).not.toHaveBeenCalled();
  expect(secureStore.deleteItemAsync).not.toHaveBeenCalled();
});
