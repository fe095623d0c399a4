/*
 * Checks which texts of `NothingHere` a phone announces, using fake timers and a mocked announcer.
 */
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { NothingHere } from './NothingHere';

jest.useFakeTimers();

test('Phones say a message that appears, and again when it changes, but none that has gone meanwhile', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
  const { rerender } = render(<NothingHere text="No results found" />);
  const settle = () => act(() => jest.advanceTimersByTime(1000));
  settle();
  // No time passes between these renders, so 'Loading' is replaced before it is said. The first
  // one repeats the text already announced and adds nothing.
  for (const text of ['No results found', 'Loading', 'We’re having trouble loading this right now.'])
    rerender(<NothingHere text={text} />);
  settle();
  expect(announce.mock.calls.map(([text]) => text)).toEqual([
    'No results found',
    'We’re having trouble loading this right now.',
  ]);
});
