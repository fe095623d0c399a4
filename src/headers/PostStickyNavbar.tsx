import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCommentHeader } from '@/cards/item/author';
import type { ItemOf } from '@/cards/item/contentItem';
import { useOnUpdateComment, useOnUpdatePost } from '@/cards/item/heldRecord';
import { useOnSave } from '@/cards/actions/useOnSave';
import { useOptionsSheet } from '@/cards/actions/useOptionsSheet';
import { CommentHeader } from '@/cards/post/CommentHeader';
import { boxShadow } from '@/design/boxShadow';
import { Opener } from '@/design/Opener';
import { theme } from '@/design/theme';
import { useParams } from '@/navigation/hooks';
import { BarButton, BUTTON_MARGIN } from './BarButton';
import { barHeight, useBarTop } from './Padding';
import { useBackButton } from './useBackButton';
import { useSearchState } from './useSearchState';
import { useScrollState } from './useStickyDidScroll';
import { stickyOptions } from './useStickyNavbar';

/** The bar above a post, or above a comment with its replies: who wrote it, and what can be done with it. */
export function PostStickyNavbar() {
  const { post } = useParams<'PostScreen'>();
  const { comment } = useParams<'RepliesScreen'>();
  if (post) return <PostBar post={post} />;
  return comment ? <CommentBar comment={comment} /> : null;
}

function PostBar({ post }: { post: ItemOf<'post'> }) {
  const held = useOnUpdatePost(post);
  const { isBookmarked, onSave } = useOnSave(held);
  return (
    <Bar item={held}>
      <BarButton
        isStacked
        icon={isBookmarked ? 'filled_bookmark' : 'bookmark'}
        label={isBookmarked ? 'Remove from my list' : 'Save to my list'}
        onPress={onSave}
      />
    </Bar>
  );
}

const CommentBar = ({ comment }: { comment: ItemOf<'comment'> }) => <Bar item={useOnUpdateComment(comment)} />;

const HEIGHT = 100;
/** Half of it lowers what the bar shows, as in the other bars: the upper button stands close to the status line. */
const LOWERED = 10;

function Bar({ item, children }: { item: ItemOf<'post' | 'comment'>; children?: ReactNode }) {
  const { onMiddlePress } = stickyOptions.useFacts();
  const { onBack } = useSearchState();
  useBackButton(onBack);
  const { scrolled } = useScrollState();
  const { created_by } = useCommentHeader(item);
  const showOptions = useOptionsSheet(item, undefined, true);

  const top = useBarTop();
  barHeight.useTell({ height: top + HEIGHT });
  return (
    <View style={[styles.bar, { height: top + HEIGHT, paddingTop: top + LOWERED }, scrolled && styles.raised]}>
      <BarButton icon="back_arrow" onPress={onBack} />
      <Opener onPress={onMiddlePress} style={styles.author}>
        <CommentHeader post={item} created_by={created_by} variant="large" withGroupName withPostType />
      </Opener>
      <View>
        <BarButton isStacked icon="three_dots_small" onPress={showOptions} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.sizeSpacer4 - BUTTON_MARGIN,
    backgroundColor: theme.colorStaticWhite,
  },
  raised: { boxShadow: boxShadow(0, 2, 0, theme.colorStaticBlack, 0.07) },
  author: { flex: 1 },
});
