/*
 * Calls account and reminder hooks inside the story providers and checks that they send no
 * request, schedule no notification and leave the secure store alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { getAllScheduledNotificationsAsync } from '@/platform/notifications';
import * as secureStore from '@/platform/secureStore';
import { useForgot } from '@/screens/auth/forgot/ForgotHooks';
import { useSignUpFirst } from '@/screens/auth/signUp/SignUpFirstHooks';
import { useReminderModal } from '@/screens/exercises/reminder/ReminderHooks';
import { useAuthAction } from '@/store/auth/auth';
import { Stack } from '@test/app';
import { Testable } from './surroundings';

// Replaces the whole module, so that writes and deletions are counted instead of done.
jest.mock('@/platform/secureStore', () => ({
  setItemAsync: jest.fn(),
  deleteItemAsync: jest.fn(),
}));

test('stories change nothing outside: neither accounts nor what the device holds', async () => {
  const useStory = () => ({
    forgot: useForgot(),
    signUp: useSignUpFirst(),
    reminder: useReminderModal({ surveyKey: 'CALM_DOWN' }),
    logout: useAuthAction('logout'),
  });
  // The hooks run in one component and so share one store and one set of services. The empty
  // `onUnhandledAction` takes navigation to screens that this stack lacks.
  const { result } = renderHook(useStory, {
    wrapper: ({ children }) => (
      <NavigationContainer onUnhandledAction={() => {}}>
        <Testable graphql fullScreenSpinner store siteSection>
          <Stack.Navigator>
            <Stack.Screen name="Story">{() => children}</Stack.Screen>
          </Stack.Navigator>
        </Testable>
      </NavigationContainer>
    ),
  });
  // The spy starts after the first render, so it counts what the steps below send.
  const request = jest.spyOn(globalThis, 'fetch');
  act(() => result.current.logout('user-initiated'));
  // Has its own `act`, so that the hook has rendered again before `result.current.forgot.onPress`
  // is read, and that handler can see the email.
  act(() => result.current.forgot.setEmail('robin@example.org'));
  await act(async () => result.current.reminder.onComplete());
  await act(async () => result.current.signUp.onNext());
  await act(async () => result.current.forgot.onPress());
  expect(request).not.toHaveBeenCalled();
  expect(await getAllScheduledNotificationsAsync()).toEqual([]);
  expect(secureStore.setItemAsync).not.toHaveBeenCalled();
  expect(secureStore.deleteItemAsync).not.toHaveBeenCalled();
});
