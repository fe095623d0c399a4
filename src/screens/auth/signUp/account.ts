import type { IdentityClient } from '@/services/types';
import { connection, isWrongPassword, signIn } from '../identity';

export type NewUser = { email: string; first_name: string; last_name: string; password: string };

/** Whether this run has created an account for the address. "maybe": the answer was lost. */
const accounts = new Map<string, 'made' | 'maybe'>();

const createUser = ({ auth }: IdentityClient, { email, password, first_name, last_name }: NewUser) =>
  auth.createUser({
    email,
    password,
    connection,
    given_name: first_name,
    family_name: last_name,
    metadata: { first_name, last_name, screen_name: first_name, locale: 'en' },
  });

type Refusal = { code?: string; status?: number };

export const isTaken = (error: unknown) => (error as Refusal)?.code === 'user_exists';

/** Creates the account and signs in. If an earlier attempt has created it, only signs in. */
export async function createAccount(auth0: IdentityClient, user: NewUser) {
  const { email, password } = user;
  let taken: unknown;
  if (accounts.get(email) !== 'made')
    try {
      await createUser(auth0, user);
      accounts.set(email, 'made');
    } catch (error) {
      const { status = 500 } = error as Refusal;
      if (status >= 500) accounts.set(email, 'maybe');
      if (!isTaken(error) || accounts.get(email) !== 'maybe') throw error;
      taken = error; // by an earlier attempt or by somebody else: the sign-in will show
    }
  try {
    const credentials = await signIn(auth0, email, password);
    accounts.delete(email);
    return credentials;
  } catch (error) {
    throw taken && isWrongPassword(error) ? taken : error;
  }
}
