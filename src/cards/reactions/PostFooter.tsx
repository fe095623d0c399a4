import { StyleSheet, View } from 'react-native';
import type { ReactionType } from '@/base/enums';
import { formatCount } from '@/base/formatCount';
import type { ReactionRollup } from '@/data/post/postMapper';
import { Emoji } from '@/design/Emoji';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { ReactionBar } from './ReactionBar';
import { emojiForReaction, type ReactionEmoji } from './reactionEmojis';

type Props = {
  reactionRollup: ReactionRollup;
  reaction?: ReactionType;
  /** The reactions that the Like button offers; by default all. */
  emojis?: ReactionEmoji[];
  onLike?: (emoji?: ReactionEmoji) => void;
  onReply?: () => void;
  replyName?: string;
  onPressReplyCounter?: () => void;
  numComments?: number;
};

/** The row below introductions and polls: buttons to like and comment, and the reactions so far. */
export const PostFooter = ({ replyName = 'Comment', numComments, ...props }: Props) => (
  <View style={styles.row}>
    {props.onLike && <ReactionBar onEmojiPressed={props.onLike} reaction={props.reaction} emojis={props.emojis} />}
    <View style={styles.comments}>
      {props.onReply && <CommentButton label="Comment" text={replyName} onPress={props.onReply} />}
      {props.onPressReplyCounter && numComments !== undefined && (
        <CommentButton label={`${numComments} comments`} text={numComments} onPress={props.onPressReplyCounter} />
      )}
    </View>
    <Summary rollup={props.reactionRollup} />
  </View>
);

const CommentButton = ({ label, text, onPress }: { label: string; text: string | number; onPress: () => void }) => (
  <Touchable role="button" aria-label={label} hitSlop={12} onPress={onPress} style={styles.button}>
    <Icon icon_style="comments" width={20} height={20} tint={theme.componentIconColorDefault} />
    <Text size={1}>{text}</Text>
  </Touchable>
);

const shown: ReactionType[] = ['LIKE', 'LOVE', 'CELEBRATE', 'SAD', 'SUPPORT'];

function Summary({ rollup }: { rollup: ReactionRollup }) {
  const total = Object.values(rollup).reduce((sum, count) => sum + count, 0);
  if (!total) return null;
  return (
    <View
      accessible
      role="img"
      aria-label={`has ${total} ${total === 1 ? 'reaction' : 'reactions'}`}
      style={styles.summary}
    >
      {shown.map((type) => !!rollup[type] && <Emoji key={type} type={emojiForReaction(type)!} />)}
      <Text size={1} style={styles.total}>
        {formatCount(total)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: theme.sizeSpacer1 },
  comments: { flexDirection: 'row', gap: theme.sizeSpacer4 },
  button: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer2 },
  summary: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', paddingLeft: theme.sizeSpacer1 },
  total: { marginLeft: theme.sizeSpacer2 },
});
