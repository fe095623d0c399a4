import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EIcon } from '@/design/assets';
import { Icon } from '@/design/Icon';
import { BodyF3, BodyF4, HeaderF6 } from '@/design/textStyles';
import { theme, type ColorToken } from '@/design/theme';

type Props = {
  title?: string;
  body?: string;
  subtitle?: string;
  color?: ColorToken;
  /** Leaves out the side margins, for rows that scroll sideways. */
  isWide?: boolean;
  children: ReactNode;
};

/** A section of the exercises' first screen. */
export const FeedSection = ({ title, body, subtitle, color, isWide, children }: Props) => (
  <View style={[styles.band, !isWide && styles.inset, color && { backgroundColor: theme[color] }]}>
    {title && <HeaderF6 style={styles.left}>{title}</HeaderF6>}
    {body && <BodyF3>{body}</BodyF3>}
    {subtitle && (
      <BodyF4 role="heading" style={title ? styles.subtitle : undefined}>
        {subtitle}
      </BodyF4>
    )}
    {children}
  </View>
);

type NoticeProps = { icon: EIcon; title: string; text: string; isLight?: boolean; children: ReactNode };

/** A message below a large icon. */
export function Notice({ icon, title, text, isLight, children }: NoticeProps) {
  const color = isLight ? theme.colorStaticWhite : theme.colorForegroundDarkblue;
  return (
    <View style={styles.notice}>
      <Icon icon_style={icon} width={84} height={84} tint={color} />
      <HeaderF6 style={{ color }}>{title}</HeaderF6>
      <BodyF3 style={[styles.centred, { color }]}>{text}</BodyF3>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: theme.sizeSpacer4, paddingBottom: 52, backgroundColor: theme.colorBackgroundHighPeachTint },
  inset: { paddingHorizontal: 20 },
  left: { textAlign: 'left' },
  subtitle: { marginTop: theme.sizeSpacer3 },
  notice: { alignItems: 'center', gap: theme.sizeSpacer4, paddingVertical: 52, paddingHorizontal: 32 },
  centred: { textAlign: 'center' },
});
