/*
 * Puts the stored credentials into states that are hard to reach by hand: an expired access token,
 * both tokens expired, or no refresh token. Each setup merges its tokens into what is already
 * stored, so someone must have signed in before.
 */
import { ACCESS_TOKEN_KEY } from '@/services/credentials';
import { settings } from '@/services/settings';
import type { AuthCredentials, DeviceStorage } from '@/services/types';

/** Changes the stored credentials, which the next start reads. `undefined` removes a field. */
async function change(storage: DeviceStorage, tokens: Partial<AuthCredentials>) {
  const text = await storage.getItem(ACCESS_TOKEN_KEY);
  if (!text) throw new Error('No auth_credentials found');
  // Later keys win, so untouched fields such as scope survive.
  await storage.setItem(ACCESS_TOKEN_KEY, JSON.stringify({ ...JSON.parse(text), ...tokens }));
}

const { access: accessToken, refresh: refreshToken } = settings.expiredTokens;

export const writeExpiredAuthToken = (storage: DeviceStorage) => change(storage, { accessToken });
export const setupForExpiredRefreshToken = (storage: DeviceStorage) => change(storage, { accessToken, refreshToken });
export const setupForMissingRefreshToken = (storage: DeviceStorage) =>
  change(storage, { accessToken, refreshToken: undefined });
