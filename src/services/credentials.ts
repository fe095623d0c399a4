import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { makeQueue } from '@/base/makeQueue';
import * as secureStore from '@/platform/secureStore';
import type { AuthCredentials, DeviceStorage } from './types';

/** The key of the credentials record, in secure storage only. */
export const ACCESS_TOKEN_KEY = 'auth_credentials_v4';

/** The device's own. Stories and the mock scenarios have another one, in memory. */
export const secureStorage: DeviceStorage = {
  getItem: secureStore.getItemAsync,
  setItem: secureStore.setItemAsync,
  removeItem: secureStore.deleteItemAsync,
};

const inTurn = makeQueue(); // a removal must not end before an earlier write

/** The device storage. Stand-ins don't list what they hold. */
type Plain = DeviceStorage & { getAllKeys?: () => Promise<readonly string[]> };

/** When an iPhone deletes an app, it keeps what is in secure storage. Installed again, the app has nothing else. */
const isInstalledAnew = async (plain: Plain) =>
  Platform.OS === 'ios' && (await plain.getAllKeys?.().catch(() => undefined))?.length === 0;

/**
 * The stored record as text, or null. Earlier versions kept it in `plain`, the device storage: it is moved from there.
 */
export const readCredentials = (secure: DeviceStorage, plain: Plain) =>
  inTurn(async () => {
    const [isNew, text] = await Promise.all([isInstalledAnew(plain), secure.getItem(ACCESS_TOKEN_KEY)]);
    if (isNew) await secure.removeItem(ACCESS_TOKEN_KEY);
    else if (text) return text;
    const earlier = await plain.getItem(ACCESS_TOKEN_KEY);
    if (earlier) {
      await secure.setItem(ACCESS_TOKEN_KEY, earlier);
      await plain.removeItem(ACCESS_TOKEN_KEY);
    }
    return earlier;
  });

export const storeCredentials = (secure: DeviceStorage, credentials: AuthCredentials) =>
  inTurn(() => secure.setItem(ACCESS_TOKEN_KEY, JSON.stringify(credentials)));

export const removeCredentials = (secure: DeviceStorage) => inTurn(() => secure.removeItem(ACCESS_TOKEN_KEY));

/** Also for scripts that a push has started while the app was closed. */
export const isSignedIn = () =>
  readCredentials(secureStorage, AsyncStorage).then(
    (text) => !!text,
    () => false,
  );
