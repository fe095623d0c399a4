import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';
import { catchSecondTap, DoubleTapCatcher } from './DoubleTapCatcher';
import { closeUpperOverlays, openOverlay, setFront, useOverlay } from './overlay';

const now = jest.spyOn(Date, 'now');
beforeEach(() => now.mockReturnValue(Date.now() + 10_000));
const wait = (ms: number) => now.mockReturnValue(Date.now() + ms);

/** Returns whether the tap was caught. `waited`: for how many milliseconds the app was too busy for it. */
const tap = (pageX: number, waited = 0): unknown =>
  fireEvent(screen.root, 'startShouldSetResponderCapture', {
    nativeEvent: { pageX, pageY: 100, timestamp: Date.now() - waited },
  });

test.each([
  ['on what has appeared there', true, 200, 110, true],
  ['where nothing has changed', false, 200, 110, false],
  ['on another button', true, 200, 170, false],
  ['later', true, 400, 100, false],
])('a second tap %s', (_, hasChanged, after, at, isCaught) => {
  render(<DoubleTapCatcher>{null}</DoubleTapCatcher>);
  expect(tap(100)).toBe(false);
  if (hasChanged) catchSecondTap();
  wait(after);
  expect(tap(at)).toBe(isCaught);
  wait(after);
  expect(tap(at)).toBe(isCaught); // the third one
});

test('a second tap that has waited until the phone had drawn the new screen', () => {
  render(<DoubleTapCatcher>{null}</DoubleTapCatcher>);
  tap(100);
  catchSecondTap();
  wait(900);
  expect(tap(100, 700)).toBe(true);
});

test('a screen reader’s presses all count', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true).mockResolvedValue(false);
  const draw = async () => {
    render(<DoubleTapCatcher>{null}</DoubleTapCatcher>);
    await act(async () => {}); // until it knows
    tap(100);
    catchSecondTap();
    return tap(100);
  };
  expect(await draw()).toBe(false);
  expect(await draw()).toBe(true);
});

test('an overlay catches second taps when it opens and closes, and goes with its screen', () => {
  const close = jest.fn();
  const Sheet = ({ isOpen }: { isOpen: boolean }) => {
    useOverlay(isOpen, close);
    return <View />;
  };
  const draw = (isOpen: boolean) => (
    <DoubleTapCatcher>
      <Sheet isOpen={isOpen} />
    </DoubleTapCatcher>
  );
  act(() => setFront('one'));
  wait(400);
  render(draw(false));
  tap(100);
  expect(tap(100)).toBe(false);
  for (const isOpen of [true, false]) {
    screen.rerender(draw(isOpen));
    expect(tap(100)).toBe(true);
    wait(400);
    expect(tap(100)).toBe(false);
  }
  setFront('two');
  expect(close).not.toHaveBeenCalled();
  screen.rerender(draw(true));
  setFront('two');
  expect(close).not.toHaveBeenCalled();
  setFront('three');
  expect(close).toHaveBeenCalledTimes(1);
});

test('before a link opens or a session ends, what lies above another overlay closes', async () => {
  const close = jest.fn();
  openOverlay(() => close('lower'));
  openOverlay(() => close('upper'));
  await closeUpperOverlays();
  expect(close.mock.calls).toEqual([['upper']]);
});
