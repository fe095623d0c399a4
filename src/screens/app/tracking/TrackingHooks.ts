import { useEffect, useEffectEvent, useState } from 'react';
import { useMergeNavigation } from '@/navigation/hooks';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';

const ASKING = {
  subtitle: 'Help us improve your app experience',
  body: 'Giving us permission to track your activity allows us to make Joriva as personalized and relevant for you as possible. Tap “Allow” on the next screen and we will continue to make improvements that matter most.',
};
const DENIED = {
  subtitle: 'We will not track your activity',
  body: 'If you would like to change this setting in the future, go to iOS Settings, select Joriva, and turn on “Allow Tracking.”',
};

export function useTracking() {
  const status = useASelector((state) => state.appLifecycle.trackingStatus);
  const requestTracking = useLifecycleAction('requestTracking');
  const { goBack } = useMergeNavigation();
  const [dismiss, setDismiss] = useState(false);
  if (status === 'denied' && !dismiss) setDismiss(true);

  const isDecided = status !== 'denied' && status !== 'not-determined';
  const close = useEffectEvent(() => goBack());
  useEffect(() => {
    if (isDecided) close();
  }, [isDecided]);
  return { ...(dismiss ? DENIED : ASKING), dismiss, onPress: dismiss ? goBack : () => requestTracking() };
}
