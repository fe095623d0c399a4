import { auth0 } from '@/services/identity';
import { site } from '@/services/settings';

export const connection = 'Username-Password-Authentication';

export async function signIn(username: string, password: string) {
  const { auth } = await auth0();
  const scope = 'offline_access openid profile email';
  return auth.passwordRealm({ username, password, realm: connection, scope, audience: site });
}

/** Has the identity provider send an e-mail with a link to choose a new password. */
export async function sendResetLink(email: string) {
  const { auth } = await auth0();
  await auth.resetPassword({ email, connection });
}

export const WRONG_PASSWORD = 'Your email or password is incorrect. Please try again.';

/** How the identity provider refuses an address and a password that do not belong together. */
export const isWrongPassword = (error: unknown) => (error as { name?: string } | undefined)?.name === 'invalid_grant';
