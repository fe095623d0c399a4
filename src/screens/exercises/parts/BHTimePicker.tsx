import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { boxShadow } from '@/design/boxShadow';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { DateTimePicker } from '@/platform/DateTimePicker';
import { useOverlay } from '@/platform/overlay';
import { formatLocalTime } from './readableSchedule';

type Props = {
  selectedDate?: Date;
  handleSelectDate: (date: Date) => void;
  isShowingTimePicker: boolean;
  setIsShowingTimePicker: (isShowing: boolean) => void;
  isTimeOnly?: boolean;
  disabled?: boolean;
  /** Fixes time zone and language, so that screenshots of stories don't vary. */
  testDate?: boolean;
};

const WITH_DATE = { year: 'numeric', month: 'numeric', day: 'numeric' } as const;

/** Returns the formatter for the field's text. */
function useBHTimePicker(testDate = false, isTimeOnly = false) {
  const options = { ...(!isTimeOnly && WITH_DATE), ...(testDate && { timeZone: 'UTC' }) };
  return (date: Date) => formatLocalTime(date, options, testDate ? 'en-US' : undefined);
}

/** A field that opens a picker for a time, or for a date and time. */
export function BHTimePicker({
  selectedDate,
  handleSelectDate,
  isShowingTimePicker,
  setIsShowingTimePicker,
  isTimeOnly,
  disabled = false,
  testDate,
}: Props) {
  const format = useBHTimePicker(testDate, isTimeOnly);
  const [now, setNow] = useState(() => new Date());
  const wheel = { date: selectedDate ?? now, timeZoneOffsetInMinutes: testDate ? 0 : undefined };
  const close = () => setIsShowingTimePicker(false);
  useOverlay(isShowingTimePicker, close);
  const toggle = () => {
    setNow(new Date());
    setIsShowingTimePicker(!isShowingTimePicker);
  };
  const empty = isTimeOnly ? 'Select a time' : 'Today';
  return (
    <View style={isTimeOnly && [styles.above, isShowingTimePicker && styles.around]}>
      <Touchable
        role="button"
        aria-expanded={isShowingTimePicker}
        disabled={disabled}
        onPress={toggle}
        style={[styles.field, isTimeOnly ? styles.time : styles.dateAndTime]}
      >
        <Text
          size={isTimeOnly ? (selectedDate ? 5 : 4) : 3}
          style={isTimeOnly && !selectedDate && { color: theme.colorForegroundSlate }}
        >
          {selectedDate ? format(selectedDate) : empty}
        </Text>
        <Icon icon_style={isTimeOnly ? 'bh_clock' : 'edit'} width={20} height={20} tint={theme.colorStaticDarkblue} />
      </Touchable>
      {isTimeOnly ? (
        isShowingTimePicker && (
          <View style={styles.wheel}>
            <DateTimePicker {...wheel} mode="time" theme="light" onDateChange={handleSelectDate} style={styles.size} />
          </View>
        )
      ) : (
        <DateTimePicker
          {...wheel}
          modal
          title={null}
          open={isShowingTimePicker}
          maximumDate={now}
          onConfirm={(date) => {
            handleSelectDate(date);
            close();
          }}
          onCancel={close}
        />
      )}
    </View>
  );
}

const FIELD_HEIGHT = 52;
const WHEEL_TOP = 60;
const WHEEL_HEIGHT = 212;
const WHEEL_BOTTOM = WHEEL_TOP + WHEEL_HEIGHT;

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  /** Reaches around the open wheel and moves nothing below: Android gives the wheel no touches outside of its parent. */
  around: { height: WHEEL_BOTTOM, marginBottom: FIELD_HEIGHT - WHEEL_BOTTOM, pointerEvents: 'box-none' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.sizeSpacer4,
    borderWidth: 1,
    borderRadius: 4,
  },
  time: {
    height: FIELD_HEIGHT,
    marginHorizontal: 32,
    borderColor: theme.colorStaticGrey4,
    backgroundColor: theme.colorBackgroundPageWhite,
  },
  dateAndTime: {
    minHeight: 44,
    borderColor: theme.colorStaticOchre,
    backgroundColor: theme.colorBackgroundLiteCreamLite,
  },
  wheel: {
    position: 'absolute',
    top: WHEEL_TOP,
    right: 32,
    overflow: 'hidden',
    borderRadius: 13,
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(0, 8, 32, theme.colorStaticBlack, 0.15),
  },
  size: { width: 241, height: WHEEL_HEIGHT },
});
