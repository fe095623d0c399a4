/** Why a mapper refused a server record. For developers only: logged, never shown. */
export type DevReason = { __dev__reason: string; __dev__cleaner: string; __dev__data: unknown };

/** A mapper's result: the record, the reason why it was refused, or undefined for an absent input. */
export type Mapped<View> = View | DevReason | undefined;

const nameIfEmpty = (data: unknown) => {
  if (data === null) return '<null>';
  if (data === undefined) return '<undefined>';
  if (data === '') return '<empty string>';
  return Number.isNaN(data) ? '<NaN>' : data;
};

export const makeReason =
  (cleaner: string) =>
  (reason: string, data: unknown): DevReason => ({
    __dev__reason: reason,
    __dev__cleaner: cleaner,
    __dev__data: nameIfEmpty(data),
  });

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isUndefined = (value: unknown): value is undefined => value === undefined;

export const isDevReason = (value: unknown): value is DevReason =>
  isRecord(value) && Object.hasOwn(value, '__dev__reason') && Object.hasOwn(value, '__dev__data');

export const hasDevReason = (value: unknown) => (Array.isArray(value) ? value.some(isDevReason) : isDevReason(value));

/** A valid record that lacks refused parts. */
export const isWithDevReasonLogs = (value: unknown): value is { devReasonLogs: DevReason[] } =>
  isRecord(value) &&
  Object.hasOwn(value, 'devReasonLogs') &&
  'devReasonLogs' in value &&
  Array.isArray(value.devReasonLogs) &&
  value.devReasonLogs.length > 0;

export const getArrayWithNoDevReasons = <View>(
  list: readonly (View | DevReason)[] | DevReason | null | undefined,
): Exclude<View, DevReason>[] =>
  Array.isArray(list) ? list.filter((entry): entry is Exclude<View, DevReason> => !isDevReason(entry)) : [];

/** The fields that name a record or its kind. All others may hold what a member has written or chosen, or its result. */
const NAMING = /^(?!result_)(__typename|status|(.+_)?(id|key|type)|.+(Id|Key|Type))$/;
const EMPTY = /^<(null|undefined|empty string|NaN)>$/;

/** For logs, which members' words and answers must not get into: the shape of the data, with its ids and types. */
export function withoutTexts(data: unknown, name = ''): unknown {
  if (Array.isArray(data)) return data.map((entry) => withoutTexts(entry));
  if (isRecord(data))
    return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, withoutTexts(value, key)]));
  const isText = typeof data === 'string' || typeof data === 'number'; // some answers are figures
  return !isText || NAMING.test(name) || EMPTY.test(`${data}`) ? data : '…';
}

/** Thrown to end a promise chain when a mapper refuses its data. */
export class DevReasonError extends Error implements DevReason {
  override name = 'DevReasonError';
  __dev__reason: string;
  __dev__cleaner: string;
  __dev__data: unknown;

  constructor({ __dev__reason, __dev__cleaner, __dev__data }: DevReason) {
    super(__dev__reason);
    this.__dev__reason = __dev__reason;
    this.__dev__cleaner = __dev__cleaner;
    this.__dev__data = __dev__data;
  }
}
