import { site } from '@/services/settings';

function resolve(link: string) {
  try {
    // Messages are written for the public site, whatever stack the app runs against.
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

/** The address under "link" in a part of a message: a record, or one written as JSON. */
export function extractLink(part: unknown): string | undefined {
  if (typeof part === 'string') return extractLink(parse(part));
  if (typeof part !== 'object' || part === null || !Object.hasOwn(part, 'link') || !('link' in part)) return undefined;
  return typeof part.link === 'string' ? resolve(part.link) : undefined;
}
