import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BHSurveyKey } from '@/base/enums';
import { Button } from '@/design/Button';
import { Checkbox } from '@/design/Checkbox';
import { ModalCard } from '@/design/ModalCard';
import { BodyF3, BodyF4, BodyF5, HeaderF5, HeaderF6 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useBackButton } from '@/headers/useBackButton';
import { BHTimePicker } from '../parts/BHTimePicker';
import { useReminderModal, type ReminderProps } from './ReminderHooks';

const logs: { [Key in BHSurveyKey]?: string } = {
  MANAGING_OUTBURSTS: 'outbursts',
  CALM_DOWN: 'reactions',
  BEHAVIOR_TRACKER: 'behaviors',
};

const week = [
  [
    { day: 1, name: 'Mon', label: 'Monday' },
    { day: 2, name: 'Tue', label: 'Tuesday' },
    { day: 3, name: 'Wed', label: 'Wednesday' },
    { day: 4, name: 'Thu', label: 'Thursday' },
  ],
  [
    { day: 5, name: 'Fri', label: 'Friday' },
    { day: 6, name: 'Sat', label: 'Saturday' },
    { day: 7, name: 'Sun', label: 'Sunday' },
  ],
];

type DayProps = { name: string; label: string; selected: boolean; disabled: boolean; onPress: () => void };

const DayOfTheWeek = ({ name, label, selected, ...rest }: DayProps) => (
  <Touchable
    {...rest}
    role="checkbox"
    aria-label={label}
    aria-checked={selected}
    hitSlop={4}
    style={[styles.day, selected && styles.selected]}
  >
    <BodyF3 style={[styles.dayName, selected && styles.selectedName]}>{name}</BodyF3>
  </Touchable>
);

export function BHReminderModal(props: ReminderProps) {
  const modal = useReminderModal(props);
  const { isEdit, isRemove, dismiss, showingTimePicker, onClose } = modal;
  const escape = showingTimePicker ? dismiss : onClose;
  useBackButton(escape);
  const insets = useSafeAreaInsets();
  const log = logs[modal.surveyKey] ?? '';
  const title = isEdit ? `Remind me to log ${log}` : 'Help your future self stay on track!';
  const label = [styles.label, isRemove && styles.pale];
  return (
    <ModalCard
      aria-label={title}
      color="colorBackgroundLiteCreamLite"
      onAccessibilityEscape={escape}
      style={styles.screen}
    >
      <ScrollView contentContainerStyle={styles.scroll}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={dismiss}
          style={[styles.page, { paddingTop: insets.top + 32, paddingBottom: insets.bottom + 32 }]}
        >
          <HeaderF6 style={styles.title}>{title}</HeaderF6>
          {!isEdit && <BodyF5 style={styles.centred}>Set a reminder to continue logging {log}!</BodyF5>}

          <BodyF4 style={label}>Select day(s):</BodyF4>
          <View style={styles.week}>
            {week.map((days, index) => (
              <View key={index} style={styles.days}>
                {days.map(({ day, ...texts }) => (
                  <DayOfTheWeek
                    key={day}
                    {...texts}
                    selected={modal.selectedDays.has(day)}
                    disabled={isRemove}
                    onPress={modal.onDayOfWeekChange(day)}
                  />
                ))}
                {days.length < 4 && <View style={styles.place} />}
              </View>
            ))}
          </View>

          <BodyF4 style={label}>Select time:</BodyF4>
          <BHTimePicker
            isTimeOnly
            selectedDate={modal.selectedTime}
            handleSelectDate={modal.setSelectedTime}
            isShowingTimePicker={showingTimePicker}
            setIsShowingTimePicker={modal.setShowingTimePicker}
            disabled={isRemove}
          />

          {isEdit && (
            <Touchable role="checkbox" aria-checked={isRemove} onPress={modal.onSelectRemove} style={styles.remove}>
              <BodyF4>Remove this reminder</BodyF4>
              <Checkbox value={isRemove} />
            </Touchable>
          )}
          <Button
            buttonText={isEdit ? 'Update reminder' : 'Set reminder'}
            buttonDisabled={!modal.canContinue}
            loading={modal.busy}
            onPress={modal.onComplete}
            style={styles.button}
          />
          <Touchable role="button" onPress={onClose} style={styles.close}>
            <HeaderF5 role="none" underline>
              {isEdit ? 'Cancel' : 'Not now'}
            </HeaderF5>
          </Touchable>
        </Pressable>
      </ScrollView>
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, borderRadius: 0 },
  scroll: { flexGrow: 1 },
  page: { flexGrow: 1, justifyContent: 'center' },
  title: { marginHorizontal: 32 },
  centred: { marginTop: 12, marginHorizontal: 32, textAlign: 'center' },
  label: { marginTop: 32, marginBottom: 12, marginHorizontal: 32 },
  pale: { color: theme.colorForegroundSlate },
  week: { gap: 12, marginHorizontal: 32 },
  days: { flexDirection: 'row', gap: 12 },
  place: { width: 72, flexShrink: 1 },
  day: {
    width: 72,
    flexShrink: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadiusCircle,
    backgroundColor: theme.colorForegroundGrey3,
  },
  selected: { backgroundColor: theme.colorForegroundDarkblue },
  dayName: { color: theme.colorForegroundSlate },
  selectedName: { color: theme.colorForegroundWhite },
  remove: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    marginTop: 32,
    marginHorizontal: 32,
    borderTopWidth: 1,
    borderColor: theme.colorForegroundOchreTint,
  },
  button: { alignSelf: 'center', marginTop: 32 },
  close: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', marginTop: 20, paddingHorizontal: 20 },
});
