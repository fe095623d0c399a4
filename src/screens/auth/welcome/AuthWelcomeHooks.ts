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
  useFocusEffect(reset); // nothing of the last member, or of an attempt given up, may stay

  return {
    ...dialog,
    wasForcedOut: useASelector(({ auth }) => auth.wasForcedOut),
    debugStorybookTap: onPressOverride,
    onSignUp: () => navigate(AuthStackEnum.JoinCommunityScreen),
    onLogin: () => navigate(AuthStackEnum.EmailSignInScreen),
  };
}

/** Explains tracking to those whom the device has not yet asked about it. */
export function useTracking() {
  const { navigate } = useMergeNavigation();
  const isUndecided = useASelector(({ appLifecycle }) => appLifecycle.trackingStatus === 'not-determined');
  useEffect(() => {
    if (isUndecided) navigate(ModalStackEnum.TrackingScreen);
  }, [isUndecided, navigate]);
}
