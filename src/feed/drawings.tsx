import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CardArticleTeaser, CardArticleTeaserById } from '@/cards/article/CardArticleTeaser';
import { PostCard } from '@/cards/post/PostCard';
import { PostCardByIdSimple, PostCardSimple } from '@/cards/post/PostCardSimple';
import { TipPostCard, TipPostCardById, TipPostCardSimple } from '@/cards/prompt/TipPostCard';
import { Button } from '@/design/Button';
import { Empty } from '@/design/layout';
import { TableDivider } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { FeedBox } from './FeedBox';
import { FeedError } from './FeedError';
import type { FeedItemKind, SharedFeedItem } from './feedItems';
import { CommunityAdvice } from './modules/CommunityAdvice';
import { CTAModule } from './modules/CTAModule';
import { CuratedConversationsComponent } from './modules/CuratedConversationsComponent';
import { Gradient } from './modules/Gradient';
import { Guides101Component } from './modules/Guides101Component';
import { MeetTheCommunityModule } from './modules/MeetTheCommunityModule';
import { ResourceCenterModule } from './modules/ResourceCenterModule';
import { UpdatesModule } from './modules/UpdatesModule';
import type { FeedActions } from './useSharedFeedHooks';

/** What the items may call. */
export type DrawingTools = FeedActions & { onRefresh?: () => void };

type Drawing<Kind extends FeedItemKind> = (item: SharedFeedItem<Kind>, tools: DrawingTools) => ReactNode;

const boxed =
  <Kind extends FeedItemKind>(draw: Drawing<Kind>): Drawing<Kind> =>
  (item, tools) => <FeedBox {...item}>{draw(item, tools)}</FeedBox>;

const carded =
  <Kind extends FeedItemKind>(draw: Drawing<Kind>): Drawing<Kind> =>
  (item, tools) => (
    <FeedBox {...item} isCard>
      {draw(item, tools)}
    </FeedBox>
  );

/** Its card is still to come: the list leaves it out. */
const toCome = () => null;

const drawHeading = ({ title }: { title: string }) => (
  <Text role="heading" size={6} bold style={styles.heading}>
    {title}
  </Text>
);

