import type { World } from './world';

export type Call = {
  method: string;
  path: string;
  query: URLSearchParams;
  /** By name in lower case. */
  headers: Record<string, string | undefined>;
  body: Uint8Array<ArrayBuffer>;
  /** The start of the addresses that answers hold. */
  origin: string;
  world: World;
};

/** `body`: text, bytes, or a value to be sent as JSON. */
export type Answer = { status?: number; type?: string; body: unknown };

export const textOf = ({ body }: Pick<Call, 'body'>) => new TextDecoder().decode(body);

/** The JSON value of a request; {} if there is no body. */
export function jsonOf(call: Pick<Call, 'body'>) {
  try {
    const value = JSON.parse(textOf(call) || '{}');
    if (value instanceof Object) return value;
  } catch {
    // thrown below
  }
  throw new BadRequest('The request is not valid JSON.');
}

export class BadRequest extends Error {}
