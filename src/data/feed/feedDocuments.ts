import { ARTICLE_DETAILS_FRAGMENT } from '../article/articleFragments';
import { gql } from '../gql';
import { POST_DETAILS_FRAGMENT } from '../post/postFragments';
import { PROMPT_DETAILS_FRAGMENT } from '../prompt/promptDocuments';
import type {
  FeedArticleFragment,
  FeedGuideFragment,
  FeedPostFragment,
  FeedPromptFragment,
  HomeFeedPostsQuery,
  HomeFeedPostsQueryVariables,
  HomeFeedResourcesQuery,
  HomeFeedResourcesQueryVariables,
  NewHomeFeedQuery,
  NewHomeFeedQueryVariables,
  SimplifiedFeedQuery,
  TopConversationFragment,
  TopConversationsQuery,
  TopConversationsQueryVariables,
} from '../types';
import { USER_PUBLIC_SIMPLIFIED_FRAGMENT } from '../user/userFragments';

// These queries are sent as REST requests: see rest-link.ts.

const TOP_CONVERSATIONS_FRAGMENT = gql<TopConversationFragment>`
  fragment TopConversationFragment on TopConversations {
    top_conversation_title
    id
    num_comments
    has_expert_engagement
    status
    deleted
    post {
      id
    }
  }
`;

const FEED_POST_FRAGMENT = gql<FeedPostFragment>`
  fragment FeedPostFragment on Post {
    maybeId: id
    maybeTitle: title
    ...PostDetailsFragment
    bookmark {
      created_at
    }
    experts_commented {
      ...UserPublicSimplifiedFragment
    }
  }
  ${POST_DETAILS_FRAGMENT}
  ${USER_PUBLIC_SIMPLIFIED_FRAGMENT}
`;

const FEED_PROMPT_FRAGMENT = gql<FeedPromptFragment>`
  fragment FeedPromptFragment on Prompt {
    maybeId: id
    maybeTitle: title
    ...PromptDetailsFragment
    num_reactions
  }
  ${PROMPT_DETAILS_FRAGMENT}
`;

const FEED_ARTICLE_FRAGMENT = gql<FeedArticleFragment>`
  fragment FeedArticleFragment on Article {
    maybeId: id
    maybeTitle: title
    ...ArticleDetailsFragment
  }
  ${ARTICLE_DETAILS_FRAGMENT}
`;

const FEED_GUIDE_FRAGMENT = gql<FeedGuideFragment>`
  fragment FeedGuideFragment on JorivaGuide101 {
    id
    title
    description
    cta
    link
    svgUrl
    backgroundColor
    borderColor
  }
`;

export const TOP_CONVERSATIONS = gql<TopConversationsQuery, TopConversationsQueryVariables>`
  query TopConversations($skip: Int, $limit: Int) {
    topConversations(skip: $skip, limit: $limit)
      @rest(
        type: "TopConversationsList"
        path: "/community-api-v2/v1/top-conversations?skip={args.skip}&limit={args.limit}"
      ) {
      items {
        ...TopConversationFragment
      }
    }
  }
  ${TOP_CONVERSATIONS_FRAGMENT}
`;

/** The request leaves out `userId`. */
export const NEW_HOME_FEED = gql<NewHomeFeedQuery, NewHomeFeedQueryVariables>`
  query NewHomeFeed($userId: String!, $feed: NewHomeFeedJourneyEnum, $skip: Int, $limit: Int) {
    homeFeedApi(userId: $userId, feed: $feed, skip: $skip, limit: $limit)
      @rest(
        type: "HomeFeedApiResult"
        path: "/community-api-v2/v1/feeds/community-home?feed={args.feed}&skip={args.skip}&limit={args.limit}"
      ) {
      meta {
        feed
      }
      items {
        __typename
        ... on JorivaGuide101 {
          ...FeedGuideFragment
        }
        ... on Prompt {
          maybeId: id
        }
        ... on Post {
          maybeId: id
        }
        ... on Article {
          maybeId: id
        }
        ... on ExpertPromptQuestion {
          id
          expert {
            id
          }
        }
        ... on ExpertPromptCarousel {
          id
          expert {
            id
          }
          expert_posts {
            id
          }
        }
        ... on AdviceModule {
          id
          title
          maybeCta: cta
          svgUrl
          link
        }
        ... on TransitionalPeriodQuestionModule {
          id
          title
          group {
            id
          }
          subtitle
          placeholder
        }
        ... on TransitionalPeriodCarouselModule {
          id
          subtitle
          group {
            id
          }
          newPostCount
          posts {
            id
          }
        }
      }
    }
  }
  ${FEED_GUIDE_FRAGMENT}
`;

export const SIMPLIFIED_FEED = gql<SimplifiedFeedQuery>`
  query SimplifiedFeed {
    simplifiedFeed
      @rest(type: "SimplifiedFeedResult", path: "/community-api-v2/v1/feeds/simplified-feed", method: "GET") {
      sections {
        section
        items {
          __typename
          ... on JorivaGuide101 @type(name: "JorivaGuide101") {
            ...FeedGuideFragment
          }
          ... on Prompt @type(name: "Prompt") {
            ...FeedPromptFragment
          }
          ... on Post @type(name: "Post") {
            ...FeedPostFragment
          }
          ... on Article @type(name: "Article") {
            ...FeedArticleFragment
          }
        }
      }
    }
  }
  ${FEED_GUIDE_FRAGMENT}
  ${FEED_PROMPT_FRAGMENT}
  ${FEED_POST_FRAGMENT}
  ${FEED_ARTICLE_FRAGMENT}
`;

/** More posts for one section of the simplified feed. */
export const HOME_FEED_POSTS = gql<HomeFeedPostsQuery, HomeFeedPostsQueryVariables>`
  query HomeFeedPosts($filter: String!, $skip: Int, $limit: Int) {
    homeFeedPosts(filter: $filter, skip: $skip, limit: $limit)
      @rest(
        type: "HomeFeedPosts"
        path: "/community-api-v2/v1/posts/interaction-filter?limit={args.limit}&skip={args.skip}&filter={args.filter}"
        method: "GET"
      ) {
      skip
      limit
      total
      filter
      items {
        __typename
        ... on Post @type(name: "Post") {
          ...FeedPostFragment
        }
      }
    }
  }
  ${FEED_POST_FRAGMENT}
`;

export const HOME_FEED_RESOURCES = gql<HomeFeedResourcesQuery, HomeFeedResourcesQueryVariables>`
  query HomeFeedResources($skip: Int, $limit: Int) {
    homeFeedResources(skip: $skip, limit: $limit)
      @rest(
        type: "SimplifiedFeedSection"
        path: "/community-api-v2/v1/feeds/combined-resources?limit={args.limit}&skip={args.skip}"
        method: "GET"
      ) {
      skip
      limit
      section
      items {
        __typename
        ... on JorivaGuide101 @type(name: "JorivaGuide101") {
          ...FeedGuideFragment
        }
        ... on Article @type(name: "Article") {
          ...FeedArticleFragment
        }
      }
    }
  }
  ${FEED_GUIDE_FRAGMENT}
  ${FEED_ARTICLE_FRAGMENT}
`;
