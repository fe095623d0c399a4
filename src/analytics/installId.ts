import AsyncStorage from '@react-native-async-storage/async-storage';
import { uuid } from '@/base/uuid';

async function readOrMake(key: string) {
  const stored = await AsyncStorage.getItem(key);
  if (stored) return stored;
  const id = uuid();
  await AsyncStorage.setItem(key, id);
  return id;
}

const reading = new Map<string, Promise<string>>();

/** An id that stays until the app is uninstalled. Calls made while it is being created share the result. */
export function installId(key: 'device_uid' | 'USER_UNIQUE_ID') {
  const id = reading.get(key) ?? readOrMake(key).finally(() => reading.delete(key));
  reading.set(key, id);
  return id;
}

/** The user's id at the collector. The organisation's web pages get it too. */
export const getUniqueId = () => installId('USER_UNIQUE_ID');
