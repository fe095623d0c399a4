const units = ['', 'k', 'm', 'b', 't', 'p', 'e'];

/** A short count without decimals: 1,499 is "1k", 999,999 is "1m". */
export function formatCount(count: number, unit = 0): string {
  const rounded = Math.round(count);
  return rounded >= 1000 && unit < units.length - 1 ? formatCount(count / 1000, unit + 1) : `${rounded}${units[unit]}`;
}
