/*
 * Checks the flat theme as a whole and by samples from several groups.
 */
import { theme, type Token } from './theme';

test('every name is there once, with a value', () => {
  // Adding or removing a token changes this number, and so does a name that comes to overlap
  // another.
  expect(Object.keys(theme)).toHaveLength(1533);
  expect(Object.values(theme)).not.toContain(undefined);
});

test.each<[Token, string | number]>([
  ['colorBackgroundLowCreamShade', '#ccc0b4'],
  ['colorForegroundCreamShade', '#000000'],
  ['lineHeightDefault', 25.6],
  ['lineHeightDefault3', 21],
  ['sizeSpacerN5', -32],
  ['opacity10', 0.1],
  ['targetMinHeight', 44],
  ['fontWeightBold', '600'],
  ['componentToastContainerShadowOffsetWidth', 4],
])('%s is %s', (name, value) => expect(theme[name]).toBe(value));
