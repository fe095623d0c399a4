import AsyncStorage from '@react-native-async-storage/async-storage';
import type { RemoteMessage } from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import { scheduleNotificationAsync } from '@/platform/notifications';

const STORED = 'lastNotification';
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/**
 * Android doesn't show the messaging platform's pushes, which are only data, so the app does. Returns whether it was
 * one.
 */
export async function drawPlatformPush({ data }: RemoteMessage) {
  if (!data?.itbl || Platform.OS !== 'android') return false;
  const content = { title: textOf(data.title), body: textOf(data.body), data };
  await scheduleNotificationAsync({ content, trigger: null });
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
