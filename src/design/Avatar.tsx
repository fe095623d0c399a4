import { useCallback, useState } from 'react';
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
  /** Its first letter stands in for a picture. */
  name?: string;
  onPress?: () => void;
};

/** A member's picture. */
export function Avatar({ source, name, onPress, ...rest }: AvatarProps) {
  const label = rest['aria-label'] ?? rest.accessibilityLabel;
  const [broken, setBroken] = useState<string | null>();
  const onError = useCallback(() => setBroken(source), [source]);
  const isRead = !!label && !onPress; // else it is part of a button, or an ornament
  const disc = (
    <Frame role="img" accessible={isRead} aria-hidden={!isRead} {...rest}>
      {source && source !== broken ? (
        <MemoizedFastImage source={source} onError={onError} style={styles.picture} />
      ) : (
        !!name && <Initial name={name} isLarge={sideOf(rest.size) > 40} />
      )}
    </Frame>
  );
  if (!onPress) return disc;
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={Math.max(0, theme.utilTarget - sideOf(rest.size)) / 2}
      onPress={onPress}
      style={styles.touchable}
      underlayColor={theme.componentAvatarBorderColor}
    >
      {disc}
    </TouchableHighlight>
  );
}

const Initial = ({ name, isLarge }: { name: string; isLarge: boolean }) => (
  <Text size={isLarge ? 5 : 3} bold aria-hidden style={styles.initial}>
    {Array.from(name)[0]}
  </Text>
);

/** A disc of an avatar's size that shows one line of text. */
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
  initial: { margin: 'auto' },
  touchable: { borderRadius: theme.componentAvatarBorderRadius },
  textDisc: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.componentAvatarTextBackgroundColor },
  text: { flex: 1, textAlign: 'center', color: theme.componentAvatarTextColor },
  smallText: { fontSize: theme.componentAvatarTextFontSizeSmall },
  largeText: { fontSize: theme.componentAvatarTextFontSizeLarge },
});
