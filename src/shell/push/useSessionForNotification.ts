import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useUser } from '@/data/user/currentUser';
import { useMergeNavigation } from '@/navigation/hooks';
import { useIsHomeReady } from '@/navigation/prompts';
import { ModalStackEnum } from '@/navigation/routes';
import { isBusy } from '@/platform/overlay';
import { useAppServices } from '@/services/appServices';
import { useNotificationAction } from '@/store/notification/notification';
import { useASelector } from '@/store/useASelector';

/** Whether to ask again after `gap` sessions: after 1, 3, 7, 15 … times `step`. */
export const makeDecay = (step: number) => (gap: number) => {
  const doubled = gap / step + 1;
  return gap > 0 && Number.isInteger(doubled) && (doubled & (doubled - 1)) === 0; // a power of two
};
const shouldTrigger = makeDecay(3);

/** Opens the prompt once, when the member is on the home screen: not over what a link has opened. */
function useAskForNotifications(isDue: boolean) {
  const { asyncStorage } = useAppServices();
  const { navigate } = useMergeNavigation();
  const [hasAsked, setHasAsked] = useState(false);
  const isTime = useIsHomeReady() && isDue && !hasAsked;

  const open = useEffectEvent(() => {
    setHasAsked(true);
    navigate(ModalStackEnum.TurnOnNotificationsModal);
  });
  useEffect(() => {
    if (!isTime) return;
    let isOver = false;
    asyncStorage.getItem('disable_popups').then(
      (mark) => mark === null && !isOver && !isBusy() && open(),
      () => {}, // the next session asks again
    );
    return () => {
      isOver = true;
    };
  }, [isTime, asyncStorage]);
}

/** In each session, registers the device for pushes, or now and then asks members who don't allow them. */
export function useSessionForNotification() {
  const { user } = useUser();
  const sessions = useASelector(({ appLifecycle }) => appLifecycle.sessions);
  const permission = useASelector(({ notification }) => notification.hasPermission);
  const startingSession = useASelector(({ notification }) => notification.startingSession);
  const checkPermissions = useNotificationAction('checkPermissions');
  const registerOnce = useNotificationAction('registerOnce');
  const setStartingSession = useNotificationAction('setStartingSession');
  const isRegistered = useRef(false);

  const register = () => {
    // Only once: a failed registration resets the permission, which would start it again.
    if (user?.notification_preferences.push && !isRegistered.current) registerOnce({ userId: user.id });
    isRegistered.current = true;
    setStartingSession(sessions);
  };

  const follow = useEffectEvent(() => {
    if (permission === 'dontknow') return checkPermissions(); // find out first whether pushes are allowed
    if (permission === 'granted' || permission === 'limited') return register();
    isRegistered.current = false;
  });
  useEffect(() => {
    if (sessions) follow();
  }, [sessions, permission]);

  const isRefused = !['dontknow', 'granted', 'limited'].includes(permission);
  const isDue = sessions > 0 && isRefused && shouldTrigger(sessions - startingSession);
  useAskForNotifications(isDue);
}
