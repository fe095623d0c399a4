/*
 * Pairs GraphQL documents with functions that work out their answers on request. The first list is
 * answered from the home records by answerFrom, the second by answerFromExercises, and both go
 * through answer, which builds the mock for the link. Calling storybookMocks reads no data yet:
 * that happens when a query arrives, with the variables of that request. For the first list
 * __typename is added to the selections before reading, because Apollo's cache uses it to identify
 * records.
 */
import { addTypenameToDocument } from '@apollo/client/utilities';
import type { DocumentNode } from 'graphql';
import * as announcement from '@/data/announcement/announcementDocuments';
import * as app from '@/data/app/appDocuments';
import * as article from '@/data/article/articleDocuments';
import * as feed from '@/data/feed/feedDocuments';
import * as group from '@/data/group/groupDocuments';
import { ASSESSMENT } from '@/data/poll/pollDocuments';
import * as post from '@/data/post/postDocuments';
import * as prompt from '@/data/prompt/promptDocuments';
import * as resource from '@/data/resource/resourceDocuments';
import { SEARCH_LANDING_QUERY } from '@/data/search/searchDocuments';
import * as survey from '@/data/survey/surveyDocuments';
import * as tip from '@/data/tip/tipDocuments';
import * as topic from '@/data/topic/topicDocuments';
import * as user from '@/data/user/userDocuments';
import { answerFrom } from './answerFrom';
import { answerFromExercises } from './exercises';
import { home } from './home';
import type { MockedResponse } from './MyMockLink';

/** These are answered for any variables. */
const answered: DocumentNode[] = [
  announcement.HOME_ANNOUNCEMENTS,
  app.APPSTORE_VERSION,
  app.TERMS_OF_SERVICE_QUERY,
  article.ARTICLE_QUERY,
  article.NEW_AT_MIRRAVEL,
  article.SAVED_ARTICLES,
  ASSESSMENT,
  feed.HOME_FEED_POSTS,
  feed.HOME_FEED_RESOURCES,
  feed.NEW_HOME_FEED,
  feed.SIMPLIFIED_FEED,
  feed.TOP_CONVERSATIONS,
  group.ALL_GROUPS,
  group.ALL_GROUPS_POSTS,
  group.AM_I_SUBSCRIBED_QUERY,
  group.GROUP_ACTIVITY_QUERY,
  group.GROUP_BASIC_QUERY,
  group.GROUP_NAME_QUERY,
  group.LATEST_FROM_YOUR_GROUPS,
  group.MORE_GROUPS_FOR_YOU,
  group.MY_GROUPS,
  group.MY_GROUPS_FEED,
  group.NEW_GROUPS,
  group.POPULAR_GROUPS,
  group.RECOMMENDED_GROUPS,
  group.SPECIAL_GROUP,
  post.INTRODUCTION_POST,
  post.POST,
  post.SAVED_POSTS,
  prompt.PROMPT,
  prompt.PROMPT_COMMENTS,
  prompt.RELATED_PROMPTS,
  resource.BEHAVIOR_COACH_DATA,
  resource.JORIVA_GUIDE,
  resource.PRINTABLE_DOWNLOADS,
  resource.RESOURCE_CENTER_LTDS,
  SEARCH_LANDING_QUERY,
  topic.ADJACENT_TOPIC,
  topic.ONBOARDING_TOPICS,
  topic.USER_TOPICS_QUERY,
  topic.YOUR_TOPIC,
  user.CURRENT_USER_ID,
  user.EXPERT_SIMPLIFIED,
  user.USER_DATA_QUERY,
  user.USER_PUBLIC_PROFILE,
  user.USER_SIMPLIFIED,
  user.USER_UPDATE_MUTATION,
];

/**
 * Kept apart from the list above because another reader answers these, and it gets the document as
 * written, without added __typename fields.
 */
const exercises: DocumentNode[] = [
  survey.BH_OVERALL_SURVEY_SUMMARY,
  survey.BH_RECENT_SURVEY_SUMMARY,
  survey.BH_SURVEY_HISTORY,
  survey.BH_SURVEY_HOME,
  tip.BH_GET_SAVED_TIPS,
  tip.BH_HOME_FEED,
];

type Variables = Record<string, unknown>;

/**
 * Takes the reader first, so that answer(read) can be handed to map; the index that map also
 * passes is ignored. The matcher accepts any variables, and the promise function passes the ones
 * it receives on to the reader. As that function is async, an error thrown by the reader becomes a
 * rejected promise.
 */
const answer =
  (read: (query: DocumentNode, variables: Variables) => { data: Variables }) =>
  (query: DocumentNode): MockedResponse => ({
    request: { query, variables: () => true },
    result: { type: 'fetch_result_promise', promise: async (variables) => read(query, variables) },
  });

/** All answers for stories and the mock scenarios, which have no server. */
export const storybookMocks = (): MockedResponse[] => [
  ...answered.map(answer((query, variables) => answerFrom(home, addTypenameToDocument(query), variables))),
  ...exercises.map(answer(answerFromExercises)),
];
