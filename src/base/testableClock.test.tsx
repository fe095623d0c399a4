import { act, render } from '@testing-library/react-native';
import { TestableNowProvider, useTestableNow } from './testableClock';

jest.useFakeTimers();

test.each([
  ['moves on for everybody when one reader asks for every minute', undefined, 60_000],
  ['stands still when it is fixed', new Date(0), 0],
])('the clock %s', (_, now, moved) => {
  const shown: number[] = [];
  const Reader = ({ mode }: { mode: 'once' | 'minute' }) => {
    const time = useTestableNow(mode).now.getTime();
    if (mode === 'once') shown.push(time);
    return null;
  };
  render(
    <TestableNowProvider value={now && { now }}>
      <Reader mode="once" />
      <Reader mode="minute" />
    </TestableNowProvider>,
  );
  act(() => jest.advanceTimersByTime(60_000));
  expect(shown.at(-1)! - shown[0]!).toBe(moved);
});
