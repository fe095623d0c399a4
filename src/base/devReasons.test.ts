/*
 * Fixes how refused data is described and how mappers made by build pass it on. A reason is a
 * plain object with a text, the cleaner's name and the data; the checks recognise it, the list
 * helper removes it, and an error can carry it. The last test runs nested mappers over a list to
 * show all the outcomes together.
 */
import {
  DevReasonError,
  getArrayWithNoDevReasons,
  hasDevReason,
  isDevReason,
  isWithDevReasonLogs,
  makeReason,
} from './devReasons';
import { build, cleanArray, optional, required } from './mapper';

const reason = makeReason('cleanTopicV2');
/**
 * makeReason takes the cleaner's name first and returns a function, so one cleaner can make many
 * reasons.
 */
const refused = reason('no id', null);

test.each([
  [null, '<null>'],
  [undefined, '<undefined>'],
  [NaN, '<NaN>'],
  ['', '<empty string>'],
  [0, 0],
  [false, false],
])('refused data %p is kept as %p', (data, kept) =>
  expect(reason('no id', data)).toEqual({ __dev__reason: 'no id', __dev__cleaner: 'cleanTopicV2', __dev__data: kept }),
);

test('a reason is told by its own fields', () => {
  expect([refused, { __dev__reason: '', __dev__data: 1 }].map(isDevReason)).toEqual([true, true]);
  // The text alone isn't enough, as __dev__data is missing here; a list that holds a reason isn't
  // one itself.
  expect([{ __dev__reason: '' }, [refused], null, undefined, 'x'].some(isDevReason)).toBe(false);
  expect([refused, [1, refused]].map(hasDevReason)).toEqual([true, true]);
  expect([[], undefined, null, [1]].some(hasDevReason)).toBe(false);
  expect([{ devReasonLogs: [refused] }, { devReasonLogs: [] }, { devReasonLogs: 1 }].map(isWithDevReasonLogs)).toEqual([
    true,
    false,
    false,
  ]);
});

test('lists without their reasons', () => {
  expect(getArrayWithNoDevReasons(['a', refused, 'b'])).toEqual(['a', 'b']);
  expect([undefined, null, refused].map(getArrayWithNoDevReasons)).toEqual([[], [], []]);
});

test('an error that carries a reason', () =>
  expect(new DevReasonError(refused)).toMatchObject({ name: 'DevReasonError', message: 'no id', ...refused }));

test('a built mapper: record, reasons and nothing', () => {
  const cleanPart = build('cleanPart', ({ id }: { id?: string }) => ({ id: required(id, 'no id') }));
  const clean = build(
    'clean',
    (input: { part?: { id?: string } | null; extra?: { id?: string } | null }) => ({
      part: required(cleanPart(input.part), 'no part', (text) => `part: ${text}`),
      extra: optional(cleanPart(input.extra)),
    }),
    'nothing here',
  );
  const part = { id: '1' };
  const bad = { part: { id: '' } };
  // Five inputs give four results, because undefined vanishes while null becomes a reason. The
  // empty id in bad counts as missing, and the outer mapper puts 'part: ' before the inner text
  // 'no id'. A null extra is optional and ends as undefined.
  expect(cleanArray(clean, [{ part, extra: null }, bad, undefined, null, {}])).toEqual([
    { part, extra: undefined },
    { __dev__reason: 'part: no id', __dev__cleaner: 'clean', __dev__data: bad },
    { __dev__reason: 'nothing here', __dev__cleaner: 'clean', __dev__data: '<null>' },
    { __dev__reason: 'no part', __dev__cleaner: 'clean', __dev__data: {} },
  ]);
  expect(cleanArray(clean, undefined)).toEqual([]);
});
