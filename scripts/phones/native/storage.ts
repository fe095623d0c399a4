import type { Answers, Call, RunningApp } from './running';

/** What the app keeps on the phone: AsyncStorage, and the secure store for secrets. */
export function imitateStorage({ memory: { stored, secrets } }: RunningApp): Answers {
  return {
    'RNCAsyncStorage.multiGet': (keys: string[], answer: Call) =>
      answer(
        null,
        keys.map((key) => [key, stored.get(key) ?? null]),
      ),
    'RNCAsyncStorage.multiSet': (pairs: [string, string][], answer: Call) => {
      for (const pair of pairs) stored.set(...pair);
      answer(null);
    },
    'RNCAsyncStorage.multiRemove': (keys: string[], answer: Call) => {
      for (const key of keys) stored.delete(key);
      answer(null);
    },
    'RNCAsyncStorage.getAllKeys': (answer: Call) => answer(null, [...stored.keys()]),

    'ExpoSecureStore.getValueWithKeyAsync': async (key: string) => secrets.get(key) ?? null,
    'ExpoSecureStore.setValueWithKeyAsync': async (value: string, key: string) => void secrets.set(key, value),
    'ExpoSecureStore.deleteValueWithKeyAsync': async (key: string) => void secrets.delete(key),
  };
}
