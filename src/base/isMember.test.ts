import { BHTipKey, Status } from './enums';
import { isMember } from './isMember';

test.each([
  ['VISIBLE', Status, true],
  ['visible', Status, false],
  ['constructor', Status, false],
  // Misspelt as the server has it.
  ['HELP_SCREEN_TIME_TRANSISTION', BHTipKey, true],
])('%s', (text, members: Record<string, string>, expected) => {
  expect(isMember(members, text)).toBe(expected);
});
