/*
 * Supplies the three sections a card is put together from, with spacing and borders taken from the
 * theme. Each is a `View` that passes its other props on; they differ in what becomes of a
 * caller's `style`.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme, type ColorToken } from '@/design/theme';

/**
 * The colour is given by its token name and looked up in the theme. A `style` passed in is
 * overridden, as the spread comes first.
 */
export const CardHeader = ({ cardBackgroundColor, ...rest }: ViewProps & { cardBackgroundColor?: ColorToken }) => (
  <View {...rest} style={[styles.header, cardBackgroundColor && { backgroundColor: theme[cardBackgroundColor] }]} />
);

/**
 * Here the caller's `style` comes last in the list, so it can add to or override the padding.
 */
export const CardContent = ({ fullHeight, style, ...rest }: ViewProps & { fullHeight?: boolean }) => (
  <View {...rest} style={[styles.content, fullHeight && styles.fullHeight, style]} />
);

export const CardFooter = (props: ViewProps) => <View {...props} style={styles.footer} />;

const styles = StyleSheet.create({
  header: {
    borderTopLeftRadius: theme.componentCardHeaderBackgroundBorderTop,
    borderTopRightRadius: theme.componentCardHeaderBackgroundBorderTop,
    overflow: theme.componentCardHeaderBackgroundOverflow,
    borderWidth: theme.componentCardHeaderBackgroundBorderWidth,
    paddingHorizontal: theme.componentCardHeaderBackgroundPaddingHorizontal,
    paddingTop: theme.sizeSpacer4,
    paddingBottom: theme.componentCardHeaderBackgroundPaddingBottom,
  },
  content: {
    paddingHorizontal: theme.componentCardContentContainerPaddingHorizontal,
    paddingBottom: theme.componentCardContentContainerPaddingVertical,
  },
  fullHeight: { flex: 1 },
  footer: {
    marginBottom: theme.componentCardFooterContainerMarginBottom,
    marginHorizontal: theme.componentCardFooterContainerMarginHorizontal,
  },
});
