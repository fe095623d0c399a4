import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '../root';
import { useASelector } from '../useASelector';
import { useAuthAction } from './auth';

/** For a sign-out that the member asks for; expired sessions give other reasons. */
export function useSignOut() {
  const logout = useAuthAction('logout');
  return { signOut: () => logout('user-initiated') };
}

/**
 * Tells whether the member for whom something was begun has signed out since. What becomes of it is then to be told to
 * nobody: all that was on its way has failed with the sign-out.
 */
export function useHasLeft() {
  const { getState } = useStore<RootState>();
  const member = useASelector(({ auth }) => auth.signedInUserId);
  return useCallback(() => !!member && getState().auth.signedInUserId !== member, [getState, member]);
}
