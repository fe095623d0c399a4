/*
 * Registers stories by side effect: importing the module runs the two storiesOf chains, and
 * nothing is exported. The records at the top are built once and read by the callbacks when a
 * story is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { NewMeetTheCommunityPostCard } from '@/cards/post/IntroductionCard';
import { PostCard } from '@/cards/post/PostCard';
import { EmojiBar } from '@/cards/reactions/EmojiBar';
import type { NotificationRecord } from '@/data/notification/notificationMapper';
import { theme } from '@/design/theme';
import { STORY_TIME } from '@/devtools/mocks/community';
import { makeArticle } from '@/devtools/records/articles';
import { makeUser } from '@/devtools/records/people';
import { makeComment, makePost, TEST_SIMPLIFIED_TOPICS_POST } from '@/devtools/records/posts';
import { GroupSubscriberSummary } from '@/screens/groups/group/GroupSubscriberSummary';
import { NotificationItem } from '@/screens/notifications/NotificationItem';
import { storiesOf } from './registry';

/**
 * Extremes for the layout. The title is 9 × 18 characters plus the ending, 178 in all, and the
 * reaction counts run from three digits (999) to six (120000).
 */
const unusual = {
  title: `${'A very long title '.repeat(9)}with forty words`,
  createdById: 'mock-user-10',
  reaction_rollup: { LOVE: 4999, LIKE: 12_000, ONE_HUNDRED: 999, SAD: 120_000 },
  numComments: 1,
};

/**
 * Base for two items of the NotificationItem story, which replace rollupCount with 0 and 4. They
 * keep the id '1', so the count serves as their key.
 */
const notification: NotificationRecord = {
  id: '1',
  by: 'mock-user-05',
  rollupCount: 0,
  subject: { id: 'mock-post-02', subjectType: 'post' },
  type: 'comment',
  created_at: STORY_TIME.toISOString(),
  updated_at: STORY_TIME.toISOString(),
};

// The callbacks use styles, which is declared at the end, so they must not run until the whole
// module has loaded.
storiesOf('Cards')
  .add('PostCardUnusual', () => (
    <View style={styles.box}>
      <PostCard content={makePost(unusual)} withGroupName withPostType />
    </View>
  ))
  .add('CommentCard', () => (
    <View style={styles.box}>
      <PostCard content={makeComment({ numComments: 3 })} canReply withGroupName withPostType />
    </View>
  ))
  .add('IntroductionCard', () => (
    <View style={[styles.box, styles.introduction]}>
      <NewMeetTheCommunityPostCard content={TEST_SIMPLIFIED_TOPICS_POST} />
    </View>
  ))
  .add('SmallArticleTeaser', () => (
    <View style={styles.box}>
      <CardArticleTeaser article={makeArticle({})} cardSize="small" onPress={() => {}} onPressBookmark={() => {}} />
    </View>
  ));

// Registers under a second suite name; a story belongs to the suite whose chain it is added to.
storiesOf('Components')
  .add('EmojiBar', () => (
    <View style={[styles.box, styles.bar]}>
      <EmojiBar selected="red_heart" onPress={() => {}} />
    </View>
  ))
  .add('GroupSubscriberSummary', () => (
    <View style={styles.box}>
      <GroupSubscriberSummary summary={{ users: [makeUser({})], others_count: 0, is_current_user: true }} />
    </View>
  ))
  .add('NotificationItem', () => (
    <View style={styles.list}>
      <NotificationItem item={{ type: 'divider', title: 'Today' }} />
      {[0, 4].map((rollupCount) => (
        <NotificationItem key={rollupCount} item={{ ...notification, rollupCount }} />
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  box: { padding: 20 },
  bar: { alignItems: 'flex-start' },
  introduction: { width: 314, height: 320 },
  list: { gap: theme.sizeSpacer4 },
});
