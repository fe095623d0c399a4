import type { Fields } from './fields';

type Reader = (attributes: never) => unknown;
type ReadBy<F extends Fields> = [Extract<F[keyof F], Reader>] extends [(attributes: infer Read) => unknown] ? Read : {};
type Read<Handler, Part extends 'data' | 'site' | 'account'> = Handler extends { [P in Part]: infer F extends Fields }
  ? ReadBy<F>
  : {};

type Guarded<Guard> = Guard extends ((value: unknown) => value is infer Kind) ? Kind : never;
/** Every event has the signed-in member's address anyway. */
type Given = 'email';
type Obligatory<Guards> = {
  [N in keyof Guards as undefined extends Guarded<Guards[N]> ? never : Exclude<N, Given>]: Guarded<Guards[N]>;
};
type Needs<Handler> = Handler extends { needs: infer Guards }
  ? Obligatory<Guards> & { [N in keyof Guards]?: Guarded<Guards[N]> }
  : {};

/** The attributes that a handler reads. Those in its `needs` are required. */
export type AttributesOf<Handler> = Needs<Handler> &
  Omit<Read<Handler, 'data'> & Read<Handler, 'site'> & Read<Handler, 'account'>, keyof Needs<Handler>>;
