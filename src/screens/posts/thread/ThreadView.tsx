import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { PostCard } from '@/cards/post/PostCard';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import { Animations } from '@/design/Animation';
import { LateAnimation } from '@/design/LateAnimation';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { theme } from '@/design/theme';
import { PagedList } from '@/feed/PagedList';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { Composer } from './Composer';
import type { useInput } from './useInput';
import { useListEnd } from './useListEnd';
import type { Thread } from './useThread';

type Props = {
  thread: Thread;
  input: ReturnType<typeof useInput>;
  /** The post, tip, poll or comment. It has to leave room for the bar. */
  header: ReactElement;
  isMeetTheCommunity?: boolean;
};

/**
 * A post, tip, poll or comment with its comments and the comment box. Comments end with the newest; of replies, the
 * oldest are shown first.
 */
export function ThreadView({ thread, input, header, isMeetTheCommunity }: Props) {
  const bar = useStickyDidScroll();
  const { follow, onScroll, ...end } = useListEnd(thread.list.rows);
  const isOfReplies = thread.parentType === 'Comment';
  return (
    <MKeyboardAvoidingView style={[styles.screen, isOfReplies && styles.cream]}>
      <PagedList
        {...end}
        list={thread.list}
        draw={thread.parentType === 'Post' ? drawComment : drawLastComment}
        header={header}
        isHeaderPadded
        older={isOfReplies ? undefined : 'Load previous comments'}
        isEndExact
        failed="We’re having trouble loading the comments right now."
        loading={<Loading />}
        onScroll={(event) => {
          bar.onScroll(event);
          onScroll(event);
        }}
        scrollEventThrottle={bar.scrollEventThrottle}
        contentContainerStyle={styles.content}
      />
      <Composer thread={thread} input={input} follow={follow} isMeetTheCommunity={isMeetTheCommunity} />
    </MKeyboardAvoidingView>
  );
}

const drawWith = (canReply: boolean) => (comment: SimplifiedComment) => (
  <View style={styles.comment}>
    <PostCard content={comment} canReply={canReply} canLike dynamicHeight truncateBodyAfterLines={10} />
  </View>
);
const drawComment = drawWith(true);
/** For replies, which can't be replied to. */
const drawLastComment = drawWith(false);

const Loading = () => (
  <View style={styles.loading}>
    <LateAnimation animation={Animations.commentsAnimation} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colorBackgroundHighPeachTint },
  cream: { backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { paddingBottom: theme.sizeSpacer4 },
  comment: { marginTop: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 },
  loading: { aspectRatio: 1 },
});
