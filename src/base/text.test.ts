import { cleanSearch, formatName, isPrivateGroup, omit, replacePipeWithUnderscore, sanitizeString } from './text';

test.each([
  [undefined, ''],
  [{ first_name: 'Maya', last_name: 'Reyes' }, 'Maya R.'],
  [{ first_name: 'Maya', last_name: '' }, 'Maya'],
  [{ first_name: 'Maya ', last_name: ' Reyes' }, 'Maya R.'],
  [{ first_name: null, last_name: 'Reyes' }, 'R'],
  [{ is_expert: true, expert_display_name: 'Dr. Reyes', first_name: 'Maya' }, 'Dr. Reyes'],
  [{ is_expert: true, expert_display_name: '', first_name: 'Maya', last_name: 'Reyes' }, 'Maya R.'],
  [{ first_name: 'Ma\u202eya', last_name: '\u2067Reyes' }, 'Maya R.'],
  [{ is_expert: false, expert_display_name: 'Dr. Reyes' }, ''],
])('%j is shown as "%s"', (person, name) => expect(formatName(person)).toBe(name));

test('only groups with an access code are private', () =>
  expect(
    ['PRIVATE_WITH_CODE', 'PRIVATE_WITH_LOCATION', 'STANDARD'].map((groupType) => isPrivateGroup({ groupType })),
  ).toEqual([true, false, false]));

test.each([
  ['ADHD & school', 'ADHD  school'],
  ['IEP_504 plan?', 'IEP_504 plan'],
  ['“Self-care” don’t', 'Self-care don’t'],
  ['A.D.D./ADHD', 'ADD ADHD'],
  ['niño, Русский', 'niño Русский'],
  ['!!! 👍🏽', ' '],
])('"%s" is looked for as "%s"', (search, term) => expect(cleanSearch(search)).toBe(term));

test('small text functions', () => {
  expect(sanitizeString('ADHD & reading, 2nd grade é')).toBe('adhd   reading  2nd grade  ');
  expect(replacePipeWithUnderscore('auth0|1|2')).toBe('auth0_1_2');
  expect(omit({ a: 1, b: 2 }, 'a')).toEqual({ b: 2 });
});
