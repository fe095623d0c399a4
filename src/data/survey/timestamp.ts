/** Reads "MM/dd/yyyy HH:mm" as UTC. Formatted as UTC again, it shows the logged time in any time zone. */
export function readTimestamp(text: string): Date {
  const [month = NaN, day, year = NaN, hour, minute] = text.split(/\D/).map(Number);
  return new Date(Date.UTC(year, month - 1, day, hour, minute));
}

const makeFormat = (locale: string | undefined, options: Intl.DateTimeFormatOptions) => {
  let format: Intl.DateTimeFormat | undefined;
  return (date: Date) => {
    format ??= new Intl.DateTimeFormat(locale, { ...options, timeZone: 'UTC' });
    return Number.isNaN(date.getTime()) ? '' : format.format(date);
  };
};

/** "Mar 5" */
export const formatDay = makeFormat('en-US', { month: 'short', day: 'numeric' });
/** "3/5/2024" in the phone's own format. */
export const formatDate = makeFormat(undefined, {});
/** "2:05pm" */
export const formatTime = (date: Date) => makeTime(date).replace(/\s/g, '').toLowerCase();
const makeTime = makeFormat('en-US', { hour: 'numeric', minute: '2-digit' });
