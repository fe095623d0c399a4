import { DoubleTaps } from './DoubleTapCatcher';

test.each([
  ['on what has taken the button’s place', { after: 200, at: 110, shown: 'the next page' }, true],
  ['on the same page', { after: 200, at: 110, shown: 'a page' }, false],
  ['on another button', { after: 200, at: 170, shown: 'the next page' }, false],
  ['later', { after: 500, at: 100, shown: 'the next page' }, false],
])('a second tap %s', (_, { after, at, shown }, isCaught) => {
  const { isToIgnore } = new DoubleTaps();
  expect(isToIgnore({ pageX: 100, pageY: 100, timestamp: 0 }, 'a page')).toBe(false);
  expect(isToIgnore({ pageX: at, pageY: 100, timestamp: after }, shown)).toBe(isCaught);
  expect(isToIgnore({ pageX: at, pageY: 100, timestamp: after + 100 }, shown)).toBe(isCaught); // a third one
  expect(isToIgnore({ pageX: at, pageY: 100, timestamp: after + 500 }, shown)).toBe(false);
});
