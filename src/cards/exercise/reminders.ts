import { useEffect, useState } from 'react';
import { BHSurveyKey } from '@/base/enums';
import { theme } from '@/design/theme';
import { linkWithin } from '@/navigation/deepLinks';
import {
  AndroidImportance,
  cancelScheduledNotificationAsync,
  getAllScheduledNotificationsAsync,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  SchedulableTriggerInputTypes,
  setNotificationChannelAsync,
} from '@/platform/notifications';

const CHANNEL = 'reminders';
const body = 'The more you track, the more insights you will gain.';
const linkTo = (module: BHSurveyKey) => linkWithin({ type: 'bh', module, screenName: 'home' });

const texts: { [Key in BHSurveyKey]?: { title: string; deepLink: string } } = {
  MANAGING_OUTBURSTS: { title: 'Log an outburst', deepLink: linkTo('MANAGING_OUTBURSTS') },
  BEHAVIOR_TRACKER: { title: 'Log a behavior', deepLink: linkTo('BEHAVIOR_TRACKER') },
  CALM_DOWN: { title: 'Log a reaction', deepLink: linkTo('CALM_DOWN') },
  DECODING_BEHAVIOR: { title: 'Log a behavior', deepLink: linkTo('DECODING_BEHAVIOR') },
  DECODING_BEHAVIOR_PRACTICE: { title: 'Log a behavior', deepLink: linkTo('DECODING_BEHAVIOR') },
};

// The app counts weekdays from 1 for Monday, the notification service from 1 for Sunday.
const toService = (day: number) => (day % 7) + 1;
const fromService = (weekday: number) => ((weekday + 5) % 7) + 1;

/** A time of day, on a date on which no clock is changed: every hour exists there. */
export const timeOfDay = (hour: number, minute: number) => new Date(2024, 0, 1, hour, minute);

/** Another exercise's key may begin with this one's. */
const isOf = (key: BHSurveyKey, id: string) => id.startsWith(key) && /^_\d+$/.test(id.slice(key.length));

const findReminders = async (key: BHSurveyKey) =>
  (await getAllScheduledNotificationsAsync()).filter(({ identifier }) => isOf(key, identifier));

export async function removeReminderForModule(key: BHSurveyKey) {
  const reminders = await findReminders(key);
  await Promise.all(reminders.map(({ identifier }) => cancelScheduledNotificationAsync(identifier)));
}

async function createReminders(key: BHSurveyKey, days: number[], minute: number, hour: number) {
  const { title, deepLink } = texts[key]!;
  for (const [index, day] of days.entries())
    await scheduleNotificationAsync({
      identifier: `${key}_${index}`,
      content: { title, body, data: { deepLink }, color: theme.colorBackgroundLowScarlet },
      // A weekday and a time by the clock on the wall, which hold in every time zone.
      trigger: {
        type: SchedulableTriggerInputTypes.WEEKLY,
        channelId: CHANNEL,
        weekday: toService(day),
        hour,
        minute,
      },
    });
}

/**
 * Reminds of an exercise every week on these days, in place of what was set before.
 * Tells whether the member lets the app do so; if not, the old reminders stay.
 */
export async function scheduleBHReminders(key: BHSurveyKey, days: number[], minute: number, hour: number) {
  // Android asks for permission only once there is a channel.
  await setNotificationChannelAsync(CHANNEL, { name: 'Reminders', importance: AndroidImportance.DEFAULT });
  const { granted } = await requestPermissionsAsync();
  if (!granted) return false;

  await removeReminderForModule(key);
  await createReminders(key, days, minute, hour);
  return true;
}

export type BHReminderSchedule = {
  time?: Date;
  /** 1 (Monday) to 7 (Sunday), or only 0 for every day. */
  dayOfWeek?: number[];
};

type Clock = { weekday?: number; hour?: number; minute?: number };

/** iOS gives a weekly trigger back as one of a calendar. */
const clockOf = (trigger: object | null): Clock =>
  Object(trigger && 'dateComponents' in trigger ? trigger.dateComponents : trigger);

async function readSchedule(key: BHSurveyKey): Promise<BHReminderSchedule> {
  const clocks = (await findReminders(key)).map(({ trigger }) => clockOf(trigger));
  const [first] = clocks;
  if (!first) return { dayOfWeek: [] };
  return {
    time: timeOfDay(first.hour ?? 0, first.minute ?? 0),
    dayOfWeek: first.weekday ? clocks.map(({ weekday }) => fromService(weekday!)) : [0],
  };
}

/** Sets all reminders again as they are: Android holds the moment of the next showing, which another time zone moves. */
export async function renewReminders() {
  for (const key of Object.values(BHSurveyKey)) {
    const { time, dayOfWeek = [] } = await readSchedule(key);
    if (time && dayOfWeek[0]) await createReminders(key, dayOfWeek, time.getMinutes(), time.getHours());
  }
}

/** The reminders that are set for an exercise, read anew whenever `refresh` changes. */
export function useExistingTriggers(key: BHSurveyKey, refresh: unknown) {
  const [schedule, setSchedule] = useState<BHReminderSchedule>({});
  useEffect(() => {
    let isCurrent = true;
    readSchedule(key).then(
      (read) => isCurrent && setSchedule(read),
      () => {}, // what was read before is the better guess
    );
    return () => {
      isCurrent = false;
    };
  }, [key, refresh]);
  return schedule;
}
