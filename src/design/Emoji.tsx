import { Platform, StyleSheet, Text, type TextProps } from 'react-native';
import { theme } from './theme';

const characters = {
  red_heart: '❤️',
  thumbs_up: '👍',
  crying_face: '😢',
  party_popper: '🎉',
  smiling_face_with_hearts: '🥰',
  hundred_points_symbol: '💯',
};

export type EmojiName = keyof typeof characters;

export const Emoji = ({
  type,
  size = 'small',
  style,
  ...rest
}: TextProps & { type: EmojiName; size?: 'small' | 'medium' | 'large' }) => (
  <Text allowFontScaling={false} {...rest} style={[styles[size], style]}>
    {characters[type]}
  </Text>
);

const font = {
  // Phones have an emoji font; browsers may have none, so the app's own font brings one.
  fontFamily: Platform.select({ web: theme.fontFamilyMirravelsans }),
  fontWeight: theme.componentEmojiFontWeight,
};
const styles = StyleSheet.create({
  small: {
    ...font,
    fontSize: theme.componentEmojiSmallFontSize,
    lineHeight: theme.componentEmojiSmallLineHeight,
  },
  medium: {
    ...font,
    fontSize: theme.componentEmojiMediumFontSize,
    lineHeight: theme.componentEmojiMediumLineHeight,
  },
  large: {
    ...font,
    fontSize: theme.componentEmojiLargeFontSize,
    lineHeight: theme.componentEmojiLargeLineHeight,
  },
});
