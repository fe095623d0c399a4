import { isDevReason, isUndefined, makeReason, type DevReason, type Mapped } from './devReasons';

type Valid<Value> = NonNullable<Exclude<Value, DevReason>>;

// Not an Error: collecting a stack trace is slow.
class Refusal {
  constructor(readonly reason: string) {}
}

/** Refuses the record that is being built. */
export function refuse(reason: string): never {
  throw new Refusal(reason);
}

/**
 * A part that the record can't do without: neither missing nor empty, nor refused by its own mapper.
 * `invalid` words the last case; `missing` serves where it is left out.
 */
export function required<Value>(value: Value, missing: string, invalid?: (reason: string) => string): Valid<Value> {
  if (isDevReason(value)) refuse(invalid?.(value.__dev__reason) ?? missing);
  if (value === null || value === undefined || value === '') refuse(missing);
  return value as Valid<Value>;
}

/** A part that the record leaves out when it is missing or invalid. */
export const optional = <Value>(value: Value): Valid<Value> | undefined =>
  value === null || isDevReason(value) ? undefined : (value as Valid<Value>);

/**
 * Makes a mapper: an absent input gives nothing; null, or a `required` part that fails, gives a reason.
 * The same input gives the same record again, so that a list that grew draws only its new items.
 */
export const build = <Input extends object, View>(
  cleaner: string,
  make: (input: Input) => View,
  whenNull = 'null',
): ((input: Input | null | undefined) => Mapped<View>) => {
  const reason = makeReason(cleaner);
  const known = new WeakMap<Input, Mapped<View>>();

  const map = (input: Input) => {
    try {
      return make(input);
    } catch (error) {
      // Any other error comes from a value of a wrong type. It costs this record, not the list around it.
      return reason(error instanceof Refusal ? error.reason : String(error), input);
    }
  };
  return (input) => {
    if (isUndefined(input)) return undefined;
    if (input === null) return reason(whenNull, input);
    if (typeof input !== 'object') return reason('no record', input);
    const held = known.get(input);
    if (held) return held;
    const outcome = map(input);
    known.set(input, outcome);
    return outcome;
  };
};

/** Maps a list. What was refused stays in it for the caller to split off and log; what is absent does not. */
export const cleanArray = <Input, View>(
  map: (input: Input) => View,
  list: readonly Input[] | null | undefined,
): NonNullable<View>[] => (list ?? []).map(map).filter((view): view is NonNullable<View> => view != null);
