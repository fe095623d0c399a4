import type { NotificationResponse } from 'expo-notifications';
import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
} from '@/platform/notifications';

/** What came with a notification. Apple's own pushes carry it elsewhere than those that the app draws. */
function dataOf({ notification: { request } }: NotificationResponse): Record<string, unknown> {
  const { content, trigger } = request;
  return { ...(trigger && 'payload' in trigger && trigger.payload), ...content.data };
}

/** Tells of the pressed notifications in whose data `find` finds something, from the one that opened the app on. */
export function followPresses<Found>(
  find: (data: Record<string, unknown>) => Found | undefined,
  tell: (found: Found) => void,
) {
  const hear = (response: NotificationResponse | null) => {
    const found = response && find(dataOf(response));
    if (!found) return;
    clearLastNotificationResponse(); // or it would open again when the tabs do
    tell(found);
  };
  hear(getLastNotificationResponse());
  const subscription = addNotificationResponseReceivedListener(hear);
  return () => subscription.remove();
}
