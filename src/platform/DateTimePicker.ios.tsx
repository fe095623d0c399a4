// Has the props of react-native-date-picker that the app uses.
import { DatePicker } from '@expo/ui/swift-ui';
import { datePickerStyle, environment } from '@expo/ui/swift-ui/modifiers';
import { useState } from 'react';
import type { DatePickerProps } from 'react-native-date-picker';
import { Wheel, WheelSheet } from './Wheel';

export const DateTimePicker = (props: DatePickerProps) =>
  props.modal ? <DateSheet {...props} /> : <DateWheel {...props} />;

function DateSheet({ date, open = false, onConfirm, onCancel, ...rest }: DatePickerProps) {
  /** Where the wheel has been turned to since the sheet opened. */
  const [turnedTo, setTurnedTo] = useState<Date>();
  const shown = turnedTo ?? date;
  const close = (tell?: () => void) => () => {
    setTurnedTo(undefined);
    tell?.();
  };
  return (
    <WheelSheet
      isOpen={open}
      confirm="Confirm"
      onConfirm={close(() => onConfirm?.(shown))}
      cancel="Cancel"
      onDismiss={close(onCancel)}
    >
      <DateWheel {...rest} date={shown} onDateChange={setTurnedTo} />
    </WheelSheet>
  );
}

const DateWheel = ({ date, mode, maximumDate, timeZoneOffsetInMinutes, onDateChange, style }: DatePickerProps) => (
  <Wheel style={style}>
    <DatePicker
      selection={date}
      range={maximumDate && { end: maximumDate }}
      displayedComponents={mode === 'time' ? ['hourAndMinute'] : ['date', 'hourAndMinute']}
      onDateChange={onDateChange}
      modifiers={[datePickerStyle('wheel'), ...(timeZoneOffsetInMinutes === 0 ? [environment('timeZone', 'GMT')] : [])]}
    />
  </Wheel>
);
