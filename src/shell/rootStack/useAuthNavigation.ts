import { useApolloClient } from '@apollo/client/react';
import { CommonActions, type NavigationHelpers, type ParamListBase } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { CurrentUser } from '@/data/user/currentUserMapper';
import { RootSNEnum } from '@/navigation/routes';
import { closeUpperOverlays } from '@/platform/overlay';
import { useAuthAction, type AuthStatus } from '@/store/auth/auth';
import type { RootState } from '@/store/root';
import { useASelector } from '@/store/useASelector';
import { isMemberMet } from '../meetMember';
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

/** A member whom start-up has met needs no splash screen. */
export function useFirstRoute() {
  const client = useApolloClient();
  const isSignedIn = !!useStore<RootState>().getState().auth.signedInUserId;
  const [name] = useState(isSignedIn && isMemberMet(client) ? homes.app : RootSNEnum.SplashScreen);
  return name;
}

/** Resets the root stack to sign-in, onboarding or the tabs, as the auth state asks. */
export function useAuthNavigation(navigation: NavigationHelpers<ParamListBase>, firstRoute: string) {
  const status = useASelector((state) => state.auth.state);
  const { user } = useFirstLogin();
  const setHasInitiatedOnboarding = useAuthAction('setHasInitiatedOnboarding');

  const decision = screenForAuth(status, user);
  const last = useRef<typeof decision>(firstRoute === homes.app ? 'app' : 'none');
  useEffect(() => {
    if (decision === 'none' || decision === last.current) return;
    last.current = decision;
    setHasInitiatedOnboarding(decision === 'new_onboarding');
    const open = CommonActions.reset({ index: 0, routes: [{ name: homes[decision] }] });
    void closeUpperOverlays().then(() => decision === last.current && navigation.dispatch(open));
  }, [decision, navigation, setHasInitiatedOnboarding]);
}
