import type { Answers, Call, RunningApp } from './running';

/** What the app keeps on the phone: AsyncStorage, and the secure store for secrets. */
export function imitateStorage({ memory }: RunningApp): Answers {
  const { stored, secrets } = memory;
  const ifUnlocked =
    (work: Call): Call =>
    (...args) =>
      memory.isLocked ? args.at(-1)([{ message: 'No access to the existing file' }]) : work(...args);
  return {
    'RNCAsyncStorage.multiGet': ifUnlocked((keys: string[], answer: Call) =>
      answer(
        null,
        keys.map((key) => [key, stored.get(key) ?? null]),
      ),
    ),
    'RNCAsyncStorage.multiSet': ifUnlocked((pairs: [string, string][], answer: Call) => {
      for (const pair of pairs) stored.set(...pair);
      answer(null);
    }),
    'RNCAsyncStorage.multiRemove': ifUnlocked((keys: string[], answer: Call) => {
      for (const key of keys) stored.delete(key);
      answer(null);
    }),
    'RNCAsyncStorage.getAllKeys': ifUnlocked((answer: Call) => answer(null, [...stored.keys()])),

    async 'ExpoSecureStore.getValueWithKeyAsync'(key: string) {
      if (memory.isLocked) throw new Error('User interaction is not allowed');
      return secrets.get(key) ?? null;
    },
    'ExpoSecureStore.setValueWithKeyAsync': async (value: string, key: string) => void secrets.set(key, value),
    'ExpoSecureStore.deleteValueWithKeyAsync': async (key: string) => void secrets.delete(key),
  };
}
