import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDebugMenu } from '@/devtools/unlock/useDebugMenu';
import { useMergeNavigation } from '@/navigation/hooks';
import { AuthStackEnum, ModalStackEnum } from '@/navigation/routes';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';

export function useAuthWelcome() {
  const { navigate } = useMergeNavigation();
  const { onPressOverride, ...dialog } = useDebugMenu();
  const reset = useLifecycleAction('reset');
  const reportFullyDrawn = useLifecycleAction('reportFullyDrawn');
  const recordRouteChange = useAnalyticsAction('recordRouteChange');

  useEffect(() => {
    reportFullyDrawn();
    recordRouteChange('auth-welcome-screen');
  }, [reportFullyDrawn, recordRouteChange]);
  useFocusEffect(reset); // clears what the last member or a cancelled sign-up has left

  return {
    ...dialog,
    wasForcedOut: useASelector(({ auth }) => auth.wasForcedOut),
    debugStorybookTap: onPressOverride,
    onSignUp: () => navigate(AuthStackEnum.JoinCommunityScreen),
    onLogin: () => navigate(AuthStackEnum.EmailSignInScreen),
  };
}

/** Explains tracking to members whom the system hasn't asked yet. */
export function useTracking() {
  const { navigate } = useMergeNavigation();
  const isUndecided = useASelector(({ appLifecycle }) => appLifecycle.trackingStatus === 'not-determined');
  useEffect(() => {
    if (isUndecided) navigate(ModalStackEnum.TrackingScreen);
  }, [isUndecided, navigate]);
}
