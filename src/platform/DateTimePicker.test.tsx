import { DatePicker } from '@expo/ui/swift-ui';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DateTimePicker } from './DateTimePicker';

const now = new Date('2026-05-04T09:00');
const earlier = new Date('2026-05-03T18:30');

test('the sheet of iPhones gives the date only with "Confirm", and forgets a cancelled one', () => {
  const onConfirm = jest.fn();
  const wheel = () => screen.UNSAFE_getByType(DatePicker);
  render(<DateTimePicker modal open date={now} maximumDate={now} onConfirm={onConfirm} />);
  expect(wheel().props.range).toEqual({ end: now });
  for (const button of ['Cancel', 'Confirm']) {
    fireEvent(wheel(), 'dateChange', earlier);
    expect(wheel().props.selection).toEqual(earlier);
    fireEvent.press(screen.getByRole('button', { name: button }));
    expect(wheel().props.selection).toEqual(now);
  }
  expect(onConfirm.mock.calls).toEqual([[earlier]]);
});
