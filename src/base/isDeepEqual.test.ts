import { isDeepEqual } from './isDeepEqual';

const press = () => {};

test.each([
  [{ source: { uri: 'a' }, style: [{ width: 1 }] }, { source: { uri: 'a' }, style: [{ width: 1 }] }, true],
  [{ source: { uri: 'a' } }, { source: { uri: 'b' } }, false],
  [{ source: { uri: 'a' } }, { source: { uri: 'a', headers: {} } }, false],
  [{ a: undefined }, { b: undefined }, false],
  [{ source: null }, { source: {} }, false],
  [{ press }, { press }, true],
  [{ press }, { press: () => {} }, false],
])('%j and %j: %s', (a, b, equal) => expect(isDeepEqual(a, b)).toBe(equal));
