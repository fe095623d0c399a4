import { StyleSheet, View } from 'react-native';
import { useOnGroupJoin } from '@/cards/group/useOnGroupJoin';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { ScrollView } from '@/platform/ScrollView';
import { ThreadDivider, ThreadLoading, ThreadMissing } from '../thread/ThreadLoading';
import { ThreadView } from '../thread/ThreadView';
import { useCommentFocus, useInput } from '../thread/useInput';
import { FullPost } from './FullPost';
import { useCommentsOnPost, usePost } from './PostHooks';

/** A post with its comments. Non-members of its group are invited to join. */
export function PostScreen() {
  const post = usePost();
  if (!post) return post === null ? <ThreadMissing /> : <ThreadLoading />;
  return post.group.is_user_subscribed ? <Member post={post} /> : <NonMember post={post} />;
}

function Member({ post }: { post: SimplifiedPost }) {
  const thread = useCommentsOnPost(post);
  const input = useInput();
  useCommentFocus(input.takeFocus);
  return (
    <ThreadView
      thread={thread}
      input={input}
      header={<PostHeader post={post} onReply={input.takeFocus} />}
      isMeetTheCommunity={post.group.type === 'MEET_THE_COMMUNITY'}
    />
  );
}

function NonMember({ post }: { post: SimplifiedPost }) {
  const { onJoin, subLoading } = useOnGroupJoin({ ...post.group, groupType: post.group.type });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll();
  return (
    <ScrollView onScroll={onScroll} scrollEventThrottle={scrollEventThrottle} style={styles.page}>
      <PostHeader post={post} />
      <View style={styles.invitation}>
        <Text size={4} bold alignment="center">
          Become a member of this group to join the conversation
        </Text>
        <Button
          buttonText="Join"
          buttonType="Shadow"
          buttonBackgroundColor="colorBackgroundHighPeachTint"
          loading={subLoading}
          onPress={onJoin}
        />
      </View>
    </ScrollView>
  );
}

const PostHeader = ({ post, onReply }: { post: SimplifiedPost; onReply?: () => void }) => (
  <>
    <View style={styles.white}>
      <Padding />
      <FullPost post={post} onReply={onReply} />
    </View>
    <ThreadDivider />
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundHighPeachTint },
  white: { backgroundColor: theme.colorStaticWhite },
  invitation: { alignItems: 'center', gap: theme.sizeSpacer4, padding: theme.sizeSpacer5 },
});
