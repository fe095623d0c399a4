import { site } from '@/services/settings';
import type { IdentityClient } from '@/services/types';

export const connection = 'Username-Password-Authentication';

export function signIn({ auth }: IdentityClient, username: string, password: string) {
  const scope = 'offline_access openid profile email';
  return auth.passwordRealm({ username, password, realm: connection, scope, audience: site });
}

/** Asks the identity provider to e-mail a link for choosing a new password. */
export const sendResetLink = ({ auth }: IdentityClient, email: string) => auth.resetPassword({ email, connection });

export const WRONG_PASSWORD = 'Your email or password is incorrect. Please try again.';

/** The identity provider's error for a wrong address or password. */
export const isWrongPassword = (error: unknown) => (error as { name?: string } | undefined)?.name === 'invalid_grant';
