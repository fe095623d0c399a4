import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { GuideCard } from '@/data/feed/simplifiedHomeMapper';
import type { TopConvo } from '@/data/feed/topConversationMapper';
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { AssessmentPoll } from '@/data/poll/pollMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { FeedGuideFragment, LatestFromYourGroupsQuery, NewHomeFeedQuery } from '@/data/types';
import type { SimplifiedUser } from '@/data/user/userMapper';
import type { TableDividerKind } from '@/design/TableDivider';
import type { ColorToken, SpacerToken } from '@/design/theme';

type Entry = NonNullable<NonNullable<NonNullable<NewHomeFeedQuery['homeFeedApi']>['items']>[number]>;
/** An entry of the new home feed, as the server sends it. */
type Sent<Name extends Entry['__typename']> = Omit<Extract<Entry, { __typename: Name }>, '__typename'>;
type LatestFromYourFeed = NonNullable<LatestFromYourGroupsQuery['latestFromYourFeed']>;

/** What an expert has written or recommended. */
export type ExpertActivityItem =
  | { type: 'Post'; post: SimplifiedPost }
  | { type: 'postId'; postId: string }
  | { type: 'article'; article: SimplifiedArticle };

export type GroupsCallToAction = {
  title: string;
  action: 'all_groups' | 'new_groups' | 'popular_groups';
  disable?: boolean;
};

/** What each kind of feed item holds besides the common fields. */
type Kinds = {
  advice_module: { adviceModule: Sent<'AdviceModule'> };
  announcements: { announcements: UserAnnouncement[] };
  article: { articleId?: string; article?: SimplifiedArticle };
  assessment_poll: { poll: AssessmentPoll };
  border: { divider: TableDividerKind; fromBackgroundColor?: ColorToken; toBackgroundColor?: ColorToken };
  browse_all_topics: {};
  call_to_action_start_a_conversation: {};
  curated_conversations: { conversation: TopConvo };
  empty_space: { height: number };
  error: { title: string; message: string };
  expert: { topic: SimplifiedTopic; user: SimplifiedUser; activity: ExpertActivityItem[] };
  expert_group: { title: string; group: MinimalGroup };
  expert_prompt_carousel: { expertPromptCarousel: Sent<'ExpertPromptCarousel'> };
  expert_prompt_question: { expertPromptQuestion: Sent<'ExpertPromptQuestion'> };
  filter: {};
  group: { group: MinimalGroup };
  groups: { header: string; callToAction: GroupsCallToAction; groups: (MinimalGroup & { texturePattern: string })[] };
  groups_and_posts_carousels: {
    title: string;
    hideReason: boolean;
    loading: boolean;
    groups: NonNullable<LatestFromYourFeed['groups']>;
  };
  joriva_guide101: { jorivaGuide101: FeedGuideFragment | GuideCard };
  load_more: {
    title: string;
    /** What to load. */
    kind: string;
    howManyMore?: number;
    isFullWidth?: boolean;
    /** More is on its way. */
    loading?: boolean;
    onPress?: () => void;
  };
  loading: { title: string };
  low_engagement: { posts: SimplifiedPost[]; title: string; info: string };
  meet_the_community: InGradient & { postsIds: string[] };
  meet_the_community_no_gradient: { postsIds?: string[]; posts?: SimplifiedPost[]; onEndReached?: () => void };
  modern_post: { post: SimplifiedPost };
  more_on_topic: { topic: SimplifiedTopic };
  my_groups: { title: string; info: string; groups: MinimalGroup[] };
  new_post: { postId: string };
  post: { post: SimplifiedPost };
  prompt: { promptId?: string; prompt?: SimplifiedPrompt };
  resource_center: {};
  resource_module: { article: SimplifiedArticle; topic?: SimplifiedTopic };
  search_module: {};
  section_name: { title: string };
  selected_for_you: { title: string };
  show_new_home_feed_journey: { journey: string };
  simple_header: { title: string };
  tip_post_card: { prompt: SimplifiedPrompt; color: string };
  title: { title: string };
  topic_header: { topic: SimplifiedTopic; relatedTopicName: string };
  transitional_period_carousel_module: { transitionalPeriodCarouselModule: Sent<'TransitionalPeriodCarouselModule'> };
  transitional_period_question_module: { transitionalPeriodQuestionModule: Sent<'TransitionalPeriodQuestionModule'> };
  updates_module: { numPosts: number; numGroups: number };
  your_groups_feed: { which: 'your_groups' | 'all_groups' };
};
export type FeedItemKind = keyof Kinds;

/** The place among the items of a section that share one gradient, and their number; `feedMapper` fills both in. */
type InGradient = { index?: number; gradients?: number };

/** The two backgrounds that take turns down a feed. */
export type Band = 'primary' | 'alt';

/** One entry of a feed: `SharedFeedItem<'article'>` is one of that kind. */
export type SharedFeedItem<Kind extends FeedItemKind = FeedItemKind> = {
  [Each in Kind]: {
    type: Each;
    /** Tells it from the others of its kind; those that hold a record can do without. */
    id?: string;
    paddingBelow: SpacerToken;
    backgroundColor?: Band;
  } & Kinds[Each];
}[Kind];

type IdReaders = { [Kind in FeedItemKind]?: (item: SharedFeedItem<Kind>) => string | undefined };

/** Kinds whose items are known by what they hold. */
const idReaders: IdReaders = {
  advice_module: ({ adviceModule }) => adviceModule.id,
  announcements: ({ announcements }) => announcements.map(({ id }) => id).join('-'),
  article: ({ articleId, article }) => articleId || article?.id,
  assessment_poll: ({ poll }) => poll.id,
  curated_conversations: ({ conversation }) => conversation.id,
  expert_prompt_carousel: ({ expertPromptCarousel }) => expertPromptCarousel.id,
  expert_prompt_question: ({ expertPromptQuestion }) => expertPromptQuestion.id,
  joriva_guide101: ({ jorivaGuide101 }) => jorivaGuide101.id,
  modern_post: ({ post }) => post.id,
  more_on_topic: ({ topic }) => topic.id,
  new_post: ({ postId }) => postId,
  post: ({ post }) => post.id,
  prompt: ({ promptId, prompt }) => promptId || prompt?.id,
  tip_post_card: ({ prompt }) => prompt.id,
  title: ({ title }) => title,
  transitional_period_carousel_module: ({ transitionalPeriodCarouselModule }) => transitionalPeriodCarouselModule.id,
  transitional_period_question_module: ({ transitionalPeriodQuestionModule }) => transitionalPeriodQuestionModule.id,
};

/** The same key wherever the item moves in its list; its position serves only where nothing else tells it apart. */
export function sharedFeedKeyExtractor(item: SharedFeedItem, index: number) {
  const readId = idReaders[item.type] as ((item: SharedFeedItem) => string | undefined) | undefined;
  const id = item.id || readId?.(item);
  return id ? `${item.type} ${id}` : `${item.type}${index}`;
}
