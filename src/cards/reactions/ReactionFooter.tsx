/*
 * Draws the row of reaction buttons under an item and, except in a community carousel, the
 * comments row below it. The component keeps no state: the counts and the user's own reaction come
 * in as props, and a press only reports the wanted result through `onEmojiPressed`. The caller
 * must then pass changed props for the row to look different. Intro posts get a different layout,
 * with a wide button to say hi and a single heart.
 */
import { StyleSheet, View } from 'react-native';
import type { ReactionType } from '@/base/enums';
import { formatCount } from '@/base/formatCount';
import type { ReactionRollup } from '@/data/post/postMapper';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { CommentsRow, type CommentsRowProps } from '../post/CommentsRow';
import { ReactionButton } from './ReactionButton';
import { emojiForReaction, footerEmojis, reactionTypeForEmoji, type ReactionEmoji } from './reactionEmojis';

type Props = CommentsRowProps & {
  reactionRollup: ReactionRollup;
  reaction?: ReactionType;
  /** Called with the new reaction, or without one if it is removed. */
  onEmojiPressed: (emoji?: ReactionEmoji) => void;
  isIntroPost?: boolean;
  isCommunityCarousel?: boolean;
  isFullPost?: boolean;
};

/** The reactions to a post, comment or tip, and the buttons to its comments. */
export function ReactionFooter(props: Props) {
  const { reactionRollup, reaction, onEmojiPressed, onReply, isIntroPost, isFullPost, isCommunityCarousel } = props;
  // Undefined if the user has not reacted, so no button is marked. The same happens for a reaction
  // outside the row: `CELEBRATE` gives `party_popper`, which `footerEmojis` lacks, and pressing
  // the heart then asks for a heart in its place.
  const selected = emojiForReaction(reaction);
  const emojis: ReactionEmoji[] = isIntroPost ? ['red_heart'] : footerEmojis;
  return (
    <View style={isFullPost && styles.fullPost}>
      <View style={styles.buttons}>
        {isIntroPost && onReply && <SayHiCTA onPress={onReply} />}
        {emojis.map((emoji) => {
          // The rollup is keyed by the server's type, not by the emoji. The count also sets the
          // cell's least width: one formatted to two characters needs 31 + 7 × 2 = 45, while a
          // missing or zero count needs 31.
          const count = reactionRollup[reactionTypeForEmoji(emoji)];
          // With `LOVE` held, a press on the heart passes undefined, which removes it, and a press
          // on the thumb passes `thumbs_up`.
          return (
            <View key={emoji} style={[styles.cell, isIntroPost ? styles.introCell : styles.equal, roomFor(count)]}>
              <ReactionButton
                emoji={emoji}
                count={count}
                isCurrentUserSelected={emoji === selected}
                onPress={() => onEmojiPressed(emoji === selected ? undefined : emoji)}
              />
            </View>
          );
        })}
        {!isIntroPost && onReply && <ReplyButton {...props} />}
      </View>
      {!isCommunityCarousel && <CommentsRow {...props} />}
    </View>
  );
}

/** Longer counts get more room when the row is too narrow for buttons of the same width. */
const roomFor = (count = 0) => ({ minWidth: 31 + 7 * (count ? formatCount(count).length : 0) });

const SayHiCTA = ({ onPress }: { onPress: () => void }) => (
  <Touchable role="button" aria-label="Say hi, Comment" hitSlop={1} onPress={onPress} style={styles.sayHi}>
    <Text size={3}>👋🏻</Text>
    <Text size={2} bold>
      Say hi
    </Text>
  </Touchable>
);

function ReplyButton({ onReply, numComments, isCommunityCarousel }: Props) {
  // The carousel has no comments row, so the number goes on this button instead. Without comments,
  // or outside the carousel, the empty string keeps the label at “Comment” and hides the number; a
  // count of “12” makes it “Comment, 12”.
  const count = isCommunityCarousel && numComments ? formatCount(numComments) : '';
  return (
    <Touchable role="button" aria-label={`Comment${count && `, ${count}`}`} onPress={onReply} style={styles.reply}>
      <Icon icon_style="comments" width={20} height={20} tint={theme.componentIconColorDefault} />
      {!!count && <Text size={1}>{count}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fullPost: { marginVertical: theme.sizeSpacer2 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.sizeSpacer2 },
  cell: { height: 42, justifyContent: 'center' },
  equal: { flex: 1 },
  introCell: { width: 62 },
  reply: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer1,
    padding: 12,
    margin: -12, // takes no more room than the icon
    marginLeft: theme.sizeSpacer1 - 12,
  },
  sayHi: {
    flex: 1,
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.sizeSpacer2,
    borderWidth: theme.borderWidth2,
    borderRadius: theme.borderRadiusPill,
    borderColor: theme.colorStaticScarletTint,
  },
});
