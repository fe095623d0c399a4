import { accessibleTimeDiff, activityTimeDiff, timeDiff } from './time';

const SECOND = 1000;
const [MINUTE, HOUR, DAY] = [60 * SECOND, 3600 * SECOND, 86_400 * SECOND];
const now = new Date('2024-03-31T12:00:00Z');
const before = (age: number) => new Date(now.getTime() - age);

test.each([
  [59 * SECOND, 'now', 'less than 1 minute ago'],
  [90 * SECOND, '1m', '1 minute ago'],
  [150 * SECOND, '2m', '2 minutes ago'],
  [HOUR, '1h', '1 hour ago'],
  [DAY - MINUTE, '23h', '23 hours ago'],
  [7 * DAY - HOUR, '6d', '6 days ago'],
  [13 * DAY, '1wk', '1 week ago'],
  [-HOUR, 'now', 'less than 1 minute ago'],
])('%i milliseconds old: %s', (age, short, spoken) => {
  expect(timeDiff(before(age), now)).toBe(short);
  expect(accessibleTimeDiff(before(age), now)).toBe(spoken);
});

test.each([
  ['2024-01-15T08:00:00Z', '2024-02-14T08:00:00Z', '4wk'],
  ['2024-01-15T08:00:00Z', '2024-02-15T08:00:00Z', '1mo'],
  ['2024-01-31T08:00:00Z', '2024-02-29T08:00:00Z', '1mo'], // February has no 31st
  ['2024-01-31T08:00:00Z', '2024-02-29T07:59:00Z', '4wk'],
  ['2023-12-20T08:00:00Z', '2024-12-20T07:59:00Z', '11mo'],
  ['2021-10-01T00:00:00Z', '2024-04-01T00:00:00Z', '2yr'],
  ['2024-03-01T10:00:00', '2024-03-01T13:00:00+02:00', '1h'], // no time zone: UTC
  ['1800-01-01T01:01:01.010101+00:01', '2024-04-01T00:00:00Z', '9mo'],
  ['soon', '2024-04-01T00:00:00Z', 'now'],
])('from %s to %s: %s', (moment, later, expected) => expect(timeDiff(moment, later)).toBe(expected));

test('a sample record is read out with its real age', () =>
  expect(accessibleTimeDiff('1800-01-01T01:01:01.010101+00:01', now)).toBe('224 years ago'));

test.each([
  [29 * SECOND, '0m'],
  [30 * SECOND, '1m'],
  [HOUR - 20 * SECOND, '60m'],
  [23 * HOUR, '23h'],
  [25 * HOUR, 'Mar 30'],
  [26 * DAY, 'Mar 05'],
  [400 * DAY, '2023 Feb 25'],
])('activity %i milliseconds ago: %s', (age, expected) => {
  jest.useFakeTimers({ now });
  expect(activityTimeDiff(before(age))).toBe(expected);
  jest.useRealTimers();
});
