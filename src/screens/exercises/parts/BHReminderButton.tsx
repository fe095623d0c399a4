import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { boxShadow } from '@/design/boxShadow';
import { Icon } from '@/design/Icon';
import { BodyF3 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { makeNotificationReadable } from './readableSchedule';
import type { BHReminderSchedule } from '@/cards/exercise/reminders';

/** Shows an exercise's reminder; a press opens its settings. */
export const BHReminderButton = memo(function BHReminderButton({
  dayOfWeek,
  time,
  onPress,
}: BHReminderSchedule & { onPress: () => void }) {
  const icon = { width: 20, height: 20, tint: theme.colorBackgroundHighDarkblue };
  return (
    <Touchable role="button" activeOpacity={0.8} onPress={onPress} style={styles.row}>
      <Icon icon_style="bell_no_fill" {...icon} />
      <BodyF3 style={styles.text}>{makeNotificationReadable(dayOfWeek, time)}</BodyF3>
      <Icon icon_style="edit" {...icon} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 32,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorForegroundOchre,
    backgroundColor: theme.colorBackgroundLiteCreamLite,
    boxShadow: boxShadow(4, 4, 0, theme.colorStaticBlack, 0.05),
  },
  text: { flex: 1 },
});