/** How each kind of feed item is drawn. */
const drawings: { [Kind in FeedItemKind]: Drawing<Kind> } = {
  advice_module: boxed(({ adviceModule }) => <CommunityAdvice adviceModule={adviceModule} />),
  article: carded(({ article, articleId = '' }, { onPressArticle, bookmarkOrUnbookmarkArticle }) => {
    const actions = { onPress: onPressArticle, onPressBookmark: bookmarkOrUnbookmarkArticle };
    return article ? (
      <CardArticleTeaser {...actions} article={article} />
    ) : (
      <CardArticleTeaserById {...actions} articleId={articleId} />
    );
  }),
  border: ({ divider, fromBackgroundColor, toBackgroundColor, paddingBelow }) => {
    const own = (divider === 'wave2' ? fromBackgroundColor : toBackgroundColor) ?? 'colorStaticWhite';
    return (
      <View style={{ backgroundColor: theme[own], paddingBottom: theme.sizeSpacer5 + theme[paddingBelow] }}>
        <TableDivider divider={divider} tintColor={toBackgroundColor} waveBackgroundColor={fromBackgroundColor} />
      </View>
    );
  },
  call_to_action_start_a_conversation: boxed(({ backgroundColor }, { onPressStartAConversation }) => (
    <CTAModule
      text={QUESTIONS}
      title="Start a conversation!"
      onPress={onPressStartAConversation}
      backgroundColor={backgroundColor}
    />
  )),
  curated_conversations: carded(({ conversation }) => <CuratedConversationsComponent content={conversation} />),
  empty_space: ({ height }) => <Empty height={height} />,
  error: boxed((item, { onRefresh }) => <FeedError {...item} onRetry={onRefresh} />),
  joriva_guide101: carded(({ jorivaGuide101 }) => <Guides101Component guide={jorivaGuide101} />),
  load_more: carded(({ title, kind, howManyMore, isFullWidth, loading, onPress }, { onPressLoadMore }) => (
    <Button
      buttonText={title}
      buttonSize="Small"
      loading={loading}
      onPress={onPress ?? (() => onPressLoadMore(kind, howManyMore))}
      style={[styles.more, !isFullWidth && styles.centred]}
    />
  )),
  loading: boxed(({ title }) => (
    <>
      <Text role="status" size={5} bold alignment="center" style={styles.loading}>
        {title}
      </Text>
      <ActivityIndicator aria-hidden color={theme.colorStaticScarlet} style={styles.indicator} />
    </>
  )),
  meet_the_community: ({ postsIds, ...gradient }) => (
    <Gradient {...gradient}>
      <MeetTheCommunityModule postsIds={postsIds} />
    </Gradient>
  ),
  meet_the_community_no_gradient: boxed(({ posts, postsIds, onEndReached }) => (
    <MeetTheCommunityModule posts={posts} postsIds={postsIds} onEndReached={onEndReached} />
  )),
  modern_post: carded(({ post }) => <PostCardSimple post={post} createdBy={post.created_by} isSimplifiedHomeEnabled />),
  new_post: carded(({ postId }) => <PostCardByIdSimple postId={postId} />),
  post: carded(({ post }) => (
    <PostCard content={post} canReply canLike withPostType withGroupName dynamicHeight truncateBodyAfterLines={10} />
  )),
  prompt: carded(({ prompt, promptId = '', backgroundColor: color = 'primary' }) =>
    prompt ? (
      <TipPostCardSimple prompt={prompt} color={color} />
    ) : (
      <TipPostCardById promptId={promptId} color={color} />
    ),
  ),
  resource_center: boxed((_, { onResourceModulePress }) => <ResourceCenterModule onPress={onResourceModulePress} />),
  resource_module: carded(({ article }, { onPressArticle, bookmarkOrUnbookmarkArticle }) => (
    <CardArticleTeaser article={article} onPress={onPressArticle} onPressBookmark={bookmarkOrUnbookmarkArticle} />
  )),
  section_name: ({ title }) => (
    <Text role="heading" size={7} bold style={styles.section}>
      {title}
    </Text>
  ),
  selected_for_you: boxed(() => (
    <Text role="heading" size={5} bold style={styles.heading}>
      Selected for you
    </Text>
  )),
  simple_header: boxed(drawHeading),
  tip_post_card: carded(({ prompt, color }) => <TipPostCard prompt={prompt} color={color} />),
  title: boxed(drawHeading),
  updates_module: boxed((item) => <UpdatesModule {...item} />),

  announcements: toCome,
  assessment_poll: toCome,
  browse_all_topics: toCome,
  expert: toCome,
  expert_group: toCome,
  expert_prompt_carousel: toCome,
  expert_prompt_question: toCome,
  filter: toCome,
  group: toCome,
  groups: toCome,
  groups_and_posts_carousels: toCome,
  low_engagement: toCome,
  more_on_topic: toCome,
  my_groups: toCome,
  search_module: toCome,
  show_new_home_feed_journey: toCome,
  topic_header: toCome,
  transitional_period_carousel_module: toCome,
  transitional_period_question_module: toCome,
  your_groups_feed: toCome,
};

const QUESTIONS = ['✋ Have a question?', '👍 Looking for a recommendation?', '😤 Just want to vent?'];

export const isDrawn = ({ type }: SharedFeedItem) => drawings[type] !== toCome;

export const drawFeedItem = <Kind extends FeedItemKind>(item: SharedFeedItem<Kind>, tools: DrawingTools) =>
  (drawings[item.type] as Drawing<Kind>)(item, tools);

const styles = StyleSheet.create({
  heading: { marginHorizontal: theme.sizeSpacer5 },
  section: { marginVertical: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 },
  more: { minHeight: theme.utilTarget }, // as high while it loads
  centred: { alignSelf: 'center' },
  loading: { marginTop: theme.sizeSpacer5 },
  indicator: { marginVertical: theme.sizeSpacer5 },
});
