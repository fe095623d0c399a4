import { useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { TRY_AGAIN } from '@/base/failures';
import { useOneAtATime } from '@/base/useOneAtATime';
import { EVERY_DAY, removeReminderForModule, scheduleBHReminders, timeOfDay } from '@/cards/exercise/reminders';
import { useNotificationPermission } from '@/data/notification/useNotificationPermission';
import { useToast } from '@/design/ToastProvider';
import { useCloseScreen, useMergeNavigation } from '@/navigation/hooks';
import { useAppServices } from '@/services/appServices';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { makeNotificationReadable } from '../parts/readableSchedule';
import { bhScreenName } from '../parts/screenNames';

export type ReminderProps = {
  surveyKey: keyof typeof bhScreenName;
  /** The time of the current reminder, in ms since 1970. */
  initialTime?: number;
  /** 1 (Monday) to 7 (Sunday), or only 0 for every day. */
  initialDayOfWeek?: number[];
  arrivedFromLog?: boolean;
};

function initialChoice({ initialTime, initialDayOfWeek }: ReminderProps) {
  const now = new Date();
  if (initialTime === undefined || !initialDayOfWeek)
    return { time: timeOfDay(now.getHours(), now.getMinutes()), days: [now.getDay() || 7] };
  return { time: new Date(initialTime), days: initialDayOfWeek[0] === 0 ? EVERY_DAY : initialDayOfWeek };
}

/** The chosen days and time, and the buttons' actions. */
export function useReminderModal(props: ReminderProps) {
  const { surveyKey, initialTime, initialDayOfWeek = [], arrivedFromLog } = props;
  const [initial] = useState(() => initialChoice(props));
  const [selectedDays, setSelectedDays] = useState<ReadonlySet<number>>(new Set(initial.days));
  const [selectedTime, setSelectedTime] = useState<Date | undefined>(initial.time);
  const [showingTimePicker, setShowingTimePicker] = useState(false);
  const [isRemove, setIsRemove] = useState(false);
  const { isBlocked, register, openSystemSettings } = useNotificationPermission();
  const { appScenario } = useAppServices();
  const incrementNotificationCounter = useLifecycleAction('incrementNotificationCounter');
  const { goBack } = useMergeNavigation();
  const close = useCloseScreen();
  const showToast = useToast();
  /** At the top: at the foot of the page below is what leads on. */
  const tell = (message: string) => showToast(message, undefined, 'top');
  const { record } = useRecord();
  const { busy, run } = useOneAtATime();

  const isEdit = initialTime !== undefined;
  const isUnchanged =
    selectedTime?.getTime() === initialTime &&
    initialDayOfWeek.length === selectedDays.size &&
    initialDayOfWeek.every((day) => selectedDays.has(day));

  const empty = () => {
    setSelectedDays(new Set());
    setSelectedTime(undefined);
  };
  const onSelectRemove = () => {
    if (!isRemove) empty();
    setShowingTimePicker(false);
    setIsRemove(!isRemove);
  };
  const onDayOfWeekChange = (day: number) => () => {
    if (isRemove) return;
    const days = new Set(selectedDays);
    if (!days.delete(day)) days.add(day);
    setSelectedDays(days);
  };

  /** Changes the reminders and shows the result. If it fails, the modal stays open with the choice. */
  const carryOut = (
    change: () => Promise<boolean>,
    done: string,
    event: 'NotificationSet' | 'NotificationRemoved',
    schedule: string,
  ) =>
    run(async () => {
      let isDone: boolean;
      try {
        isDone = appScenario !== 'real' || (await change()); // stories leave the phone's reminders alone
      } catch {
        return tell(TRY_AGAIN);
      } finally {
        incrementNotificationCounter();
      }
      if (!isDone) return tell(isEdit ? 'Reminder not updated!' : 'Reminder not set!');
      close();
      tell(done);
      record({
        event_type: MirravelEvents[event],
        submitted_text: schedule,
        category: 'notification',
        unit_name: 'reminder',
        page_screenname: `${bhScreenName[surveyKey]}${arrivedFromLog ? '_log' : '_lp'}`,
        survey_id: surveyKey,
        button_name: 'notification',
        click_type: 'button',
        button_title: 'Edit Notification',
      });
    });

  const remove = async () => {
    await removeReminderForModule(surveyKey);
    return true;
  };

  const onComplete = async () => {
    if (isRemove)
      return carryOut(
        remove,
        'Reminder removed!',
        'NotificationRemoved',
        makeNotificationReadable(initialDayOfWeek, initial.time),
      );
    if (isBlocked) openSystemSettings();
    register();
    if (isBlocked || !selectedTime) return;
    const days = [...selectedDays];
    const schedule = () => scheduleBHReminders(surveyKey, days, selectedTime.getMinutes(), selectedTime.getHours());
    const done = isEdit ? 'Reminder updated!' : 'Reminder set!';
    return carryOut(schedule, done, 'NotificationSet', makeNotificationReadable(days, selectedTime));
  };

  const onClose = () => {
    goBack();
    if (!isEdit && !busy) tell('Reminder not set!');
  };

  return {
    surveyKey,
    isEdit,
    busy,
    showingTimePicker,
    selectedDays,
    selectedTime,
    canContinue: isRemove || (!!selectedTime && selectedDays.size > 0 && !isUnchanged),
    isRemove,
    onSelectRemove,
    setSelectedTime,
    setShowingTimePicker,
    dismiss: () => setShowingTimePicker(false),
    onDayOfWeekChange,
    onComplete,
    onClose,
  };
}
