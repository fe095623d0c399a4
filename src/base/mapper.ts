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
 * A part that must be there, not be empty, and not have been refused by its own mapper. `invalid` words the reason for
 * a refused part; without it that is `missing`.
 */
export function required<Value>(value: Value, missing: string, invalid?: (reason: string) => string): Valid<Value> {
  if (isDevReason(value)) refuse(invalid?.(value.__dev__reason) ?? missing);
  if (value === null || value === undefined || value === '') refuse(missing);
  return value as Valid<Value>;
}

/** A part that is left out if it is missing or was refused. */
export const optional = <Value>(value: Value): Valid<Value> | undefined =>
  value === null || isDevReason(value) ? undefined : (value as Valid<Value>);

/**
 * Makes a mapper. An absent input gives undefined; null, or a failed `required`, gives a reason. The same input gives
 * the same record again, so that a longer list redraws only its new items.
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
      // Other errors come from values of a wrong type: refuse this record, but keep the rest of the list.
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

/** A list that the server has sent. Anything else in its place counts as empty. */
export const listOf = <Item>(sent: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(sent) ? sent : [];

/** Maps a list. The reasons of refused records stay in it, for the caller to split off and log. */
export const cleanArray = <Input, View>(
  map: (input: Input) => View,
  list: readonly Input[] | null | undefined,
): NonNullable<View>[] =>
  listOf(list)
    .map(map)
    .filter((view): view is NonNullable<View> => view != null);
