import { sha1 } from '@/platform/digest';
import type { AuthCredentials } from '@/services/types';

type Claims = { sub?: string; email?: string; iat?: number; exp?: number };

export const EXPIRY_MARGIN_MS = 60_000; // a token about to expire could become invalid on the way

/** The claims in a token; undefined if it can't be read. */
export function jwtDecode(token?: string): Claims | undefined {
  try {
    return JSON.parse(atob(token!.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/')));
  } catch {
    return undefined;
  }
}

/**
 * Whether the access token expires within `margin` ms. An unreadable one counts as expired. A slow clock reaches `exp` too
 * late, so the token's life is also counted from its arrival.
 */
export function accessTokenExpired({ accessToken, receivedAt = Infinity }: AuthCredentials, margin: number) {
  const { iat = 0, exp = 0 } = jwtDecode(accessToken) ?? {};
  return Math.min(exp, receivedAt / 1000 + exp - iat) < (Date.now() + margin) / 1000;
}

/** A short hash to tell tokens apart in logs, which must never hold the tokens. */
export async function debugId(token?: string) {
  if (!token) return 'no token';
  return (await sha1(token)).slice(0, 8);
}
