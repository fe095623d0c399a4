import { isAnswered, NO_CHOICE, press, SOMETHING_ELSE, writeChoice } from './choice';

const NOT_SURE = 'CD_NOT_SURE';
const tick = (text: string, ...values: string[]) =>
  values.reduce((choice, value) => press(choice, value, NOT_SURE), { ...NO_CHOICE, text });

test.each<[string, string, string[], string]>([
  ['in the order of ticking', '', ['CD_TENSE', 'CD_BREATHING', 'CD_TENSE', 'CD_TENSE'], 'CD_BREATHING|CD_TENSE'],
  ['own words without bars', 'jaw|fists', ['CD_TENSE', SOMETHING_ELSE], 'CD_TENSE|jawfists'],
  ['no own words that are not ticked', 'jaw', ['CD_TENSE', SOMETHING_ELSE, SOMETHING_ELSE], 'CD_TENSE'],
  ['“not sure” alone', 'jaw', [SOMETHING_ELSE, NOT_SURE, 'CD_TENSE', SOMETHING_ELSE], NOT_SURE],
  ['others after “not sure” is taken back', '', [NOT_SURE, NOT_SURE, 'CD_TENSE'], 'CD_TENSE'],
])('a choice is written %s', (_, text, values, expected) => expect(writeChoice(tick(text, ...values))).toBe(expected));

test.each([
  [false, '', []],
  [true, '', ['CD_TENSE']],
  [false, '', ['CD_TENSE', SOMETHING_ELSE]],
  [true, 'a'.repeat(100), [SOMETHING_ELSE]],
  [false, 'a'.repeat(101), [SOMETHING_ELSE]],
])('answered is %p with %j and %j', (expected, text, values) =>
  expect(isAnswered(tick(text, ...values))).toBe(expected),
);
