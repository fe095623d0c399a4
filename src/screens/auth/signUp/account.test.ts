import type { IdentityClient } from '@/services/types';
import { createAccount } from './account';

const lost = new TypeError('Failed to fetch');
const taken = Object.assign(new Error('The user already exists.'), { code: 'user_exists', status: 400 });
const wrongPassword = Object.assign(new Error('Wrong email or password.'), { name: 'invalid_grant', status: 403 });
const down = Object.assign(new Error('Status 500'), { status: 500 });
const credentials = 'credentials';
const made = 'made';

const answerWith = (answers: unknown[]) => async () => {
  const answer = answers.shift();
  if (answer instanceof Error) throw answer;
  return answer;
};

// `ends` has the result of each attempt: credentials or an error.
test.each([
  { what: 'an address of somebody else', creations: [taken], logins: [], ends: [taken] },
  { what: 'the sign-in fails', creations: [made], logins: [down, credentials], ends: [down, credentials] },
  { what: 'the answer is lost', creations: [lost, taken], logins: [credentials], ends: [lost, credentials] },
  {
    what: 'the request is lost, and the address is somebody else’s',
    creations: [lost, taken],
    logins: [wrongPassword],
    ends: [lost, taken],
  },
])('signing up: $what', async ({ what, creations, logins, ends }) => {
  const auth = { createUser: answerWith(creations), passwordRealm: answerWith(logins) };
  const auth0 = { auth } as unknown as IdentityClient;
  const user = { email: `${what}@example.org`, password: 'Joriva-2026!', first_name: 'Robin', last_name: 'Sample' };
  for (const end of ends) expect(await createAccount(auth0, user).catch((error) => error)).toBe(end);
  expect([creations, logins]).toEqual([[], []]);
});
