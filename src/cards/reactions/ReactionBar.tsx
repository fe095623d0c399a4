import { memo, useContext, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReactionType } from '@/base/enums';
import { Emoji } from '@/design/Emoji';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { ReactionBarContext } from './ReactionBarProvider';
import { emojiForReaction, reactionFromEmoji, type ReactionEmoji } from './reactionEmojis';

type Props = {
  onEmojiPressed: (emoji?: ReactionEmoji) => void;
  reaction?: ReactionType;
  emojis?: ReactionEmoji[];
};

/** The Like button. With several emojis it opens a bar to choose from, a single one it switches on and off. */
export const ReactionBar = memo(function ReactionBar({ onEmojiPressed, reaction, emojis }: Props) {
  const ask = useContext(ReactionBarContext);
  const button = useRef<View>(null);
  const selected = emojiForReaction(reaction);
  const onPress = () => {
    if (emojis?.length === 1) return onEmojiPressed(selected === emojis[0] ? undefined : emojis[0]);
    button.current?.measureInWindow((x, y, width, height) =>
      ask({ layout: { x, y, width, height }, emojis, selected, onEmojiPressed }),
    );
  };
  return (
    <View ref={button} collapsable={false}>
      <Touchable
        role="button"
        aria-label={selected ? `Like, ${reactionFromEmoji(selected)}` : 'Like'}
        hitSlop={12}
        onPress={onPress}
        style={styles.button}
      >
        {selected ? (
          <Emoji type={selected} style={styles.emoji} />
        ) : (
          <Icon icon_style="like" width={20} height={20} tint={theme.componentIconColorDefault} />
        )}
        <Text size={1}>Like</Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  button: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.sizeSpacer2,
    marginRight: theme.sizeSpacer4,
  },
  emoji: { fontSize: 18, lineHeight: 20 },
});
