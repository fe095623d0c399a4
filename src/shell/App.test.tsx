import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { KivoAnalytics } from '@/analytics/service';
import type { AppScenario } from '@/services/types';
import { SESSIONS_KEY } from '@/store/appLifecycle/appLifecycle';
import { FullScreenAppWrapper } from './App';

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@/platform/notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'granted' }),
  getLastNotificationResponse: () => null,
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  setBadgeCountAsync: async () => true,
  setNotificationHandler: () => {},
}));
jest.mock('@/platform/secureStore', () => {
  const held = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => held.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void held.set(key, value),
    deleteItemAsync: async (key: string) => void held.delete(key),
  };
});

jest.useFakeTimers();

/** Steers the local server. */
const control = (call: string, body: unknown) =>
  fetch(`http://localhost/control/localhost/${call}`, { method: 'POST', body: JSON.stringify(body) });

async function signIn() {
  fireEvent.press(await screen.findByText('Login'));
  fireEvent.changeText(await screen.findByLabelText('email'), 'maya@example.org');
  fireEvent.changeText(screen.getByLabelText('password'), 'Joriva-2026!');
  fireEvent.press(screen.getByRole('button', { name: 'Sign in' }));
}

test('a member signs in, is still there after a restart, and signs out', async () => {
  const { unmount } = render(<FullScreenAppWrapper />);
  await signIn();
  await screen.findByText('Welcome back, Maya');
  unmount();

  const screenView = jest.spyOn(KivoAnalytics.prototype, 'navigationStateChanged');
  render(<FullScreenAppWrapper />);
  await screen.findByText('Welcome back, Maya');
  expect(screenView.mock.calls).toEqual([['HomeScreen']]);
  await waitFor(async () => expect(await AsyncStorage.getItem(SESSIONS_KEY)).toBe('2'));
  fireEvent.press(screen.getByRole('tab', { name: 'Profile' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Settings' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Log out' }));
  await screen.findByText('Login');
  await waitFor(async () => expect(await AsyncStorage.getItem(SESSIONS_KEY)).toBeNull());
});

test('when the user cannot be loaded, an alert says so, and offers to sign out or to try again', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await control('rules', { operation: 'CurrentUser', error: 'Out of order' });
  const { unmount } = render(<FullScreenAppWrapper />);
  await signIn();
  await waitFor(() => expect(alert).toHaveBeenCalled(), { timeout: 6000 });
  unmount();

  alert.mockClear();
  render(<FullScreenAppWrapper />);
  await waitFor(() => expect(alert).toHaveBeenCalled(), { timeout: 6000 });
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['Error', 'Timeout getting user info']);
  const answer = (text: string) => alert.mock.lastCall?.[2]?.find((button) => button.text === text)?.onPress?.();
  act(() => answer('Log out'));

  alert.mockClear();
  await signIn();
  await waitFor(() => expect(alert).toHaveBeenCalled(), { timeout: 6000 });
  await act(async () => {
    await control('rules', []);
    answer('Try again');
  });
  await screen.findByText('Welcome back, Maya');
});

test('an app that cannot start says what to do', async () => {
  render(<FullScreenAppWrapper appScenario={'unknown' as AppScenario} />);
  await screen.findByText(/^Oops! Something’s wrong/);
  await waitForElementToBeRemoved(() => screen.queryByRole('progressbar'));
});
