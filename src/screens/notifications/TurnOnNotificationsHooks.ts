import { useEffect, useEffectEvent } from 'react';
import { useUser } from '@/data/user/currentUser';
import { useMergeNavigation } from '@/navigation/hooks';
import { useNotificationPermission } from '@/data/notification/useNotificationPermission';
import { ALL_ON, usePreferences } from './usePreferences';

export function useTurnOnHooks() {
  const { goBack } = useMergeNavigation();
  const userId = useUser().user?.id;
  const { save } = usePreferences();
  const { isAllowed, isBlocked, isRegistered, register, openSystemSettings } = useNotificationPermission();

  const finish = useEffectEvent(() => {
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
