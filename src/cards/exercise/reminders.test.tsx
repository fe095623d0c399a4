import storage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { scheduleNotificationAsync } from '@/platform/notifications';
import {
  bringBackReminders,
  putAwayReminders,
  removeReminderForModule,
  renewReminders,
  scheduleBHReminders,
  useExistingTriggers,
} from './reminders';

const { notifications } = globalThis as unknown as {
  notifications: { permission: object; scheduled: () => { identifier: string; content: object; trigger: object }[] };
};
const allow = (granted: boolean) =>
  (notifications.permission = { status: granted ? 'granted' : 'denied', granted, canAskAgain: false });
const ids = () => notifications.scheduled().map(({ identifier }) => identifier);

beforeEach(async () => {
  allow(true);
  await removeReminderForModule('CALM_DOWN');
});

/**
 * A new hook is mounted each time, so `refresh` can stay 0. The empty `act` lets its asynchronous
 * read finish; before that the schedule is an empty object.
 */
const read = async () => {
  const { result } = renderHook(() => useExistingTriggers('CALM_DOWN', 0));
  await act(async () => {});
  const { time, dayOfWeek } = result.current;
  return [dayOfWeek, time && [time.getHours(), time.getMinutes()]];
};

test('reminds on each day by the clock on the wall, and reads that back', async () => {
  // The minute comes before the hour: 30, 2 is half past two. Day 7, Sunday, becomes (7 % 7) + 1 =
  // 1 for the service, and day 6 becomes 7.
  await scheduleBHReminders('CALM_DOWN', [7, 1, 6], 30, 2);
  expect(notifications.scheduled()).toMatchObject([
    { identifier: 'CALM_DOWN_0', trigger: { type: 'weekly', weekday: 1, hour: 2, minute: 30 } },
    { identifier: 'CALM_DOWN_1', trigger: { type: 'weekly', weekday: 2, hour: 2, minute: 30 } },
    { identifier: 'CALM_DOWN_2', trigger: { type: 'weekly', weekday: 7, hour: 2, minute: 30 } },
  ]);
  expect(notifications.scheduled()[0]!.content).toMatchObject({
    title: 'Log a reaction',
    data: { deepLink: '/community-app/bh/CALM_DOWN/home' },
  });
  expect(await read()).toEqual([
    [7, 1, 6],
    [2, 30],
  ]);
});

test('all are set again as they were', async () => {
  await scheduleBHReminders('CALM_DOWN', [7, 1], 30, 2);
  const before = notifications.scheduled();
  await renewReminders();
  expect(notifications.scheduled()).toEqual(before);
});

test('a member who is signed out while they are set again leaves none behind', async () => {
  await scheduleBHReminders('CALM_DOWN', [7, 1], 30, 2);
  const before = notifications.scheduled();
  // Neither call is awaited: the queue must finish setting the reminders before it puts them away.
  // Otherwise the renewal could write some back after the removal.
  void renewReminders();
  void putAwayReminders(storage, 'maya');
  await bringBackReminders(storage, 'osei');
  expect(notifications.scheduled()).toEqual([]);
  await bringBackReminders(storage, 'maya');
  expect(notifications.scheduled()).toEqual(before);
});

test('a daily one, as an earlier version set it, comes back on every day of the week', async () => {
  // Without a weekday this reads as [0], which is turned into all seven days when put away, so
  // seven weekly reminders come back.
  const trigger = { type: 'daily', hour: 9, minute: 41 } as never;
  await scheduleNotificationAsync({ identifier: 'CALM_DOWN_0', content: {}, trigger });
  await putAwayReminders(storage, 'maya');
  expect(ids()).toEqual([]);
  await bringBackReminders(storage, 'maya');
  expect(await read()).toEqual([
    [1, 2, 3, 4, 5, 6, 7],
    [9, 41],
  ]);
});

test('they leave with their member, and come back only with the same one', async () => {
  await scheduleBHReminders('CALM_DOWN', [7, 1], 30, 2);
  const before = notifications.scheduled();
  await putAwayReminders(storage, 'maya');
  await bringBackReminders(storage, 'osei');
  expect(notifications.scheduled()).toEqual([]);
  await bringBackReminders(storage, 'maya');
  expect(notifications.scheduled()).toEqual(before);
});

test('takes the place of what was set, and leaves other exercises alone', async () => {
  // Begins with CALM_DOWN too, but the rest, `_AGAIN_0`, isn't an underscore and digits, so it
  // doesn't count as one of that exercise's reminders.
  const other = { identifier: 'CALM_DOWN_AGAIN_0', content: {}, trigger: null };
  await scheduleNotificationAsync(other);
  await scheduleBHReminders('CALM_DOWN', [1, 2, 3, 4, 5], 0, 9);
  // The one new day reuses `CALM_DOWN_0`; the ids ending in 1 to 4 from the first schedule are
  // then removed.
  await scheduleBHReminders('CALM_DOWN', [3], 0, 9);
  expect(ids()).toEqual([other.identifier, 'CALM_DOWN_0']);
  await removeReminderForModule('CALM_DOWN');
  expect(ids()).toEqual([other.identifier]);
  expect(await read()).toEqual([[], undefined]);
});

test('a member who does not allow reminders keeps the old ones', async () => {
  await scheduleBHReminders('CALM_DOWN', [1], 0, 9);
  allow(false);
  expect(await scheduleBHReminders('CALM_DOWN', [2, 3], 0, 9)).toBe(false);
  expect(await read()).toEqual([[1], [9, 0]]);
});

test('a reminder that can’t be replaced stays', async () => {
  await scheduleBHReminders('CALM_DOWN', [1], 0, 9);
  // Fails a single write. The error ends the change before the old reminders are removed, and
  // later writes work again.
  jest.spyOn(localStorage, 'setItem').mockImplementationOnce(() => {
    throw new Error('No room');
  });
  await expect(scheduleBHReminders('CALM_DOWN', [2, 3], 0, 9)).rejects.toThrow('No room');
  expect(await read()).toEqual([[1], [9, 0]]);
});

// The clock is inside `dateComponents` here. Weekday 1 reads as ((1 + 5) % 7) + 1 = 7, Sunday; no
// weekday reads as 0, every day.
test.each([
  ['weekly, as iOS gives it back', { weekday: 1 }, [7]],
  ['daily', {}, [0]],
])('%s', async (_, weekday, days) => {
  const dateComponents = { ...weekday, hour: 9, minute: 41 };
  const trigger = { type: 'calendar', repeats: true, dateComponents } as never;
  await scheduleNotificationAsync({ identifier: 'CALM_DOWN_0', content: {}, trigger });
  expect(await read()).toEqual([days, [9, 41]]);
});
