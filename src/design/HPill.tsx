import { StyleSheet, View, type ViewProps } from 'react-native';
import { SvgMarkup } from '@/platform/SvgMarkup';
import { Icon } from './Icon';
import { MemoizedFastImage } from './MemoizedFastImage';
import { theme, type ColorToken } from './theme';
import { useIsReducedMotionEnabled } from './useIsReducedMotionEnabled';

type Props = ViewProps & {
  pillBackgroundColor?: ColorToken;
  /** The colour of the upper half, if the pill has two. */
  halfBackgroundColor?: ColorToken;
  backgroundPattern?: keyof typeof patterns;
  patternColor?: ColorToken;
  patternPlacement?: 'below' | 'above';
  /** A picture to draw instead of the children. */
  imageURL?: string;
  size?: 'default' | 'sm' | 'xs';
  /** Which side is round. */
  orientation?: keyof typeof sides;
};

/** A half pill behind a heading or a picture. */
export function HPill({
  pillBackgroundColor = 'componentHalfPillBackgroundColorCtaModule',
  halfBackgroundColor,
  backgroundPattern,
  patternColor = 'colorStaticDarkblue',
  patternPlacement = 'below',
  imageURL,
  size = 'default',
  orientation = 'left',
  style,
  children,
  ...rest
}: Props) {
  const isReducedMotionEnabled = useIsReducedMotionEnabled();
  const { corners, edge, patternPlace } = sides[orientation];
  const pattern = backgroundPattern && !isReducedMotionEnabled && (
    <View style={[styles.pattern, patternPlace]}>{patterns[backgroundPattern](theme[patternColor])}</View>
  );
  return (
    <View
      {...rest}
      style={[styles.pill, styles[size], corners, edge, { backgroundColor: theme[pillBackgroundColor] }, style]}
    >
      {halfBackgroundColor && (
        <View style={[styles.fill, corners]}>
          <View style={[styles.half, { backgroundColor: theme[halfBackgroundColor] }]} />
        </View>
      )}
      {patternPlacement === 'below' && pattern}
      {imageURL ? <MemoizedFastImage source={imageURL} style={[styles.picture, corners]} /> : children}
      {patternPlacement === 'above' && pattern}
    </View>
  );
}

const patterns = {
  waves: (color: string) => (
    <Icon
      icon_style="zig_zag_pattern"
      tint={color}
      width={theme.componentHalfPillPatternWidthDefault}
      height={theme.componentHalfPillPatternHeightDefault}
    />
  ),
  squiggles: (color: string) => <PatternSquiggles color={color} />,
};

const PatternSquiggles = ({ color }: { color: string }) => (
  <SvgMarkup
    width={168}
    height={101}
    xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 168 101"><path d="${squiggles}" stroke="${color}" fill="none"/></svg>`}
  />
);

// 18 wavy lines, each starting and ending outside of the pill.
const squiggles = Array.from(
  { length: 18 },
  (_, line) => `M-10 ${3.2 + line * 5.55}q9.4-5 18.85 0${'t18.85 0'.repeat(9)}`,
).join('');

const { componentHalfPillBorderRadiusSizeCircle: round, componentHalfPillMarginDefault: margin } = theme;

const styles = StyleSheet.create({
  pill: { justifyContent: theme.componentHalfPillJustifyContent, marginTop: margin },
  default: { height: theme.componentHalfPillHeightDefault },
  sm: { width: theme.componentHalfPillWidthSm, height: theme.componentHalfPillHeightSm },
  xs: { width: 150, height: 150 },
  fill: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  half: { height: '50%' },
  picture: { flex: 1 },
  pattern: {
    position: theme.componentHalfPillPatternPosition,
    pointerEvents: 'none',
    top: theme.componentHalfPillPatternTop,
    height: theme.componentHalfPillPatternHeightDefault,
    opacity: theme.componentHalfPillPatternOpacity,
  },
});

const sides = {
  left: StyleSheet.create({
    corners: { borderTopLeftRadius: round, borderBottomLeftRadius: round },
    edge: { marginLeft: margin },
    patternPlace: { left: -margin, right: 0, alignItems: 'flex-start' },
  }),
  right: StyleSheet.create({
    corners: { borderTopRightRadius: round, borderBottomRightRadius: round },
    edge: { marginRight: margin },
    patternPlace: { left: 0, right: -margin, alignItems: 'flex-end' },
  }),
};
