import { useAuthAction } from './auth';

/** What the member asks for, unlike a session that has run out. */
export function useSignOut() {
  const logout = useAuthAction('logout');
  return { signOut: () => logout('user-initiated') };
}
