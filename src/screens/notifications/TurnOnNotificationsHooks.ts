import { useEffect, useEffectEvent, useRef } from 'react';
import { useUser } from '@/data/user/currentUser';
import { useMergeNavigation } from '@/navigation/hooks';
import { useNotificationPermission } from '@/data/notification/useNotificationPermission';
import { ALL_ON, usePreferences } from './usePreferences';

export function useTurnOnHooks() {
  const { goBack } = useMergeNavigation();
  const userId = useUser().user?.id;
  const { save } = usePreferences();
  const { isAllowed, isBlocked, isRegistered, register, openSystemSettings } = useNotificationPermission();

  const isFinished = useRef(false); // without a push token, the permission counts as unknown again and again
  const finish = useEffectEvent(() => {
    if (isFinished.current) return;
    isFinished.current = true;
    if (!isRegistered) register(); // needed if the member has allowed them in the system's settings
    void save(ALL_ON);
    goBack();
  });
  useEffect(() => {
    if (isAllowed && userId) finish();
  }, [isAllowed, userId]);

  const onConfirm = () => {
    if (isBlocked) openSystemSettings();
    register();
  };
  return { onConfirm, onCancel: goBack };
}
