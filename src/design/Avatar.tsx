import type { ReactNode } from 'react';
import { StyleSheet, TouchableHighlight, View, type ViewProps } from 'react-native';
import { MemoizedFastImage } from './MemoizedFastImage';
import { Text } from './Text';
import { theme, type ColorToken } from './theme';

type FrameProps = ViewProps & {
  size: 'small' | 'large' | number;
  bordered?: boolean;
  borderColor?: ColorToken;
};

type AvatarProps = FrameProps & {
  source?: string | null;
  /** Shown if there is no picture. */
  icon?: ReactNode;
  onPress?: () => void;
};

export function Avatar({ source, icon, onPress, ...rest }: AvatarProps) {
  const label = rest['aria-label'] ?? rest.accessibilityLabel;
  const isRead = !!label && !onPress; // otherwise a button around it reads the label, or it is decoration
  const disc = (
    <Frame role="img" accessible={isRead} aria-hidden={!isRead} {...rest}>
      {source ? <MemoizedFastImage source={source} style={styles.picture} /> : icon}
    </Frame>
  );
  if (!onPress) return disc;
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={rest.accessibilityHint}
      hitSlop={Math.max(0, theme.utilTarget - sideOf(rest.size)) / 2}
      onPress={onPress}
      style={styles.touchable}
      underlayColor={theme.componentAvatarBorderColor}
    >
      {disc}
    </TouchableHighlight>
  );
}

/** A circle of an avatar's size with one line of text. */
export const AvatarText = ({ text, style, ...rest }: FrameProps & { text: string }) => (
  <Frame {...rest} style={[styles.textDisc, style]}>
    <Text bold numberOfLines={1} style={[styles.text, rest.size === 'small' ? styles.smallText : styles.largeText]}>
      {text}
    </Text>
  </Frame>
);

const Frame = ({ size, bordered = false, borderColor = 'componentAvatarBorderColor', style, ...rest }: FrameProps) => (
  <View
    {...rest}
    style={[
      styles.frame,
      typeof size === 'number' ? { width: size, height: size } : styles[size],
      bordered && [styles.ring, { borderColor: theme[borderColor] }],
      style,
    ]}
  />
);

const sides = { small: theme.componentAvatarWidthDefault, large: theme.componentAvatarWidthLg };
const sideOf = (size: FrameProps['size']) => (typeof size === 'number' ? size : sides[size]);

const styles = StyleSheet.create({
  frame: {
    borderRadius: theme.componentAvatarBorderRadius,
    overflow: 'hidden',
    backgroundColor: theme.componentAvatarBorderColor,
  },
  small: { width: theme.componentAvatarWidthDefault, height: theme.componentAvatarHeightDefault },
  large: { width: theme.componentAvatarWidthLg, height: theme.componentAvatarHeightLg },
  ring: { borderWidth: theme.componentAvatarBorderWidth },
  picture: { flex: 1 },
  touchable: { borderRadius: theme.componentAvatarBorderRadius },
  textDisc: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.componentAvatarTextBackgroundColor },
  text: { flex: 1, textAlign: 'center', color: theme.componentAvatarTextColor },
  smallText: { fontSize: theme.componentAvatarTextFontSizeSmall },
  largeText: { fontSize: theme.componentAvatarTextFontSizeLarge },
});
