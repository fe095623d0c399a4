import { BHTipKey, Status } from './enums';
import { isMember } from './isMember';

test.each([
  ['VISIBLE', Status, true],
  ['visible', Status, false],
  ['constructor', Status, false],
  // The server's own spelling.
  ['HELP_SCREEN_TIME_TRANSISTION', BHTipKey, true],
])('%s', (text, members: Record<string, string>, expected) => {
  expect(isMember(members, text)).toBe(expected);
});
