import { StyleSheet } from 'react-native';
import { EmojiDrawing } from '@/design/EmojiArt';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';

type Props = {
  text: string;
  /** A name from `EmojiArt`. */
  emoji: string;
  isSelected: boolean;
  /** Only one card can be selected. */
  isOnlyOne?: boolean;
  onPress: () => void;
};

export const BHEmojiCard = ({ text, emoji, isSelected, isOnlyOne, onPress }: Props) => (
  <Touchable
    role={isOnlyOne ? 'radio' : 'checkbox'}
    aria-label={text}
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.card, isSelected && styles.selected]}
  >
    <EmojiDrawing name={emoji} size={48} />
    <Text
      size={2}
      bold
      alignment="center"
      numberOfLines={text.split(' ').length}
      adjustsFontSizeToFit
      allowFontScaling={false}
      style={styles.text}
    >
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexBasis: '30%',
    flexGrow: 0,
    flexShrink: 1,
    height: 138,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.sizeSpacer2,
    marginHorizontal: '1.66%',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.colorForegroundOchreTint,
    backgroundColor: theme.colorForegroundWhite,
  },
  selected: {
    borderColor: theme.colorBackgroundHighPeach,
    backgroundColor: theme.colorBackgroundHighPeachTint,
  },
  text: { fontSize: 14, lineHeight: 18, paddingHorizontal: 4 },
});
