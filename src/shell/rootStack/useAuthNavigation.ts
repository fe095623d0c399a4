import { CommonActions, type NavigationHelpers, type ParamListBase } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { CurrentUser } from '@/data/user/currentUser';
import { RootSNEnum } from '@/navigation/routes';
import { useAuthAction, type AuthStatus } from '@/store/auth/auth';
import { useASelector } from '@/store/useASelector';
import { useFirstLogin } from './useFirstLogin';

const homes = {
  auth: RootSNEnum.AuthStack,
  app: RootSNEnum.MainStack,
  new_onboarding: RootSNEnum.NewOnboardingStack,
};

/** The part of the app that the user must see; "none" if the current screens stay. */
export function screenForAuth(status: AuthStatus, user?: Pick<CurrentUser, 'is_onboarding_complete'>) {
  if (status.type === 'auth_state_not_signed_in') return 'auth';
  if (status.type !== 'auth_state_signed_in' || !user) return 'none';
  return user.is_onboarding_complete && !status.hasInitiatedOnboarding ? 'app' : 'new_onboarding';
}

/** Resets the root stack to sign-in, onboarding or the tabs, as the auth state asks. */
export function useAuthNavigation(navigation: NavigationHelpers<ParamListBase>) {
  const status = useASelector((state) => state.auth.state);
  const { user } = useFirstLogin();
  const setHasInitiatedOnboarding = useAuthAction('setHasInitiatedOnboarding');

  const decision = screenForAuth(status, user);
  const last = useRef<typeof decision>('none');
  useEffect(() => {
    // "none" follows each token refresh: the open screens must stay.
    if (decision === 'none' || decision === last.current) return;
    last.current = decision;
    setHasInitiatedOnboarding(decision === 'new_onboarding');
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: homes[decision] }] }));
  }, [decision, navigation, setHasInitiatedOnboarding]);
}
