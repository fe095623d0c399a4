import { formatCount } from './formatCount';

test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1k'],
  [1499, '1k'],
  [1500, '2k'],
  [9999, '10k'],
  [999_999, '1m'],
])('%i is %s', (count, text) => expect(formatCount(count)).toBe(text));
