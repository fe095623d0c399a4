import { StyleSheet, View } from 'react-native';
import { boxShadow } from '@/design/boxShadow';
import { Emoji } from '@/design/Emoji';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { reactionEmojis, reactionFromEmoji, type ReactionEmoji } from './reactionEmojis';

type Props = {
  emojis?: ReactionEmoji[];
  /** The user's current reaction. */
  selected?: ReactionEmoji;
  onPress: (emoji: ReactionEmoji) => void;
};

export const EmojiBar = ({ emojis = reactionEmojis, selected, onPress }: Props) => (
  <View style={styles.bar}>
    {emojis.map((emoji) => (
      <Touchable
        key={emoji}
        role="button"
        aria-label={reactionFromEmoji(emoji)}
        aria-pressed={emoji === selected} // react-native-web needs this one, phones the next
        accessibilityState={{ selected: emoji === selected }}
        hitSlop={6}
        onPress={() => onPress(emoji)}
        style={[styles.button, emoji === selected && styles.selected]}
      >
        <Emoji type={emoji} style={styles.emoji} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: theme.componentReactionBarEmojiPadding / 2,
    paddingVertical: theme.componentReactionBarPaddingY,
    paddingHorizontal: theme.componentReactionBarPaddingX,
    borderRadius: theme.componentReactionBarBorderRadius,
    borderWidth: theme.componentReactionBarBorderWidth,
    borderColor: theme.componentReactionBarBorderColor,
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(
      theme.componentReactionBarShadowOffsetWidth,
      theme.componentReactionBarShadowOffsetHeight,
      theme.componentReactionBarShadowRadius,
      theme.componentReactionBarShadowColor,
      theme.componentReactionBarShadowOpacity,
    ),
  },
  button: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadiusPill,
  },
  selected: { backgroundColor: theme.colorBackgroundLowMidblueLite },
  emoji: { fontSize: 26, lineHeight: 34 },
});
