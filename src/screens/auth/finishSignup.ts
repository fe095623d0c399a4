import { useStore } from 'react-redux';
import { useBlockingSpinner } from '@/design/spinner/useSpinner';
import { useAppServices } from '@/services/appServices';
import { storeCredentials } from '@/services/credentials';
import { startAfresh } from '@/services/graphql/client';
import type { AuthCredentials } from '@/services/types';
import { analyticsActions } from '@/store/analytics/analytics';
import { authActions, type AuthType } from '@/store/auth/auth';
import { logAuthEvent } from '@/store/auth/authEvents';
import type { RootState } from '@/store/root';
import { useIsIn } from './useAttempt';

/** Signs the new member in. The last step of every sign-up. */
export function useFinishSignup() {
  const { client, secureStorage } = useAppServices();
  const { dispatch, getState } = useStore<RootState>();
  useBlockingSpinner(useIsIn(), 'finishSignup'); // until the app opens

  return async function finishSignup(credentials: AuthCredentials, authType: AuthType) {
    dispatch(authActions.signup({ credentials, type: authType }));
    // The account exists even if one of these fails. Then the member's record loads again, or the next start asks for
    // the password.
    await Promise.allSettled([startAfresh(client), storeCredentials(secureStorage, credentials)]);
    // The member's record may have arrived meanwhile and changed the state.
    if (getState().auth.state.type === 'auth_state_sign_up')
      dispatch(authActions.replaceState({ type: 'auth_state_has_credentials', credentials, authType }));
    logAuthEvent('info', { title: 'Stored credentials', details: authType });
    dispatch(analyticsActions.recordMilestone('fb_mobile_complete_registration'));
  };
}
