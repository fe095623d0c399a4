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

/** A reaction. */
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
  // Phones draw emoji with a font of their own; a browser may have none.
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
