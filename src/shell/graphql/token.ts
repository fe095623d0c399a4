import { sha1 } from '@/platform/digest';

type Claims = { sub?: string; exp?: number };

export const MARGIN = 60_000; // ms: a token about to expire might not outlive the request

/** What a token says about itself; nothing when it can't be read. */
export function jwtDecode(token?: string): Claims | undefined {
  try {
    return JSON.parse(atob(token!.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/')));
  } catch {
    return undefined;
  }
}

/** Whether the token runs out within `margin` ms. One that can't be read counts as expired. */
export const accessTokenExpired = (token: string, margin: number) =>
  (jwtDecode(token)?.exp ?? 0) < (Date.now() + margin) / 1000;

/** Names a token in logs, which never hold the token itself. */
export async function debugId(token?: string) {
  if (!token) return 'no token';
  return (await sha1(token)).slice(0, 8);
}
