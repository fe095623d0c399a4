import { allow } from './device';
import type { Answers, RunningApp } from './running';

/** The app's reminders, and pushes: those of the phone's maker and those of cloud messaging. */
export function imitateNotifications({ memory }: RunningApp): Answers {
  const { reminders } = memory;
  return {
    'ExpoNotificationPermissionsModule.getPermissionsAsync': allow,
    'ExpoNotificationPermissionsModule.requestPermissionsAsync': allow,
    'ExpoNotificationsEmitter.getLastNotificationResponse': () => memory.pressed,
    'ExpoNotificationsEmitter.clearLastNotificationResponse': () => void (memory.pressed = null),
    'ExpoNotificationScheduler.getAllScheduledNotificationsAsync': async () => [...reminders.values()],
    'ExpoNotificationScheduler.cancelScheduledNotificationAsync': async (id: string) => void reminders.delete(id),
    'ExpoNotificationScheduler.scheduleNotificationAsync': async (id: string, content: object, trigger: object) => {
      reminders.set(id, { identifier: id, content, trigger });
      return id;
    },
    'ExpoPushTokenManager.getDevicePushTokenAsync': async () => 'device',

    'NativeRNFBTurboApp.getConstants': () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      FIREBASE_RAW_JSON: '{}',
    }),
    'NativeRNFBTurboUtils.androidGetPlayServicesStatus': async () => ({ isAvailable: true }),
    'NativeRNFBTurboMessaging.getToken': async () => 'cloud',
  };
}
