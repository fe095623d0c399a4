import type { Notification } from 'expo-notifications';
import { useEffect } from 'react';
import { useDeepLink } from '@/navigation/deepLinksContainer';
import { linkWithin } from '@/navigation/deepLinks';
import { setNotificationHandler } from '@/platform/notifications';
import { useNotificationAction } from '@/store/notification/notification';
import { useASelector } from '@/store/useASelector';
import { followPresses } from './presses';

/** Only the app's own reminders have this link. */
const linkOf = ({ deepLink }: Record<string, unknown>) => (typeof deepLink === 'string' ? deepLink : undefined);

/** Decides what the system shows while the app is open: only reminders. */
const letThrough = async ({ request }: Notification) => {
  const isReminder = !!linkOf(request.content.data ?? {});
  return { shouldShowBanner: isReminder, shouldShowList: isReminder, shouldPlaySound: false, shouldSetBadge: false };
};

const NOTIFICATIONS = linkWithin({ type: 'profile', section: 'notifications' });

/** Opens pressed reminders, and the pushes waiting in the store. */
export function useNotification() {
  const { onDeepLink } = useDeepLink();
  useEffect(() => setNotificationHandler({ handleNotification: letThrough }), []);
  useEffect(() => followPresses(linkOf, onDeepLink), [onDeepLink]);

  const pending = useASelector(({ notification }) => notification.pending);
  const popPending = useNotificationAction('popPending');
  const userId = useASelector(({ auth }) => auth.signedInUserId);
  useEffect(() => {
    const [oldest] = pending;
    if (!oldest || !userId) return;
    popPending();
    if (oldest.type === 'Opened' && (oldest.userId ?? userId) === userId) onDeepLink(oldest.link ?? NOTIFICATIONS);
  }, [pending, userId, popPending, onDeepLink]);
}
