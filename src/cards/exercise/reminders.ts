import { useEffect, useState } from 'react';
import { BHSurveyKey } from '@/base/enums';
import { makeQueue } from '@/base/makeQueue';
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
import type { DeviceStorage } from '@/services/types';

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

export const EVERY_DAY = [1, 2, 3, 4, 5, 6, 7];

// The app's weekdays start with 1 for Monday, those of expo-notifications with 1 for Sunday.
const toService = (day: number) => (day % 7) + 1;
const fromService = (weekday: number) => ((weekday + 5) % 7) + 1;

/** A time on a day without a clock change, so that every hour exists. */
export const timeOfDay = (hour: number, minute: number) => new Date(2024, 0, 1, hour, minute);

/** Checks the whole id, since one exercise's key may start with another's. */
const isOf = (key: BHSurveyKey, id: string) => id.startsWith(key) && /^_\d+$/.test(id.slice(key.length));

// Otherwise one change would bring back what another has just removed.
const inTurn = makeQueue();

const findReminders = async (key: BHSurveyKey) =>
  (await getAllScheduledNotificationsAsync()).filter(({ identifier }) => isOf(key, identifier));

/** Removes an exercise's reminders, except those with the ids in `kept`. */
async function removeReminders(key: BHSurveyKey, kept: string[] = []) {
  const ids = (await findReminders(key)).map(({ identifier }) => identifier);
  await Promise.all(ids.filter((id) => !kept.includes(id)).map(cancelScheduledNotificationAsync));
}

export const removeReminderForModule = (key: BHSurveyKey) => inTurn(() => removeReminders(key));

/** Returns their ids. A reminder takes the place of the one with the same id. */
async function createReminders(key: BHSurveyKey, days: number[], minute: number, hour: number) {
  const { title, deepLink } = texts[key]!;
  const ids = days.map((_, index) => `${key}_${index}`);
  for (const [index, day] of days.entries())
    await scheduleNotificationAsync({
      identifier: ids[index],
      content: { title, body, data: { deepLink }, color: theme.colorBackgroundLowScarlet },
      // Set by weekday and clock time, so that it stays the same in other time zones.
      trigger: {
        type: SchedulableTriggerInputTypes.WEEKLY,
        channelId: CHANNEL,
        weekday: toService(day),
        hour,
        minute,
      },
    });
  return ids;
}

/**
 * Replaces an exercise's reminders by weekly ones on these days. Returns false if the member doesn't allow
 * notifications; the old reminders then stay.
 */
export async function scheduleBHReminders(key: BHSurveyKey, days: number[], minute: number, hour: number) {
  // Android asks for permission only if there is a channel.
  await setNotificationChannelAsync(CHANNEL, { name: 'Reminders', importance: AndroidImportance.DEFAULT });
  const { granted } = await requestPermissionsAsync();
  if (!granted) return false;

  return inTurn(async () => {
    // The old ones go last: if setting the new ones fails, the member still has a reminder.
    const ids = await createReminders(key, days, minute, hour);
    await removeReminders(key, ids);
    return true;
  });
}

export type BHReminderSchedule = {
  time?: Date;
  /** 1 (Monday) to 7 (Sunday), or only 0 for every day. */
  dayOfWeek?: number[];
};

type Clock = { weekday?: number; hour?: number; minute?: number };

/** iOS returns weekly triggers as calendar triggers. */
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

type Reminders = Parameters<typeof createReminders>;

async function readAll() {
  const all: Reminders[] = [];
  for (const key of Object.values(BHSurveyKey)) {
    const { time, dayOfWeek = [] } = await readSchedule(key);
    const days = dayOfWeek[0] === 0 ? EVERY_DAY : dayOfWeek;
    if (time) all.push([key, days, time.getMinutes(), time.getHours()]);
  }
  return all;
}

async function createAll(all: Reminders[]) {
  for (const reminders of all) await createReminders(...reminders);
}

/** Sets all reminders again: Android stores the next one as a fixed moment, which is wrong in another time zone. */
export const renewReminders = () => inTurn(async () => createAll(await readAll()));

const keyFor = (userId: string) => `reminders_of_${userId}`;

/** Removes all reminders at sign-out, and keeps them for when this member comes back. Without an id they are gone. */
export const putAwayReminders = (storage: DeviceStorage, userId: string | undefined) =>
  inTurn(async () => {
    const all = await readAll();
    for (const key of Object.values(BHSurveyKey)) await removeReminders(key);
    if (userId && all.length) await storage.setItem(keyFor(userId), JSON.stringify(all));
  });

export const bringBackReminders = (storage: DeviceStorage, userId: string) =>
  inTurn(async () => {
    const text = await storage.getItem(keyFor(userId));
    if (!text) return;
    await createAll(JSON.parse(text));
    await storage.removeItem(keyFor(userId));
  });

/** An exercise's reminders, read again whenever `refresh` changes. */
export function useExistingTriggers(key: BHSurveyKey, refresh: unknown) {
  const [schedule, setSchedule] = useState<BHReminderSchedule>({});
  useEffect(() => {
    let isCurrent = true;
    readSchedule(key).then(
      (read) => isCurrent && setSchedule(read),
      () => {}, // keep what was read before
    );
    return () => {
      isCurrent = false;
    };
  }, [key, refresh]);
  return schedule;
}
