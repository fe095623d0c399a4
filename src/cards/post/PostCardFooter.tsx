import { StyleSheet, View } from 'react-native';
import { theme } from '@/design/theme';
import { CardFooter } from './CardParts';
import { CommentsRow } from './CommentsRow';
import type { extractFromProps } from './cardText';
import { PostFooter } from '../reactions/PostFooter';
import { ReactionFooter } from '../reactions/ReactionFooter';
import type { usePostCard } from './usePostCard';
import type { PostCardProps } from './PostCardContent';

type Props = {
  item: ReturnType<typeof extractFromProps<PostCardProps>>;
  card: ReturnType<typeof usePostCard>;
  /** The text of the link to the comments. */
  text: string;
};

export function PostCardFooter({ item, card, text }: Props) {
  const { numComments } = item.content;
  const onReply = item.canReply ? card.onReply : undefined;
  const shared = { reaction: card.reaction, reactionRollup: card.reaction_rollup, numComments };
  const comments = {
    ...shared,
    text,
    onReply,
    onCardPress: card.onCardPress,
    hasExpertEngagement: card.hasExpertEngagement,
  };

  if (!item.isIntroductionCarousel)
    return (
      <CardFooter>
        <ReactionFooter {...comments} onEmojiPressed={card.onLike} isCommunityCarousel={item.isCommunityCarousel} />
      </CardFooter>
    );
  return (
    <CardFooter>
      <PostFooter
        {...shared}
        emojis={item.emojis}
        onLike={item.canLike ? card.onLike : undefined}
        onReply={item.hasRepliesCounter ? undefined : onReply}
        onPressReplyCounter={item.hasRepliesCounter ? card.onReply : undefined}
        replyName={item.singular}
      />
      {numComments ? <CommentsRow {...comments} /> : <NoComments />}
    </CardFooter>
  );
}

/** Takes as much room as the link to the comments, so that all cards of a carousel have the same height. */
export const NoComments = () => <View style={styles.noComments} />;

const styles = StyleSheet.create({ noComments: { height: theme.sizeSpacer3 + theme.lineHeightDefault2 } });
