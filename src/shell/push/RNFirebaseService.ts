import type { RemoteMessage } from '@react-native-firebase/messaging';
import { AppState, Platform } from 'react-native';
import { Observable } from 'rxjs';
import { requestPermissionsAsync } from '@/platform/notifications';
import { cloudMessaging } from '@/services/cloudMessaging';
import type { DeviceToken, NotificationService, ReceivedNotification } from '@/services/types';
import { drawPlatformPush, forgetStored, namePushes, takeStored } from './background';
import { extractLink } from './extractLink';

const convertNotification = (
  type: ReceivedNotification['type'],
  { notification, fcmOptions, data, messageId }: RemoteMessage,
): ReceivedNotification => ({
  title: notification?.title ?? 'Missing title',
  body: notification?.body ?? 'Missing body',
  link: extractLink(notification?.android) ?? extractLink(fcmOptions) ?? extractLink(data),
  identifier: messageId,
  type,
});

/** Receives the organisation's own pushes through cloud messaging. */
export class RNFirebaseService implements NotificationService {
  readonly name = 'Firebase Cloud Messaging Notification Service';

  async didRegister(): Promise<DeviceToken | undefined> {
    if (!(await cloudMessaging.isSupported())) return undefined;
    await namePushes();
    await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } });
    const token = await cloudMessaging.getToken();
    if (!token) throw new Error('Error registering push token');
    return { token, platform: Platform.OS === 'android' ? 'ANDROID' : 'FCM' };
  }

  async unregister() {
    if (await cloudMessaging.isSupported()) await cloudMessaging.deleteToken();
  }

  async updateUser() {}

  pushNotification() {
    return new Observable<ReceivedNotification>((subscriber) => {
      let last: string | undefined;
      const open = (message: RemoteMessage) => {
        if (message.messageId && message.messageId === last) return; // a press can be reported twice
        last = message.messageId;
        subscriber.next(convertNotification('Opened', message));
      };
      const press = (message: RemoteMessage) => {
        open(message);
        forgetStored().catch(() => {}); // the user has pressed another one
      };
      const openStored = () =>
        takeStored().then(
          (message) => message && open(message),
          () => {},
        );

      cloudMessaging.onMessage((message) => subscriber.next(convertNotification('ReceivedForeground', message)));
      const stop = cloudMessaging.onNotificationOpenedApp((message) => {
        press(message);
        // Android holds it until it is asked for. The next screens would get it instead of the press that opens them.
        cloudMessaging.getInitialNotification().catch(() => {});
      });
      cloudMessaging.setBackgroundMessageHandler(drawPlatformPush); // the system shows all other pushes
      void cloudMessaging
        .getInitialNotification()
        .catch(() => null)
        .then((pressed) => (pressed ? press(pressed) : openStored()));

      const subscription = AppState.addEventListener('change', (state) => state === 'active' && void openStored());
      return () => {
        stop?.();
        subscription.remove();
      };
    });
  }
}
