/*
 * Checks the wording of weekly reminders for unsorted, single, grouped and missing days.
 */
import { makeNotificationReadable } from './readableSchedule';

/**
 * Months count from 0, so this is 23 January, in local time; the hour and minute matter here.
 */
const time = new Date(2024, 0, 23, 9, 41);

test.each([
  [[4, 7, 1, 2, 3, 6, 5], 'Daily at 9:41 am'],
  [[0], 'Daily at 9:41 am'],
  [[3], 'Wednesdays at 9:41 am'],
  [[5, 1, 3], 'M, W, F at 9:41 am'],
  [[5, 4, 3, 2, 1], 'Weekdays at 9:41 am'],
  [[1, 2, 3, 4, 6], 'M, T, W, Th, Sa at 9:41 am'],
  [[], 'Reminder not set'],
  [undefined, 'Reminder not set'],
])('%j: %s', (days, text) => expect(makeNotificationReadable(days, time)).toBe(text));

test('without a time there is no reminder', () => expect(makeNotificationReadable([1])).toBe('Reminder not set'));
