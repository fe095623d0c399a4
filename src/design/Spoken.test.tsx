import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { NothingHere } from './NothingHere';

test('Phones say a message that appears, and again when it changes', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation();
  const { rerender } = render(<NothingHere text="No results found" />);
  rerender(<NothingHere text="No results found" />);
  act(() => rerender(<NothingHere text="We’re having trouble loading this right now." />));
  expect(announce.mock.calls.flat()).toEqual(['No results found', 'We’re having trouble loading this right now.']);
});
