import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PostCard } from '@/cards/post/PostCard';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import { QuietContext } from '@/data/query/useQueryCare';
import { Animations } from '@/design/Animation';
import { Button } from '@/design/Button';
import { LateAnimation } from '@/design/LateAnimation';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { usePaddingHeight } from '@/headers/Padding';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { RefreshControl } from '@/platform/RefreshControl';
import { Composer } from './Composer';
import type { useInput } from './useInput';
import { useListEnd } from './useListEnd';
import type { Thread } from './useThread';

type Props = {
  thread: Thread;
  input: ReturnType<typeof useInput>;
  /** What is commented on. */
  header: ReactElement;
  isMeetTheCommunity?: boolean;
};

/** What is commented on, its comments with the newest last, and the box to answer. */
export function ThreadView({ thread, input, header, isMeetTheCommunity }: Props) {
  const bar = useStickyDidScroll();
  const { follow, onScroll, ...end } = useListEnd();
  const barHeight = usePaddingHeight();
  return (
    <MKeyboardAvoidingView style={styles.screen}>
      <QuietContext value>
        <FlatList
          {...end}
          data={thread.comments}
          keyExtractor={idOf}
          renderItem={renderComment}
          ListHeaderComponent={
            <>
              {header}
              {thread.hasMore && <LoadPrevious {...thread} />}
            </>
          }
          ListEmptyComponent={thread.comments ? null : <Unknown {...thread} />}
          onScroll={(event) => {
            bar.onScroll(event);
            onScroll(event);
          }}
          scrollEventThrottle={bar.scrollEventThrottle}
          keyboardShouldPersistTaps="handled"
          refreshControl={
            <RefreshControl
              refreshing={thread.refreshing}
              onRefresh={thread.onRefresh}
              tintColor={theme.colorStaticScarlet}
              progressViewOffset={barHeight}
              style={styles.list}
            />
          }
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      </QuietContext>
      <Composer thread={thread} input={input} follow={follow} isMeetTheCommunity={isMeetTheCommunity} />
    </MKeyboardAvoidingView>
  );
}

const idOf = ({ id }: SimplifiedComment) => id;

const renderComment = ({ item }: { item: SimplifiedComment }) => (
  <View style={styles.comment}>
    <PostCard content={item} canReply canLike dynamicHeight truncateBodyAfterLines={10} />
  </View>
);

const LoadPrevious = ({ loadingMore, loadMore }: Pick<Thread, 'loadingMore' | 'loadMore'>) => (
  <Button
    buttonText="Load previous comments"
    buttonSize="Small"
    buttonBackgroundColor="colorStaticScarletTint"
    loading={loadingMore}
    onPress={loadMore}
    style={styles.previous}
  />
);

const FAILED = 'We’re having trouble loading the comments right now.';

/** In place of comments that are on their way or can't be had. */
const Unknown = ({ failed, retry }: Pick<Thread, 'failed' | 'retry'>) =>
  failed ? (
    <View style={styles.failure}>
      <Text role="status" size={3} alignment="center">
        {FAILED}
      </Text>
      <Button buttonText="Try again" buttonSize="Small" onPress={retry} />
    </View>
  ) : (
    <View style={styles.loading}>
      <LateAnimation animation={Animations.commentsAnimation} />
    </View>
  );

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colorBackgroundHighPeachTint },
  list: { flex: 1 },
  content: { paddingBottom: theme.sizeSpacer4 },
  comment: { marginTop: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 },
  previous: { alignSelf: 'center', marginTop: theme.sizeSpacer4 },
  failure: { alignItems: 'center', gap: theme.sizeSpacer4, padding: theme.sizeSpacer5 },
  loading: { aspectRatio: 1 },
});
