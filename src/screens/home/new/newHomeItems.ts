import type { NewHomeFeedQuery } from '@/data/types';
import type { SharedFeedItem } from '@/feed/feedItems';
import { isRouteBuilt } from '@/navigation/builtRoutes';

type Entry = NonNullable<NonNullable<NonNullable<NewHomeFeedQuery['homeFeedApi']>['items']>[number]>;
type Makers = {
  [Name in Entry['__typename']]: (entry: Extract<Entry, { __typename: Name }>) => SharedFeedItem | undefined;
};

const paddingBelow = 'sizeSpacer3';

const leadsNowhere = (link: string | null) =>
  !!link?.endsWith('/select-your-group') && !isRouteBuilt('PickAGroupModal');

/** Posts, tips and articles come as ids: their cards load them. */
const makers: Makers = {
  AdviceModule: (adviceModule) =>
    leadsNowhere(adviceModule.link) ? undefined : { type: 'advice_module', adviceModule, paddingBelow },
  Article: ({ maybeId: articleId }) => (articleId ? { type: 'article', articleId, paddingBelow } : undefined),
  ExpertPromptCarousel: (entry) => ({ type: 'expert_prompt_carousel', expertPromptCarousel: entry, paddingBelow }),
  ExpertPromptQuestion: (entry) => ({ type: 'expert_prompt_question', expertPromptQuestion: entry, paddingBelow }),
  JorivaGuide101: (jorivaGuide101) => ({ type: 'joriva_guide101', jorivaGuide101, paddingBelow }),
  Post: ({ maybeId: postId }) => (postId ? { type: 'new_post', postId, paddingBelow } : undefined),
  Prompt: ({ maybeId: promptId }) => (promptId ? { type: 'prompt', promptId, paddingBelow } : undefined),
  TransitionalPeriodCarouselModule: (entry) => ({
    type: 'transitional_period_carousel_module',
    transitionalPeriodCarouselModule: entry,
    paddingBelow,
  }),
  TransitionalPeriodQuestionModule: (entry) => ({
    type: 'transitional_period_question_module',
    transitionalPeriodQuestionModule: entry,
    paddingBelow,
  }),
};

/** Nothing for an entry of a kind that this app is too old to know. */
const makeItem = (entry: Entry) =>
  (makers[entry.__typename] as ((entry: Entry) => SharedFeedItem) | undefined)?.(entry);

export const makeNewHomeItems = (entries: readonly (Entry | null)[] | null | undefined) =>
  (entries ?? []).flatMap((entry) => (entry && makeItem(entry)) ?? []);
