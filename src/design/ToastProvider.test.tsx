/*
 * Tests the toast queue together with the spinner, whose failures end up as toasts. The providers
 * are nested as the code needs them: the spinner outside, then the store, then the toasts. `open`
 * hands out the functions of both, and `pass` moves the fake clock, so each test can state exactly
 * when a message must be there or gone.
 */
import { legacy_createStore } from '@reduxjs/toolkit';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { authActions } from '@/store/auth/auth';
import { rootReducers } from '@/store/root';
import { FullScreenSpinner } from './spinner/FullScreenSpinner';
import { useSpinner } from './spinner/useSpinner';
import { ToastProvider, useToast } from './ToastProvider';

jest.useFakeTimers();

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
/**
 * One store serves all tests here, so the sign-in and sign-out further down remain in it for the
 * test that follows.
 */
const store = legacy_createStore(rootReducers.mock);
const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialMetrics}>
    <FullScreenSpinner snapshotTesting>
      <Provider store={store}>
        <ToastProvider>{children}</ToastProvider>
      </Provider>
    </FullScreenSpinner>
  </SafeAreaProvider>
);
/**
 * Reads the functions once, after the first render. A test that needs those of a later render has
 * to keep `result` itself.
 */
const open = () => renderHook(() => ({ show: useToast(), ...useSpinner() }), { wrapper }).result.current;

/**
 * The async variant lets promises settle between timers, and `act` applies the state updates they
 * cause.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const fail = async () => {
  throw new Error('Offline');
};
const failed = /having trouble completing/;

test('a failure waits until the toast before it is gone', async () => {
  const { show, spinUntilDone } = open();
  await act(async () => show('Saved'));
  // Without a second argument `spinUntilDone` doesn't reject: it resolves to an object that holds
  // the error.
  await act(async () => expect(await spinUntilDone(fail)).toEqual({ type: 'error', error: new Error('Offline') }));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  await pass(8000);
  expect(screen.queryByText('Saved')).toBeNull();
  expect(screen.getByText(failed)).toBeOnTheScreen();
});

test('a second toast waits for the first, and is not shortened when that is pressed away', async () => {
  const { show } = open();
  await act(async () => show('One'));
  await act(async () => show('Two'));
  await pass(3000);
  expect(screen.queryByText('Two')).toBeNull();
  fireEvent.press(screen.getByText('One'));
  // 'One' was pressed away at 3000 ms, so this checks at 7900 ms. 'Two' must still be there, which
  // it would not be if it had only the time left to 'One'.
  await pass(4900);
  expect(screen.getByText('Two')).toBeOnTheScreen();
  await pass(6000);
  expect(screen.queryByText('Two')).toBeNull();
});

// The last column is what must show in each round; `undefined` stands for no toast at all.
test.each([
  ['the last tells how things stand', ['Saved', 'Removed', 'Saved'], ['Saved', 'Removed', 'Saved']],
  ['a message is not repeated', ['Failed', 'Failed'], ['Failed', undefined]],
])('of several toasts, %s', async (_, messages, shown) => {
  const { show } = open();
  for (const message of messages) await act(async () => show(message));
  // Each round looks after one second, presses away what it finds and allows two more seconds for
  // the next toast to take its place.
  for (const message of shown) {
    await pass(1000);
    const toast = screen.queryByText(/Saved|Removed|Failed/);
    expect(toast?.props.children).toBe(message);
    if (toast) fireEvent.press(toast);
    await pass(2000);
  }
});

// With nothing before it the failure shows at once, and 1000 ms are enough for it to leave. Behind
// 'Saved' it still waits, so 9000 ms let 'Saved' run out and prove that the failure doesn't
// follow.
test.each([
  ['', [], 1000],
  [', nor later if it still waits', ['Saved'], 9000],
])('a failure is no longer told once the work starts again%s', async (_, before, later) => {
  const { show, spinUntilDone } = open();
  for (const message of before) await act(async () => show(message));
  await act(async () => {
    await spinUntilDone(fail);
  });
  await pass(1000);
  // With no earlier message, `!0` is true and the failure must show. With one, `!1` is false and
  // it must still be waiting.
  expect(!!screen.queryByText(failed)).toBe(!before.length);
  // This work never settles, so only its start can have ended the message. `void` keeps `act` from
  // waiting for it.
  await act(async () => void spinUntilDone(() => new Promise(() => {})));
  await pass(later);
  expect(screen.queryByText(failed)).toBeNull();
});

test('what fails again while its toast leaves is told again', async () => {
  const { show } = open();
  await act(async () => show('Failed'));
  await pass(1000);
  fireEvent.press(screen.getByText('Failed'));
  // No time has passed since the press, so the old toast is still leaving. The same words must
  // count as new here, unlike a repeat of a toast that still shows.
  await act(async () => show('Failed'));
  await pass(4000);
  expect(screen.getByText('Failed')).toBeOnTheScreen();
});

test('the cover stays until the last work is done, but not for ever; only the end of the work tells how it ended', async () => {
  const { spinUntilDone } = open();
  // Each promise stores its own resolve or reject here when its work starts, so the test decides
  // when each one ends.
  let finish = () => {};
  let breakOff = () => {};
  await act(async () => {
    void spinUntilDone(() => new Promise<void>((done) => (finish = done)));
    void spinUntilDone(() => new Promise((_, reject) => (breakOff = () => reject(new Error('Offline')))));
  });
  await act(async () => finish());
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // The second work is still running after 20 seconds. The cover has given up by then, but that
  // alone must not be told as a failure.
  await pass(20_000);
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(screen.queryByText(failed)).toBeNull();
  await act(async () => breakOff());
  expect(screen.getByText(failed)).toBeOnTheScreen();
});

test('what fails with the sign-out is told to nobody, later failures are', async () => {
  // Keeps `result` rather than calling `open`, because the functions are needed again after the
  // sign-out.
  const { result } = renderHook(() => ({ show: useToast(), ...useSpinner() }), { wrapper });
  act(() => void store.dispatch(authActions.setSignedInUserId('maya')));
  const { show, spinUntilDone } = result.current;
  // The sign-out comes first and the rest follows in the same `act`, through functions taken while
  // the member was still signed in.
  await act(async () => {
    store.dispatch(authActions.logout('user-initiated'));
    show('Not saved');
    await spinUntilDone(fail);
  });
  await pass(1000);
  expect(screen.queryByText(/Not saved|having trouble/)).toBeNull();
  await act(async () => {
    // Read anew from `result.current`, so this failure comes through the functions of the latest
    // render.
    await result.current.spinUntilDone(fail);
  });
  await pass(1000);
  expect(screen.getByText(failed)).toBeOnTheScreen();
});

test('the caller can take a failure over', async () => {
  const { spinUntilDone } = open();
  // With `true` the promise rejects with the error itself, and no toast may follow.
  await act(() => expect(spinUntilDone(fail, true)).rejects.toThrow('Offline'));
  await pass(1000);
  expect(screen.queryByText(failed)).toBeNull();
});
