/*
 * Renders three presets, each with `bold` set, to show which of them heed it and which announce a
 * header.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { BodyF2, BodyF3, HeaderF3 } from './textStyles';

test.each([
  ['a header keeps its weight and is announced as one', HeaderF3, '600', 'header'],
  ['small body text stays regular', BodyF2, '400', undefined],
  ['larger body text can be bold', BodyF3, '600', undefined],
])('%s', (_, Preset, fontWeight, role) => {
  render(<Preset bold>Hello</Preset>);
  const { style, accessibilityRole } = screen.getByText('Hello').props;
  // The style may be nested arrays, so it is flattened before its weight is read.
  expect([StyleSheet.flatten(style).fontWeight, accessibilityRole]).toEqual([fontWeight, role]);
});
