import { useEffect } from 'react';
import { useDeepLink } from '@/navigation/deepLinksContainer';
import { useNotificationAction } from '@/store/notification/notification';
import { useASelector } from '@/store/useASelector';
import { followPresses } from './presses';

const NOTIFICATIONS = '/community-app/profile/notifications';

/** Opens what the user has pressed: the app's own reminders, and the pushes that wait in the store. */
export function useNotification() {
  const { onDeepLink } = useDeepLink();
  useEffect(
    () => followPresses(({ deepLink }) => (typeof deepLink === 'string' ? deepLink : undefined), onDeepLink),
    [onDeepLink],
  );

  const pending = useASelector(({ notification }) => notification.pending);
  const popPending = useNotificationAction('popPending');
  useEffect(() => {
    const [oldest] = pending;
    if (!oldest) return;
    popPending();
    if (oldest.type === 'Opened') onDeepLink(oldest.link ?? NOTIFICATIONS);
  }, [pending, popPending, onDeepLink]);
}
