import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type SpacerToken } from '@/design/theme';
import { SvgMarkup } from '@/platform/SvgMarkup';

type Props = {
  /** The item's position among those that share a gradient, and their number. */
  index?: number;
  gradients?: number;
  paddingBelow: SpacerToken;
  children: ReactNode;
};

/** For one or two items: how far down each the colour is fully peach. The second continues the first. */
const ends = [[0.5], [1, 0]];

/** Fades the feed's colour into peach behind an item. */
export function Gradient({ index = 0, gradients = 1, paddingBelow, children }: Props) {
  const end = ends[gradients - 1]?.[index] ?? 0;
  return (
    <View style={{ paddingBottom: theme[paddingBelow] }}>
      <SvgMarkup
        xml={draw(end)}
        width="100%"
        height="100%"
        preserveAspectRatio="none"
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
}

const draw = (end: number) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1" preserveAspectRatio="none">
  <linearGradient id="peach" x1="0" y1="0" x2="0" y2="${end}">
    <stop stop-color="${theme.colorStaticPeach}" stop-opacity="0"/><stop offset="1" stop-color="${theme.colorStaticPeach}"/>
  </linearGradient><rect width="1" height="1" fill="url(#peach)"/></svg>`;
