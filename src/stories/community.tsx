import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { EmojiBar } from '@/cards/reactions/EmojiBar';
import { PollCard, PollCardWhite } from '@/cards/poll/PollCard';
import { PollResult, PollResultWhite } from '@/cards/poll/PollResult';
import { CardTopics } from '@/cards/post/CardTopics';
import { NewMeetTheCommunityPostCard } from '@/cards/post/IntroductionCard';
import { useTopicForIntroduction } from '@/cards/post/introductionTopics';
import { LinkPreviewFull } from '@/cards/post/LinkPreviewFull';
import { PostCard } from '@/cards/post/PostCard';
import { TipCard, TipCardCarousel } from '@/cards/prompt/TipCardCarousel';
import type { NotificationRecord } from '@/data/notification/notificationMapper';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { LinkPreviewGrey } from '@/design/LinkPreviewGrey';
import { theme } from '@/design/theme';
import { STORY_TIME } from '@/devtools/mocks/community';
import { makeArticle, TEST_LINK_PREVIEW } from '@/devtools/records/articles';
import {
  makeComment,
  makePoll,
  makePost,
  TEST_ASSESSMENT,
  TEST_SIMPLIFIED_TOPICS_POST,
} from '@/devtools/records/posts';
import { NotificationItem } from '@/screens/notifications/NotificationItem';
import { FullPost } from '@/screens/posts/post/FullPost';
import { storiesOf } from './registry';

const tips = [
  ['Find the right fidget', 'ADHD'],
  ['Set a timer', 'Random'],
  ['Schedule “brain breaks”', 'Dyslexia'],
  ['Don’t get personal', 'Quantum'],
].map(([title, tag], index): SimplifiedPrompt => ({
  id: `${index + 1}`,
  type: 'prompt',
  title: title!,
  body: '',
  numComments: 0,
  numReactions: 0,
  reaction_rollup: {},
  tags: [tag!],
}));

const colors = [
  theme.colorForegroundPeach,
  theme.colorForegroundOchreTint,
  theme.colorStaticDarkblueLite,
  theme.colorBackgroundLiteMidblueLite,
];

function CardTopicsStories({ fullPost }: { fullPost: boolean }) {
  const { topics, selected, onSelect } = useTopicForIntroduction();
  if (fullPost) return <CardTopics topics={topics} selected={selected} onSelect={onSelect} />;
  return <CardTopics topics={topics} order={topics.map(({ id }) => id)} />;
}

/** A poll that takes no votes. */
function PollCardStories({ type, selected: first = -1 }: { type: 'ochre' | 'white'; selected?: number }) {
  const [selected, onSelect] = useState(first);
  const Look = type === 'white' ? PollCardWhite : PollCard;
  return (
    <View style={styles.box}>
      <Look
        poll={openPoll}
        selected={selected}
        onSelect={onSelect}
        loading={false}
        onSubmit={() => {}}
        onPress={() => {}}
      />
    </View>
  );
}
const openPoll = makePoll({ votedByCurrentUser: false });

const unusual = {
  title: `${'A very long title '.repeat(9)}with forty words`,
  createdById: 'mock-user-10',
  reaction_rollup: { LOVE: 4999, LIKE: 12_000, ONE_HUNDRED: 999, SAD: 120_000 },
  numComments: 1,
};

const notification: NotificationRecord = {
  id: '1',
  by: 'mock-user-05',
  rollupCount: 0,
  subject: { id: 'mock-post-02', subjectType: 'post' },
  type: 'comment',
  created_at: STORY_TIME.toISOString(),
  updated_at: STORY_TIME.toISOString(),
};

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

storiesOf('Components')
  .add('EmojiBar', () => (
    <View style={[styles.box, styles.bar]}>
      <EmojiBar selected="red_heart" onPress={() => {}} />
    </View>
  ))
  .add('NotificationItem', () => (
    <View style={styles.list}>
      <NotificationItem item={{ type: 'divider', title: 'Today' }} />
      {[0, 4].map((rollupCount) => (
        <NotificationItem key={rollupCount} item={{ ...notification, rollupCount }} />
      ))}
    </View>
  ))
  .add('LinkPreviewGrey', () => (
    <View style={{ paddingHorizontal: 20 }}>
      <LinkPreviewGrey />
    </View>
  ))
  .add('LinkPreviewFullDefault', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="default" />)
  .add('LinkPreviewFullDefaultNoImage', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} image={undefined} />)
  .add('LinkPreviewFullDefaultNoDescription', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} description={undefined} />)
  .add('LinkPreviewFullInline', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="inline" />)
  .add('LinkPreviewFullNoBorder', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="no-border" />);

storiesOf('Experiments')
  .add('CardTopicsCard', () => <CardTopicsStories fullPost={false} />)
  .add('CardTopicsFullPost', () => <CardTopicsStories fullPost />)
  .add('IntroductionPostCard', () => (
    <View style={styles.box}>
      <PostCard content={TEST_SIMPLIFIED_TOPICS_POST} dynamicHeight truncateBodyAfterLines={4} isIntroductionCarousel />
    </View>
  ))
  .add('IntroductionFullPost', () => <FullPost post={TEST_SIMPLIFIED_TOPICS_POST} onReply={() => {}} />)
  .add('PollCardOchre', () => <PollCardStories type="ochre" />)
  .add('PollCardWhite', () => <PollCardStories type="white" />)
  .add('PollCardOchreSelected', () => <PollCardStories type="ochre" selected={0} />)
  .add('PollCardWhiteSelected', () => <PollCardStories type="white" selected={0} />)
  .add('PollResult', () => (
    <View style={styles.box}>
      <PollResult {...TEST_ASSESSMENT} />
    </View>
  ))
  .add('PollResultWhite', () => <PollResultWhite {...TEST_ASSESSMENT} />)
  .add('TipCardCarousel', () => <TipCardCarousel title="ADHD" items={tips} />)
  .add('TipCard', () => (
    <View style={styles.tips}>
      {tips.map((prompt, index) => (
        <TipCard key={prompt.id} prompt={prompt} color={colors[index]!} />
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  box: { padding: 20 },
  bar: { alignItems: 'flex-start' },
  introduction: { width: 314, height: 320 },
  list: { gap: theme.sizeSpacer4 },
  tips: { flex: 1, margin: 100, justifyContent: 'space-between' },
});
