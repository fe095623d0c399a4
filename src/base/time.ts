/** A text without a time zone counts as UTC. */
type Moment = string | Date;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The date of all sample records. It has a fixed age, so that screenshots don't vary. */
const SAMPLE_MOMENT = '1800-01-01T01:01:01.010101+00:01';

const SHORT = { year: 'yr', month: 'mo', week: 'wk', day: 'd', hour: 'h', minute: 'm' };
type Unit = keyof typeof SHORT;

export const readMoment = (moment: Moment) =>
  new Date(typeof moment === 'string' && /T[\d:.]+$/i.test(moment) ? `${moment}Z` : moment);

/** Full calendar months between two dates. The 31st counts as the last day of a shorter month. */
function monthsBetween(from: Date, to: Date) {
  const [year, month] = [to.getUTCFullYear(), to.getUTCMonth()];
  const lastDay = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  const sameDay = new Date(from);
  sameDay.setUTCFullYear(year, month, Math.min(from.getUTCDate(), lastDay));
  const months = (year - from.getUTCFullYear()) * 12 + month - from.getUTCMonth();
  return sameDay > to ? months - 1 : months;
}

/** The largest unit that fits, with its count. An invalid or future date gives 0 minutes. */
function ageOf(moment: Moment, now: Moment): [count: number, unit: Unit] {
  const [from, to] = [readMoment(moment), readMoment(now)];
  const elapsed = to.getTime() - from.getTime();
  if (!(elapsed >= MINUTE)) return [0, 'minute'];
  if (elapsed < HOUR) return [Math.floor(elapsed / MINUTE), 'minute'];
  if (elapsed < DAY) return [Math.floor(elapsed / HOUR), 'hour'];
  if (elapsed < 7 * DAY) return [Math.floor(elapsed / DAY), 'day'];
  const months = elapsed < 28 * DAY ? 0 : monthsBetween(from, to);
  if (months >= 12) return [Math.floor(months / 12), 'year'];
  return months ? [months, 'month'] : [Math.floor(elapsed / (7 * DAY)), 'week'];
}

export function timeDiff(moment: Moment, now: Moment = new Date()) {
  if (moment === SAMPLE_MOMENT) return '9mo';
  const [count, unit] = ageOf(moment, now);
  return count ? `${count}${SHORT[unit]}` : 'now';
}

/** For screen readers. */
export function accessibleTimeDiff(moment: Moment, now: Moment = new Date()) {
  const [count, unit] = ageOf(moment, now);
  return count ? `${count} ${unit}${count === 1 ? '' : 's'} ago` : 'less than 1 minute ago';
}

let monthNames: Intl.DateTimeFormat | undefined;

/** Hours or minutes within the last day, before that the date. */
export function activityTimeDiff(moment: Date) {
  const now = new Date();
  const [count, unit] = ageOf(moment, now);
  if (unit === 'hour') return `${count}h`;
  if (unit === 'minute') return `${Math.max(0, Math.round((now.getTime() - moment.getTime()) / MINUTE))}m`;

  monthNames ??= new Intl.DateTimeFormat(undefined, { month: 'short', timeZone: 'UTC' });
  const date = `${monthNames.format(moment)} ${String(moment.getUTCDate()).padStart(2, '0')}`;
  return unit === 'year' ? `${moment.getUTCFullYear()} ${date}` : date;
}
