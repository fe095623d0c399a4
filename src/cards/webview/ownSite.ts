import { localServer, settings } from '@/services/settings';

const { siteDomain } = settings;

function read(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

const isOwn = ({ hostname }: URL) => !!siteDomain && `.${hostname.toLowerCase()}`.endsWith(`.${siteDomain}`);

/**
 * Tells the organisation's site that the page is shown in the app, and on which device. Other addresses don't change.
 */
export function markAddress(address: string, deviceId: string) {
  const url = read(address);
  if (!url || !isOwn(url)) return address;
  const [, page, query, fragment = ''] = /^([^?#]*)\??([^#]*)(#.*)?$/s.exec(address)!;
  const parameters = new URLSearchParams(query);
  parameters.set('from', 'app');
  parameters.set('_sp', deviceId);
  const pairs = Array.from(parameters, (pair) => pair.map(encodeURIComponent).join('='));
  return `${page}?${pairs.join('&')}${fragment}`;
}

export type Tokens = { idToken: string | null; accessToken: string | null };

/**
 * The script that signs a page of the organisation's site in. Undefined for other sites and for insecure connections.
 */
export function signInScript(address: string, { idToken, accessToken }: Tokens) {
  const url = read(address);
  if (!url || !isOwn(url) || !(url.protocol === 'https:' || url.origin === localServer)) return;
  const place = `; Domain=${siteDomain}; Path=/${url.protocol === 'https:' ? '; Secure' : ''}`;
  const cookies = Object.entries({ 'user-token': idToken, 'user-jwt': accessToken })
    .filter(([, token]) => token)
    .map(([name, token]) => `document.cookie = ${JSON.stringify(`${name}=${token}${place}`)};`);
  // The web view may already show another page, which can imitate much, but not its origin.
  if (cookies.length) return `if (location.origin === ${JSON.stringify(url.origin)}) { ${cookies.join(' ')} } true;`;
}

/** Removes the member's cookies from the organisation's site. */
export const signOutScript = `for (const name of ['user-token', 'user-jwt'])
  document.cookie = name + '=; Max-Age=0; Domain=${siteDomain}; Path=/';
true;`;
