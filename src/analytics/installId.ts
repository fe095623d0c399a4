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

/** An id kept for the life of this installation. All who ask while it is being made get the same. */
export function installId(key: 'device_uid' | 'USER_UNIQUE_ID') {
  const id = reading.get(key) ?? readOrMake(key).finally(() => reading.delete(key));
  reading.set(key, id);
  return id;
}

/** The user's id at the collector, also for the organisation's pages that the app shows. */
export const getUniqueId = () => installId('USER_UNIQUE_ID');
