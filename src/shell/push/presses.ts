import type { NotificationResponse } from 'expo-notifications';
import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
} from '@/platform/notifications';

/** The data of a notification. Remote ones on iOS have them in the trigger. */
function dataOf({ notification: { request } }: NotificationResponse): Record<string, unknown> {
  const { content, trigger } = request;
  return { ...(trigger && 'payload' in trigger && trigger.payload), ...content.data };
}

/**
 * Calls `tell` for pressed notifications in whose data `find` finds something, including the one that opened the app.
 */
export function followPresses<Found>(
  find: (data: Record<string, unknown>) => Found | undefined,
  tell: (found: Found) => void,
) {
  const hear = (response: NotificationResponse | null) => {
    const found = response && find(dataOf(response));
    if (!found) return;
    clearLastNotificationResponse(); // otherwise it would open again with the tabs
    tell(found);
  };
  hear(getLastNotificationResponse());
  const subscription = addNotificationResponseReceivedListener(hear);
  return () => subscription.remove();
}
