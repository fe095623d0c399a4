import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { isDeepEqual } from '@/base/isDeepEqual';
import { runOn } from '@/base/text';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { boxShadow } from '@/design/boxShadow';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useCommentHeader } from '../item/author';
import { useOnUpdatePost } from '../item/heldRecord';
import { useOnReply } from '../actions/postActions';
import { usePostCardById } from './PostCardById';
import { PostExpertHeaderSimple, PostHeaderSimple } from './PostHeaderSimple';
import { ReactionsFooterComponent } from './ReactionsFooter';

type Props = {
  post: SimplifiedPost;
  /** Undefined while loading. */
  createdBy?: SimplifiedUser;
  /** Shows an expert who has replied in place of the author. */
  isSimplifiedHomeEnabled?: boolean;
};

/** A short card of a post. */
export const PostCardSimple = memo(function PostCardSimple({ post, ...props }: Props) {
  return <CurrentCard {...props} post={useOnUpdatePost(post)} />;
}, isDeepEqual);

/** `post` is the cached one. */
const CurrentCard = memo(function CurrentCard({ post, createdBy, isSimplifiedHomeEnabled }: Props) {
  const { onCardPress } = useOnReply(post);
  const hasExpert = post.has_expert_engagement;
  const others = isSimplifiedHomeEnabled && hasExpert ? post.experts_commented : undefined;
  const expert = others?.find(({ id }) => id !== post.createdById); // experts who comment on their own post don't count
  const isTitleEnough = !!post.title && createdBy?.is_expert;
  return (
    <Opener hasButtons testID="post-card" onPress={onCardPress} style={styles.card}>
      {expert ? (
        <PostExpertHeaderSimple repliedBy={expert} />
      ) : (
        <PostHeaderSimple createdBy={createdBy} headline={post.createdByHeadline} />
      )}
      <Opener onPress={onCardPress} style={styles.text}>
        <Text size={2} numberOfLines={4}>
          {!!post.title && (
            <Text size={4} bold>
              {post.title}
            </Text>
          )}
          {!!post.title && !isTitleEnough && '\n'}
          {!isTitleEnough && runOn(post.body)}
        </Text>
      </Opener>
      <ReactionsFooterComponent
        numReactions={post.numReactions}
        numComments={post.numComments}
        isExpertComment={!isSimplifiedHomeEnabled && hasExpert && !createdBy?.is_expert}
      />
    </Opener>
  );
});

type LoadingProps = Omit<Props, 'createdBy'>;

/** Loads the author, for posts that have only the id. */
export const PostCardSimpleComponent = ({ post, ...props }: LoadingProps) => (
  <PostCardSimple {...props} post={post} createdBy={useCommentHeader(post).created_by} />
);

export function PostCardByIdSimple({ postId }: { postId: string }) {
  const post = usePostCardById(postId);
  return <CurrentCard post={post} createdBy={useCommentHeader(post).created_by} />;
}

const styles = StyleSheet.create({
  card: {
    borderWidth: theme.borderWidth1,
    borderRadius: theme.borderRadius1,
    borderColor: theme.colorBackgroundPagePeachTint,
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(0, 1, 4, theme.colorStaticBlack, 0.1),
  },
  text: { marginTop: theme.sizeSpacer3, marginBottom: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 },
});
