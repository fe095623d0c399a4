import { useAuthAction } from './auth';

/** For a sign-out that the member asks for; expired sessions give other reasons. */
export function useSignOut() {
  const logout = useAuthAction('logout');
  return { signOut: () => logout('user-initiated') };
}
