import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from './theme';

type DotProps = { brightness: 'filled' | 'unfilled' | 'transparent'; size?: 'small' | 'large' };

export const Dot = ({ brightness, size = 'small' }: DotProps) => (
  <View style={[styles.dot, styles[size], styles[brightness]]} />
);

/** Marks the page at `value`, counted from 1, of a short sequence. */
export const Indicator = ({ numDots, value, style, ...rest }: ViewProps & { numDots: number; value: number }) => (
  <View {...rest} style={[styles.row, style]}>
    {Array.from({ length: numDots }, (_, index) => (
      <Dot key={index} size="large" brightness={index + 1 === value ? 'filled' : 'unfilled'} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: theme.componentIndicatorMargin,
  },
  dot: { aspectRatio: 1, borderRadius: theme.componentDotBorderRadius },
  small: { width: theme.componentDotSmallWidth, height: theme.componentDotSmallHeight },
  large: { width: theme.componentDotLargeWidth, height: theme.componentDotLargeHeight },
  filled: { backgroundColor: theme.componentDotBackgroundColorFilled },
  unfilled: { backgroundColor: theme.componentDotBackgroundColorUnfilled },
  transparent: { backgroundColor: theme.componentDotBackgroundColorTransparent },
});
