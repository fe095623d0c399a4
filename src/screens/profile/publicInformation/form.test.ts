import type { CurrentUser } from '@/data/user/currentUserMapper';
import { compare, makeForm, validateState, type Form } from './form';

const stored = { first_name: 'Maya', last_name: 'C', zip_code: '85719', pronouns: 'she/her', bio: 'Hi' };
const user = (fields: Partial<typeof stored> = {}) => ({ ...stored, ...fields }) as CurrentUser;

test.each<[what: string, stored: Partial<typeof stored>, typed: Partial<Form>, sent: object]>([
  ['nothing typed', {}, {}, {}],
  ['blanks around a text are no change', {}, { first_name: ' Maya ' }, {}],
  ['a change is sent as typed', {}, { first_name: ' Mia ', bio: '' }, { first_name: ' Mia ', bio: '' }],
  ['own pronouns', {}, { pronouns: 'ella' }, { pronouns: 'ella' }],
  ['pronouns from the list', {}, { choice: 'She/Her/Hers' }, { pronouns: 'She/Her/Hers' }],
  ['the text of listed ones, to be edited', { pronouns: 'He/Him/His' }, { choice: 'Other' }, {}],
  ['pronouns taken back', { pronouns: 'He/Him/His' }, { choice: 'Prefer not to say' }, { pronouns: '' }],
  ['none, as before', { pronouns: '' }, {}, {}],
  ['no choice', {}, { choice: '' }, {}],
])('%s', (_, fields, typed, sent) => {
  const member = user(fields);
  expect(compare(member, { ...makeForm(member), ...typed })).toEqual(sent);
});

const long = 'x'.repeat(41);
test.each<[boolean, Partial<Form>]>([
  [true, {}],
  [false, { last_name: ' ' }],
  [false, { zip_code: '' }],
  [false, { zip_code: '8571a' }],
  [false, { bio: 'x'.repeat(301) }],
  [false, { pronouns: long }],
  [true, { pronouns: long, choice: 'He/Him/His' }], // the text is hidden then, and not sent
])('can be saved: %s, %j', (expected, typed) =>
  expect(validateState({ ...makeForm(user()), ...typed })).toBe(expected),
);
