import { Alert, AppState } from 'react-native';
import { showAlert } from './alert';
import { setFront } from './overlay';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
beforeEach(() => alert.mockClear());

test.each([
  ['a question', ['Cancel', 'Hide'], false],
  ['a message', ['OK'], true],
])('the system’s alert stays when its screen goes: a press on %s', (kind, texts, isHeard) => {
  const onPress = jest.fn();
  const pressLast = () => alert.mock.lastCall?.[2]?.at(-1)?.onPress?.();
  const buttons = texts.map((text) => ({ text, onPress }));
  showAlert('Sure?', '', buttons);
  pressLast();
  expect(onPress).toHaveBeenCalledTimes(1);
  showAlert('Sure?', '', buttons);
  setFront(`the screen after ${kind}`);
  pressLast();
  expect(onPress).toHaveBeenCalledTimes(isHeard ? 2 : 1);
});

test('an alert that is asked for in the background waits until the member is back', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'background';
  showAlert('Success');
  const change = listen.mock.lastCall![1] as (state: string) => void;
  change('inactive');
  expect(alert).not.toHaveBeenCalled();
  change('active');
  expect(alert).toHaveBeenCalledTimes(1);
});
