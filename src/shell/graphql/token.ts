import { sha1 } from '@/platform/digest';

type Claims = { sub?: string; email?: string; exp?: number };

export const EXPIRY_MARGIN_MS = 60_000; // a token about to expire could become invalid on the way

/** The claims in a token; undefined if it can't be read. */
export function jwtDecode(token?: string): Claims | undefined {
  try {
    return JSON.parse(atob(token!.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/')));
  } catch {
    return undefined;
  }
}

/** Whether the token expires within `margin` ms. An unreadable one counts as expired. */
export const accessTokenExpired = (token: string, margin: number) =>
  (jwtDecode(token)?.exp ?? 0) < (Date.now() + margin) / 1000;

/** A short hash to tell tokens apart in logs, which must never hold the tokens. */
export async function debugId(token?: string) {
  if (!token) return 'no token';
  return (await sha1(token)).slice(0, 8);
}
