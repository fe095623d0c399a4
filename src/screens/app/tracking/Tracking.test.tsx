import { act, fireEvent, screen } from '@testing-library/react-native';
import { appLifecycleActions, type TrackingStatus } from '@/store/appLifecycle/appLifecycle';
import { renderInApp } from '@test/app';
import { TrackingScreen } from './TrackingScreen';

function start(status: TrackingStatus) {
  const app = renderInApp(
    () => {},
    () => ({}),
    { TrackingScreen },
  );
  const set = (next: TrackingStatus) => act(() => void app.store.dispatch(appLifecycleActions.setTrackingStatus(next)));
  set(status);
  act(() => app.navigation.navigate('TrackingScreen'));
  return { set, isOpen: () => app.navigation.getCurrentRoute()?.name === 'TrackingScreen' };
}

test('who declines learns where to change it, and closes the page', () => {
  const { set, isOpen } = start('not-determined');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(isOpen()).toBe(true); // the system's prompt is open
  set('denied');
  screen.getByText('We will not track your activity');
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(isOpen()).toBe(false);
});

test.each<[TrackingStatus, boolean]>([
  ['denied', true],
  ['authorized', false],
  ['unavailable', false],
])('opened when the answer is "%s" already: stays %s', (status, stays) => expect(start(status).isOpen()).toBe(stays));
