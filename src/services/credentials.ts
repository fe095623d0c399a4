import * as secureStore from '@/platform/secureStore';
import type { AuthCredentials, DeviceStorage } from './types';

/** The key of the credentials record, in secure storage only. */
export const ACCESS_TOKEN_KEY = 'auth_credentials_v4';

const device: DeviceStorage = {
  getItem: secureStore.getItemAsync,
  setItem: secureStore.setItemAsync,
  removeItem: secureStore.deleteItemAsync,
};
let storage = device;

/** The mock scenarios keep credentials in memory; without a storage, the device's own takes over again. */
export const setCredentialsStorage = (standIn = device) => {
  storage = standIn;
};

// One after another: a removal asked for after a write must not overtake it.
let last: Promise<unknown> = Promise.resolve();
const inTurn = <Result>(work: () => Promise<Result>) => {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
};

/** The stored record as text, or null. `plain`: the device storage, where earlier versions left it; it moves from there. */
export const readCredentials = (plain: DeviceStorage) =>
  inTurn(async () => {
    const text = await storage.getItem(ACCESS_TOKEN_KEY);
    if (text) return text;
    const earlier = await plain.getItem(ACCESS_TOKEN_KEY);
    if (earlier) {
      await storage.setItem(ACCESS_TOKEN_KEY, earlier);
      await plain.removeItem(ACCESS_TOKEN_KEY);
    }
    return earlier;
  });

export const storeCredentials = (credentials: AuthCredentials) =>
  inTurn(() => storage.setItem(ACCESS_TOKEN_KEY, JSON.stringify(credentials)));

export const removeCredentials = () => inTurn(() => storage.removeItem(ACCESS_TOKEN_KEY));
