import type { World } from './world';

export type Call = {
  method: string;
  path: string;
  query: URLSearchParams;
  /** Names as browsers send them, in small letters. */
  headers: Record<string, string | undefined>;
  body: Uint8Array<ArrayBuffer>;
  /** What the addresses in answers begin with. */
  origin: string;
  world: World;
};

/** `body`: text, bytes, or a value to be sent as JSON. */
export type Answer = { status?: number; type?: string; body: unknown };

export const textOf = ({ body }: Pick<Call, 'body'>) => new TextDecoder().decode(body);

/** The JSON of a request, a record or a list; a record without fields where there is none. */
export function jsonOf(call: Pick<Call, 'body'>) {
  try {
    const value = JSON.parse(textOf(call) || '{}');
    if (value instanceof Object) return value;
  } catch {
    // told below
  }
  throw new BadRequest('The request is not valid JSON.');
}

export class BadRequest extends Error {}
