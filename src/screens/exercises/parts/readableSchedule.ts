const dayMapper = [
  'Daily',
  'Mondays',
  'Tuesdays',
  'Wednesdays',
  'Thursdays',
  'Fridays',
  'Saturdays',
  'Sundays',
] as const;
const dayMapperSmall = ['', 'M', 'T', 'W', 'Th', 'F', 'Sa', 'Su'] as const;

const SHORT_TIME = { hour: 'numeric', minute: '2-digit' } as const;
const NARROW_SPACE = '\u202f'; // stands before "AM", but the app's font lacks it

/** In the phone's own format, but lower case: "9:41 am". */
export const formatLocalTime = (time: Date, options?: Intl.DateTimeFormatOptions, locale?: string) =>
  time
    .toLocaleString(locale, { ...SHORT_TIME, ...options })
    .replace(NARROW_SPACE, ' ')
    .toLowerCase();

function daysInWords(days: number[]) {
  if (days.length === 7) return dayMapper[0];
  if (days.length === 1) return dayMapper[days[0]!];
  const sorted = [...days].sort((a, b) => a - b);
  if (sorted.join() === '1,2,3,4,5') return 'Weekdays';
  return sorted.map((day) => dayMapperSmall[day]).join(', ');
}

/** A weekly reminder in words: "M, W, F at 9:41 am". */
export function makeNotificationReadable(dayOfWeek?: number[], time?: Date) {
  if (!time || !dayOfWeek?.length) return 'Reminder not set';
  return `${daysInWords(dayOfWeek)} at ${formatLocalTime(time)}`;
}
