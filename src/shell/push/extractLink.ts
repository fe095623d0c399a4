import { site } from '@/services/settings';

function resolve(link: string) {
  try {
    // Relative links belong to the public site, whichever back-end stack the app uses.
    return new URL(link, `${site}/community-app/`).href;
  } catch {
    return undefined; // not a valid address
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The address in the field "link" of a record, or of a record as JSON text. */
export function extractLink(part: unknown): string | undefined {
  if (typeof part === 'string') return extractLink(parse(part));
  if (typeof part !== 'object' || part === null || !Object.hasOwn(part, 'link') || !('link' in part)) return undefined;
  return typeof part.link === 'string' ? resolve(part.link) : undefined;
}
