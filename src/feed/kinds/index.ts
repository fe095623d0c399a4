/*
 * Connects the `type` string of a feed item to the definition that maps, keys and draws it.
 * `kindOf` reads this table with the item's `type` and calls the getter it finds. The mapped type
 * demands an entry for every `FeedItemKind` and checks that each getter returns the definition for
 * its own key, so a forgotten or mismatched kind fails to compile.
 */
import type { FeedItemKind } from '../feedItems';
import type { FeedKind } from '../feedKind';
import { adviceModule } from './adviceModule';
import { announcements } from './announcements';
import { article } from './article';
import { assessmentPoll } from './assessmentPoll';
import { border } from './border';
import { browseAllTopics } from './browseAllTopics';
import { callToActionStartAConversation } from './callToActionStartAConversation';
import { curatedConversations } from './curatedConversations';
import { emptySpace } from './emptySpace';
import { error } from './error';
import { expert } from './expert';
import { expertGroup } from './expertGroup';
import { expertPromptCarousel } from './expertPromptCarousel';
import { expertPromptQuestion } from './expertPromptQuestion';
import { filter } from './filter';
import { group } from './group';
import { groups } from './groups';
import { groupsAndPostsCarousels } from './groupsAndPostsCarousels';
import { jorivaGuide101 } from './jorivaGuide101';
import { loadMore } from './loadMore';
import { loading } from './loading';
import { lowEngagement } from './lowEngagement';
import { meetTheCommunity } from './meetTheCommunity';
import { meetTheCommunityNoGradient } from './meetTheCommunityNoGradient';
import { modernPost } from './modernPost';
import { moreOnTopic } from './moreOnTopic';
import { myGroups } from './myGroups';
import { newPost } from './newPost';
import { post } from './post';
import { prompt } from './prompt';
import { resourceCenter } from './resourceCenter';
import { resourceModule } from './resourceModule';
import { searchModule } from './searchModule';
import { sectionName } from './sectionName';
import { selectedForYou } from './selectedForYou';
import { showNewHomeFeedJourney } from './showNewHomeFeedJourney';
import { simpleHeader } from './simpleHeader';
import { tipPostCard } from './tipPostCard';
import { title } from './title';
import { topicHeader } from './topicHeader';
import { transitionalPeriodCarouselModule } from './transitionalPeriodCarouselModule';
import { transitionalPeriodQuestionModule } from './transitionalPeriodQuestionModule';
import { updatesModule } from './updatesModule';
import { yourGroupsFeed } from './yourGroupsFeed';

/** Functions, so that a kind's file runs only when an item needs it. */
export const kinds: { [Kind in FeedItemKind]: () => FeedKind<Kind> } = {
  advice_module: () => adviceModule,
  announcements: () => announcements,
  // Accepts a loaded article or an id, whereas `resource_module` needs the loaded article.
  article: () => article,
  assessment_poll: () => assessmentPoll,
  // The feed mapper makes these items itself, between sections.
  border: () => border,
  browse_all_topics: () => browseAllTopics,
  call_to_action_start_a_conversation: () => callToActionStartAConversation,
  curated_conversations: () => curatedConversations,
  empty_space: () => emptySpace,
  // `feedOrError` puts one such item in place of a section whose source failed.
  error: () => error,
  expert: () => expert,
  expert_group: () => expertGroup,
  // Holds the same prompt and expert ids as `expert_prompt_question`, plus the ids of the posts.
  expert_prompt_carousel: () => expertPromptCarousel,
  expert_prompt_question: () => expertPromptQuestion,
  filter: () => filter,
  // One group per item, as `makeGroupItem` builds it; `groups` puts a whole list into one
  // carousel.
  group: () => group,
  groups: () => groups,
  groups_and_posts_carousels: () => groupsAndPostsCarousels,
  joriva_guide101: () => jorivaGuide101,
  load_more: () => loadMore,
  loading: () => loading,
  low_engagement: () => lowEngagement,
  // The one kind the feed mapper treats as a gradient: it numbers these items and changes the
  // colour of the divider after them.
  meet_the_community: () => meetTheCommunity,
  // Shares its module with `meet_the_community` but sits in a plain band.
  meet_the_community_no_gradient: () => meetTheCommunityNoGradient,
  modern_post: () => modernPost,
  more_on_topic: () => moreOnTopic,
  my_groups: () => myGroups,
  // Carries only a post id, whereas `post` and `modern_post` carry the loaded post.
  new_post: () => newPost,
  post: () => post,
  prompt: () => prompt,
  resource_center: () => resourceCenter,
  resource_module: () => resourceModule,
  search_module: () => searchModule,
  section_name: () => sectionName,
  selected_for_you: () => selectedForYou,
  show_new_home_feed_journey: () => showNewHomeFeedJourney,
  simple_header: () => simpleHeader,
  tip_post_card: () => tipPostCard,
  // Looks like `simple_header`, but also uses its text as the key.
  title: () => title,
  topic_header: () => topicHeader,
  transitional_period_carousel_module: () => transitionalPeriodCarouselModule,
  transitional_period_question_module: () => transitionalPeriodQuestionModule,
  updates_module: () => updatesModule,
  your_groups_feed: () => yourGroupsFeed,
};
