import AsyncStorage from '@react-native-async-storage/async-storage';
import type { RemoteMessage } from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import { AndroidImportance, scheduleNotificationAsync, setNotificationChannelAsync } from '@/platform/notifications';
import { isSignedIn } from '@/services/credentials';

const STORED = 'lastNotification';
/** Where cloud messaging puts the pushes that the system shows. */
const CHANNEL = 'fcm_fallback_notification_channel';
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Names the pushes in Android's settings, which would call them "Miscellaneous". */
export const namePushes = () =>
  setNotificationChannelAsync(CHANNEL, { name: 'Community', importance: AndroidImportance.DEFAULT });

/**
 * Android doesn't show the messaging platform's pushes, which are only data, so the app does. Returns whether that is all
 * to be done with the message. One that comes after the sign-out is for nobody.
 */
export async function drawPlatformPush({ data }: RemoteMessage) {
  if (!(await isSignedIn())) return true;
  if (!data?.itbl || Platform.OS !== 'android') return false;
  const content = { title: textOf(data.title), body: textOf(data.body), data };
  await namePushes();
  await scheduleNotificationAsync({ content, trigger: { channelId: CHANNEL } });
  return true;
}

/** Stores a message that has started the scripts without a screen. It opens with the app. */
export async function keepForLater(message: RemoteMessage) {
  if (!(await drawPlatformPush(message))) await AsyncStorage.setItem(STORED, JSON.stringify(message));
}

export const forgetStored = () => AsyncStorage.removeItem(STORED);

export async function takeStored(): Promise<RemoteMessage | undefined> {
  const text = await AsyncStorage.getItem(STORED);
  if (!text) return undefined;
  await forgetStored();
  return JSON.parse(text);
}
