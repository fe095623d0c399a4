/*
 * Small text blocks shared by the exercises' pages: a step container, a heading, a paragraph, a
 * checked bullet and an inline link. Each wraps a design component and adds the margins these
 * pages use. Where a `style` prop is taken, it comes last in the list, so the caller's values win
 * over the defaults.
 */
import { Platform, StyleSheet, View, type ViewProps } from 'react-native';
import { Icon } from '@/design/Icon';
import type { TextProps } from '@/design/Text';
import { BodyF3, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';

/**
 * Sets the side margins once for everything inside a step.
 */
export const BHMethodStep = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.step, style]} />;

export const BHHeader = ({ style, ...rest }: TextProps) => <HeaderF5 {...rest} style={[styles.header, style]} />;

export const BHBody = ({ style, ...rest }: TextProps) => <BodyF3 {...rest} style={[styles.body, style]} />;

/**
 * `TextProps` lends just `children`; the spacing is given as numbers instead of a style.
 */
type BulletProps = Pick<TextProps, 'children'> & { iconColor?: string; marginBottom?: number; marginRight?: number };

/**
 * The icon sits at the top of the row, so it stays beside the first line when the text wraps.
 */
export const BHBullet = ({
  iconColor = theme.colorForegroundOchre,
  marginBottom = 12,
  marginRight,
  children,
}: BulletProps) => (
  <View style={[styles.bullet, { marginBottom, marginRight }]}>
    <Icon icon_style="check" width={20} height={26} tint={iconColor} />
    <BodyF3 style={styles.bulletText}>{children}</BodyF3>
  </View>
);

/** A link within a text. Links to the app's own places open there, others in the web view. */
export function BHLink({ link, style, ...rest }: TextProps & { link: string }) {
  const open = useTextLinkNavigate();
  // `onPress` follows the spread, so a caller cannot replace the navigation, whereas `role` and
  // `underline` can be overridden.
  return <BodyF3 role="link" underline {...rest} onPress={() => open(link)} style={[styles.link, style]} />;
}

/**
 * On Android the semibold face is chosen by its own family name; other platforms take the base
 * family, with the weight from `fontWeight`.
 */
const styles = StyleSheet.create({
  step: { marginHorizontal: theme.sizeSpacer5 },
  header: { marginBottom: 12, textAlign: 'left', color: theme.colorFontBase },
  body: { marginBottom: 12 },
  bullet: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  bulletText: { flexShrink: 1 },
  link: {
    fontFamily: Platform.select({ android: 'MirravelSans-SemiBold', default: theme.fontFamilyMirravelsans }),
    fontWeight: '600',
  },
});
