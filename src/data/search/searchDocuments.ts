import { gql } from '../gql';
import { MINIMAL_GROUP_FRAGMENT } from '../group/groupFragments';
import { POST_FRAGMENT } from '../post/postFragments';
import { TOPIC_FRAGMENT } from '../topic/topicFragments';
import type {
  SearchGroupsQuery,
  SearchGroupsQueryVariables,
  SearchLandingQuery,
  SearchPostsQuery,
  SearchPostsQueryVariables,
  SearchTopicsQuery,
  SearchTopicsQueryVariables,
} from '../types';

export const SEARCH_POSTS_QUERY = gql<SearchPostsQuery, SearchPostsQueryVariables>`
  query SearchPosts($q: String!, $skip: Int, $limit: Int, $status: [Status]) {
    searchPosts(q: $q, skip: $skip, limit: $limit, status: $status) {
      total
      count
      items {
        ...PostFragment
      }
    }
  }
  ${POST_FRAGMENT}
`;

export const SEARCH_GROUPS_QUERY = gql<SearchGroupsQuery, SearchGroupsQueryVariables>`
  query SearchGroups($q: String!, $skip: Int, $limit: Int, $status: [Status]) {
    searchGroups(q: $q, skip: $skip, limit: $limit, status: $status) {
      total
      count
      items {
        ...MinimalGroupFragment
      }
    }
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

export const SEARCH_TOPICS_QUERY = gql<SearchTopicsQuery, SearchTopicsQueryVariables>`
  query SearchTopics($q: String!, $skip: Int, $limit: Int) {
    searchTopics(q: $q, skip: $skip, limit: $limit) {
      total
      count
      items {
        ...TopicFragment
      }
    }
  }
  ${TOPIC_FRAGMENT}
`;

/** The topics and guides that are shown before anything is typed. */
export const SEARCH_LANDING_QUERY = gql<SearchLandingQuery>`
  query SearchLandingQuery {
    topics(skip: 0, limit: 100) {
      skip
      limit
      items {
        id
        created_at
        is_user_subscribed
        name
        updated_at
        is_ltd
      }
    }
    ltds {
      items {
        id
        title
        description
        thumbnail_img
        hero_img
      }
    }
  }
`;
