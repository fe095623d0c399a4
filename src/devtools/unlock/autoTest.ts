import AsyncStorage from '@react-native-async-storage/async-storage';
import type { DataDogClient } from '@/services/monitoring';

const KEY = 'is_auto_test';

export const readAutoTest = () => AsyncStorage.getItem(KEY);

/** Marks this device's monitoring data as those of an automatic test, now and in later runs, or ends that. */
export function setAutoTestStorageDataDog(client: DataDogClient | undefined, mode: 'set' | 'clear' = 'set') {
  const isSet = mode === 'set';
  const stored = isSet ? AsyncStorage.setItem(KEY, 'true') : AsyncStorage.removeItem(KEY);
  stored.then(() => client?.setAttributes({ isAutoTest: isSet })).catch(() => {});
}
