import { addTypenameToDocument } from '@apollo/client/utilities';
import { HOME_ANNOUNCEMENTS } from '@/data/announcement/announcementDocuments';
import { APPSTORE_VERSION } from '@/data/app/appDocuments';
import { ARTICLE_QUERY } from '@/data/article/articleDocuments';
import { HOME_FEED_POSTS, HOME_FEED_RESOURCES, NEW_HOME_FEED, SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import {
  AM_I_SUBSCRIBED_QUERY,
  GROUP_BASIC_QUERY,
  GROUP_NAME_QUERY,
  POPULAR_GROUPS,
} from '@/data/group/groupDocuments';
import { ASSESSMENT } from '@/data/poll/pollDocuments';
import { INTRODUCTION_POST, POST } from '@/data/post/postDocuments';
import { PROMPT } from '@/data/prompt/promptDocuments';
import { SEARCH_LANDING_QUERY } from '@/data/search/searchDocuments';
import { ONBOARDING_TOPICS, USER_TOPICS_QUERY } from '@/data/topic/topicDocuments';
import {
  CURRENT_USER_ID,
  EXPERT_SIMPLIFIED,
  USER_DATA_QUERY,
  USER_PUBLIC_PROFILE,
  USER_SIMPLIFIED,
} from '@/data/user/userDocuments';
import { answerFrom } from './answerFrom';
import { home } from './home';
import type { MockedResponse } from './MyMockLink';
import { placeholderMocks } from './placeholderMocks';

/** Documents that are answered whatever their variables. */
const answered = [
  AM_I_SUBSCRIBED_QUERY,
  APPSTORE_VERSION,
  ARTICLE_QUERY,
  ASSESSMENT,
  CURRENT_USER_ID,
  EXPERT_SIMPLIFIED,
  GROUP_BASIC_QUERY,
  GROUP_NAME_QUERY,
  HOME_ANNOUNCEMENTS,
  HOME_FEED_POSTS,
  HOME_FEED_RESOURCES,
  INTRODUCTION_POST,
  NEW_HOME_FEED,
  ONBOARDING_TOPICS,
  POPULAR_GROUPS,
  POST,
  PROMPT,
  SEARCH_LANDING_QUERY,
  SIMPLIFIED_FEED,
  USER_DATA_QUERY,
  USER_PUBLIC_PROFILE,
  USER_SIMPLIFIED,
  USER_TOPICS_QUERY,
];

/** What the app is told in stories and in the mock scenarios, where no server answers. */
export const storybookMocks = (): MockedResponse[] => [
  ...placeholderMocks,
  ...answered.map((query): MockedResponse => ({
    request: { query, variables: () => true },
    result: {
      type: 'fetch_result_promise',
      promise: async (variables) => answerFrom(home, addTypenameToDocument(query), variables),
    },
  })),
];
