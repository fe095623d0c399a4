import { useEffect, useEffectEvent, useRef } from 'react';
import { useUser } from '@/data/user/currentUser';
import { useMergeNavigation } from '@/navigation/hooks';
import { ModalStackEnum } from '@/navigation/routes';
import { isWriting } from '@/platform/writing';
import { useAppServices } from '@/services/appServices';
import { useNotificationAction } from '@/store/notification/notification';
import { useASelector } from '@/store/useASelector';

/** Whether to ask again after `gap` sessions: each wait is a little more than twice the last, the first is `step` long. */
export const makeDecay = (step: number) => (gap: number) => {
  const doubled = gap / step + 1;
  return gap > 0 && Number.isInteger(doubled) && (doubled & (doubled - 1)) === 0; // a power of two
};
const shouldTrigger = makeDecay(3);

/** Registers the device for pushes in each session, or asks now and then those who don't allow them. */
export function useSessionForNotification() {
  const { asyncStorage } = useAppServices();
  const { user } = useUser();
  const { navigate } = useMergeNavigation();
  const sessions = useASelector(({ appLifecycle }) => appLifecycle.sessions);
  const permission = useASelector(({ notification }) => notification.hasPermission);
  const startingSession = useASelector(({ notification }) => notification.startingSession);
  const checkPermissions = useNotificationAction('checkPermissions');
  const registerOnce = useNotificationAction('registerOnce');
  const setStartingSession = useNotificationAction('setStartingSession');
  const isRegistered = useRef(false);

  const register = () => {
    // Once: a registration that fails makes the permission unknown again.
    if (user?.notification_preferences.push && !isRegistered.current) registerOnce({ userId: user.id });
    isRegistered.current = true;
    setStartingSession(sessions);
  };

  const ask = async () => {
    isRegistered.current = false;
    if (!shouldTrigger(sessions - startingSession)) return;
    if ((await asyncStorage.getItem('disable_popups')) !== null || isWriting()) return;
    navigate(ModalStackEnum.TurnOnNotificationsModal);
  };

  const follow = useEffectEvent(() => {
    if (permission === 'dontknow') return checkPermissions(); // the prompt is not for those who allow pushes
    if (permission === 'granted' || permission === 'limited') return register();
    ask().catch(() => {}); // the next session asks again
  });
  useEffect(() => {
    if (sessions) follow();
  }, [sessions, permission]);
}
