import { ARTICLE_FRAGMENT } from '../article/articleFragments';
import { gql } from '../gql';
import { MINIMAL_GROUP_FRAGMENT } from '../group/groupFragments';
import { SIMPLIFIED_POST_FRAGMENT } from '../post/postFragments';
import type {
  AdjacentTopicQuery,
  OldOnboardingTopicsQuery,
  SelectedTopicQuery,
  SelectedTopicQueryVariables,
  SubscribeToTopicMutation,
  SubscribeToTopicMutationVariables,
  TopicModuleFragment,
  UnsubscribeFromTopicMutation,
  UnsubscribeFromTopicMutationVariables,
  UserTopicsQuery,
  YourTopicQuery,
} from '../types';
import { USER_SIMPLIFIED_FRAGMENT } from '../user/userFragments';
import { TOPIC_FRAGMENT } from './topicFragments';

export const TOPIC_QUERY = gql<SelectedTopicQuery, SelectedTopicQueryVariables>`
  query SelectedTopic($topicId: ID!, $status: [Status]) {
    topic(id: $topicId) {
      ...TopicFragment
      recommended_groups(limit: 1) {
        items {
          group {
            ...MinimalGroupFragment
            posts(limit: 5, status: $status) {
              items {
                ...SimplifiedPostFragment
              }
            }
          }
        }
      }
      groups(skip: 0) {
        items {
          ...MinimalGroupFragment
        }
      }
      newAtMirravel {
        items {
          ...ArticleFragment
        }
      }
    }
  }
  ${TOPIC_FRAGMENT}
  ${MINIMAL_GROUP_FRAGMENT}
  ${SIMPLIFIED_POST_FRAGMENT}
  ${ARTICLE_FRAGMENT}
`;

/** The topics that the user follows. */
export const USER_TOPICS_QUERY = gql<UserTopicsQuery>`
  query UserTopics {
    userTopics(limit: 50) {
      items {
        ...TopicFragment
      }
    }
  }
  ${TOPIC_FRAGMENT}
`;

export const ONBOARDING_TOPICS = gql<OldOnboardingTopicsQuery>`
  query OldOnboardingTopics {
    topics(skip: 0, limit: 100) {
      skip
      limit
      items {
        ...TopicFragment
      }
    }
  }
  ${TOPIC_FRAGMENT}
`;

/** A topic with articles, and an expert with their latest contributions. */
const TOPIC_MODULE_FRAGMENT = gql<TopicModuleFragment>`
  fragment TopicModuleFragment on TopicModule {
    referring_topic {
      name
    }
    expert {
      ...UserSimplifiedFragment
    }
    topic {
      ...TopicFragment
    }
    articles {
      ...ArticleFragment
    }
    expert_posts {
      ...SimplifiedPostFragment
    }
    expert_articles {
      ...ArticleFragment
    }
  }
  ${USER_SIMPLIFIED_FRAGMENT}
  ${TOPIC_FRAGMENT}
  ${ARTICLE_FRAGMENT}
  ${SIMPLIFIED_POST_FRAGMENT}
`;

/** For a topic that the user follows. */
export const YOUR_TOPIC = gql<YourTopicQuery>`
  query YourTopic {
    yourTopic {
      ...TopicModuleFragment
    }
  }
  ${TOPIC_MODULE_FRAGMENT}
`;

/** For a topic related to those. */
export const ADJACENT_TOPIC = gql<AdjacentTopicQuery>`
  query AdjacentTopic {
    adjacentTopic {
      ...TopicModuleFragment
    }
  }
  ${TOPIC_MODULE_FRAGMENT}
`;

export const SUBSCRIBE_TO_TOPIC = gql<SubscribeToTopicMutation, SubscribeToTopicMutationVariables>`
  mutation SubscribeToTopic($id: ID!) {
    subscribeToTopic(id: $id)
  }
`;

export const UNSUBSCRIBE_FROM_TOPIC = gql<UnsubscribeFromTopicMutation, UnsubscribeFromTopicMutationVariables>`
  mutation UnsubscribeFromTopic($id: ID!) {
    unsubscribeFromTopic(id: $id)
  }
`;
