import AsyncStorage from '@react-native-async-storage/async-storage';
import type { RemoteMessage } from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import { scheduleNotificationAsync } from '@/platform/notifications';

const STORED = 'lastNotification';
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** On Android, pushes of the messaging platform bring only data: the app itself shows them. Tells whether it was one. */
export async function drawPlatformPush({ data }: RemoteMessage) {
  if (!data?.itbl || Platform.OS !== 'android') return false;
  const content = { title: textOf(data.title), body: textOf(data.body), data };
  await scheduleNotificationAsync({ content, trigger: null });
  return true;
}

/** For a message that has started the app's scripts without a screen: it opens when the app does. */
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
