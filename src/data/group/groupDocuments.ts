import { ARTICLE_FRAGMENT } from '../article/articleFragments';
import { gql } from '../gql';
import { SIMPLIFIED_POST_FRAGMENT } from '../post/postFragments';
import { TOPIC_FRAGMENT } from '../topic/topicFragments';
import type {
  AllGroupsPostsQuery,
  AllGroupsPostsQueryVariables,
  AllGroupsQuery,
  AllGroupsQueryVariables,
  AmISubscribedQuery,
  AmISubscribedQueryVariables,
  GroupActivityQuery,
  GroupActivityQueryVariables,
  GroupBasicQuery,
  GroupBasicQueryVariables,
  GroupMembersQuery,
  GroupMembersQueryVariables,
  GroupMinimalQuery,
  GroupMinimalQueryVariables,
  GroupNameQuery,
  GroupNameQueryVariables,
  GroupPinnedItemsQuery,
  GroupPinnedItemsQueryVariables,
  GroupSubscribeMutation,
  GroupSubscribeMutationVariables,
  GroupSubscriberSummaryFragment,
  GroupSubscriptionItemFragment,
  GroupUnsubscribeMutation,
  GroupUnsubscribeMutationVariables,
  LatestFromYourGroupsQuery,
  LatestFromYourGroupsQueryVariables,
  MoreGroupsForYouQuery,
  MoreGroupsForYouQueryVariables,
  MyGroupsFeedQuery,
  MyGroupsFeedQueryVariables,
  MyGroupsQuery,
  MyGroupsQueryVariables,
  NewGroupsQuery,
  NewGroupsQueryVariables,
  PopularGroupsQuery,
  PopularGroupsQueryVariables,
  RecommendedGroupsQuery,
  RecommendedGroupsQueryVariables,
  SpecialGroupQuery,
  SpecialGroupQueryVariables,
  TagSearchQuery,
  TagSearchQueryVariables,
} from '../types';
import { USER_FRAGMENT, USER_SIMPLIFIED_FRAGMENT } from '../user/userFragments';
import { GROUP_FRAGMENT, MINIMAL_GROUP_FRAGMENT } from './groupFragments';

const GROUP_SUBSCRIPTION_ITEM_FRAGMENT = gql<GroupSubscriptionItemFragment>`
  fragment GroupSubscriptionItem on GroupSubscription {
    id
    subject
    user {
      ...UserFragment
    }
    notifications
    created_at
    updated_at
  }
  ${USER_FRAGMENT}
`;

/** Members who joined recently, shown between a group's posts. */
const GROUP_SUBSCRIBER_SUMMARY = gql<GroupSubscriberSummaryFragment>`
  fragment GroupSubscriberSummaryFragment on GroupSubscriberSummary {
    users {
      ...UserSimplifiedFragment
    }
    is_current_user
    others_count
  }
  ${USER_SIMPLIFIED_FRAGMENT}
`;

export const GROUP_BASIC_QUERY = gql<GroupBasicQuery, GroupBasicQueryVariables>`
  query GroupBasicQuery($id: ID!) {
    group(id: $id) {
      ...GroupFragment
    }
  }
  ${GROUP_FRAGMENT}
`;

export const GROUP_NAME_QUERY = gql<GroupNameQuery, GroupNameQueryVariables>`
  query GroupNameQuery($id: ID!) {
    group(id: $id) {
      id
      name
    }
  }
`;

export const GROUP_MINIMAL = gql<GroupMinimalQuery, GroupMinimalQueryVariables>`
  query GroupMinimal($id: ID!) {
    group(id: $id) {
      ...MinimalGroupFragment
    }
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

export const AM_I_SUBSCRIBED_QUERY = gql<AmISubscribedQuery, AmISubscribedQueryVariables>`
  query AmISubscribed($groupId: ID!) {
    group(id: $groupId) {
      id
      is_user_subscribed
    }
  }
`;

export const GROUP_ACTIVITY_QUERY = gql<GroupActivityQuery, GroupActivityQueryVariables>`
  query GroupActivityQuery(
    $id: ID!
    $limit: Int = 10
    $skip: Int = 0
    $custom_sort: CustomSortParam
    $filter: PostFilter
    $filter_q: String
    $status: [Status]
  ) {
    group(id: $id) {
      id
      activity(
        skip: $skip
        limit: $limit
        custom_sort: $custom_sort
        filter: $filter
        filter_q: $filter_q
        status: $status
      ) {
        groupId
        custom_sort
        filter
        filter_q
        skip
        limit
        total
        count
        items {
          __typename
          ... on Post {
            ...SimplifiedPostFragment
          }
          ... on GroupSubscriberSummary {
            ...GroupSubscriberSummaryFragment
          }
        }
      }
    }
  }
  ${SIMPLIFIED_POST_FRAGMENT}
  ${GROUP_SUBSCRIBER_SUMMARY}
`;

export const GROUP_MEMBERS_QUERY = gql<GroupMembersQuery, GroupMembersQueryVariables>`
  query groupMembers($id: ID!, $skip: Int!, $limit: Int!) {
    group(id: $id) {
      id
      subscriptions(skip: $skip, limit: $limit) {
        skip
        limit
        count
        total
        items {
          ...GroupSubscriptionItem
        }
      }
    }
  }
  ${GROUP_SUBSCRIPTION_ITEM_FRAGMENT}
`;

export const GROUP_PINNED_ITEMS = gql<GroupPinnedItemsQuery, GroupPinnedItemsQueryVariables>`
  query GroupPinnedItems($id: ID!) {
    group(id: $id) {
      id
      pinned_items {
        __typename
        ... on Article {
          ...ArticleFragment
        }
        ... on Post {
          ...SimplifiedPostFragment
        }
      }
    }
  }
  ${ARTICLE_FRAGMENT}
  ${SIMPLIFIED_POST_FRAGMENT}
`;

/** The members and groups that a post or comment in this group may mention. */
export const TAG_SEARCH = gql<TagSearchQuery, TagSearchQueryVariables>`
  query TagSearch($groupId: ID!, $query: String!, $postId: ID) {
    group(id: $groupId) {
      tag_search(query: $query, post_id: $postId) {
        is_subscribed
        item {
          __typename
          ... on User {
            ...UserFragment
          }
          ... on Group {
            ...MinimalGroupFragment
          }
        }
      }
    }
  }
  ${USER_FRAGMENT}
  ${MINIMAL_GROUP_FRAGMENT}
`;

export const ALL_GROUPS = gql<AllGroupsQuery, AllGroupsQueryVariables>`
  query AllGroups($skip: Int!, $limit: Int!, $expert: Boolean, $status: [Status]) {
    groups(skip: $skip, limit: $limit, expert: $expert, status: $status) {
      total
      count
      skip
      limit
      items {
        ...MinimalGroupFragment
      }
    }
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

export const MY_GROUPS = gql<MyGroupsQuery, MyGroupsQueryVariables>`
  query MyGroups($skip: Int!, $limit: Int!) {
    currentUser {
      id
      groups(skip: $skip, limit: $limit) {
        items {
          ...MinimalGroupFragment
        }
      }
    }
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

export const MY_GROUPS_FEED = gql<MyGroupsFeedQuery, MyGroupsFeedQueryVariables>`
  query MyGroupsFeed($skip: Int!, $limit: Int!) {
    currentUser {
      id
      myGroupsFeed: groups(skip: $skip, limit: $limit) {
        items {
          id
        }
      }
    }
  }
`;

export const NEW_GROUPS = gql<NewGroupsQuery, NewGroupsQueryVariables>`
  query NewGroups($skip: Int, $limit: Int) {
    newGroups(skip: $skip, limit: $limit) {
      total
      items {
        ...MinimalGroupFragment
      }
    }
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

export const POPULAR_GROUPS = gql<PopularGroupsQuery, PopularGroupsQueryVariables>`
  query PopularGroups($skip: Int, $limit: Int) {
    popularGroups(skip: $skip, limit: $limit) {
      total
      items {
        ...MinimalGroupFragment
      }
    }
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

export const MORE_GROUPS_FOR_YOU = gql<MoreGroupsForYouQuery, MoreGroupsForYouQueryVariables>`
  query MoreGroupsForYou($skip: Int, $limit: Int) {
    groupsForYou(skip: $skip, limit: $limit) {
      items {
        ...MinimalGroupFragment
      }
    }
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

/** The user's groups, each with its latest posts. */
export const LATEST_FROM_YOUR_GROUPS = gql<LatestFromYourGroupsQuery, LatestFromYourGroupsQueryVariables>`
  query LatestFromYourGroups($status: [Status]) {
    latestFromYourFeed {
      groups {
        color
        expert {
          id
          is_expert
          expert_display_name
          picture
        }
        hero_img
        groupType: type
        id
        name
        new_posts {
          total
        }
        posts(limit: 5, status: $status) {
          items {
            ...SimplifiedPostFragment
          }
        }
        tile_img
        topics2(skip: 0, limit: 100) {
          skip
          limit
          items {
            id
            name
            is_user_subscribed
          }
        }
      }
      updates {
        num_posts
        num_groups
      }
    }
  }
  ${SIMPLIFIED_POST_FRAGMENT}
`;

export const RECOMMENDED_GROUPS = gql<RecommendedGroupsQuery, RecommendedGroupsQueryVariables>`
  query RecommendedGroups($status: [Status]) {
    recommendedGroups {
      items {
        topic {
          ...TopicFragment
        }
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
  }
  ${TOPIC_FRAGMENT}
  ${MINIMAL_GROUP_FRAGMENT}
  ${SIMPLIFIED_POST_FRAGMENT}
`;

export const SPECIAL_GROUP = gql<SpecialGroupQuery, SpecialGroupQueryVariables>`
  query SpecialGroup($type: SpecialGroupType!) {
    specialGroup(type: $type) {
      id
      posts {
        items {
          id
        }
      }
    }
  }
`;

export const ALL_GROUPS_POSTS = gql<AllGroupsPostsQuery, AllGroupsPostsQueryVariables>`
  query AllGroupsPosts(
    $limit: Int = 10
    $skip: Int = 0
    $custom_sort: CustomSortParam
    $filter: PostFilter
    $filter_q: String
    $status: [Status]
  ) {
    currentUser {
      id
      all_groups_posts(
        skip: $skip
        limit: $limit
        custom_sort: $custom_sort
        filter: $filter
        filter_q: $filter_q
        status: $status
      ) {
        skip
        limit
        count
        total
        status
        custom_sort
        filter
        filter_q
        items {
          ...SimplifiedPostFragment
        }
      }
    }
  }
  ${SIMPLIFIED_POST_FRAGMENT}
`;

/** `code`: the access code, for groups that need one. */
export const GROUP_SUBSCRIBE_MUTATION = gql<GroupSubscribeMutation, GroupSubscribeMutationVariables>`
  mutation GroupSubscribe($id: ID!, $code: String) {
    subscribeToGroup(id: $id, code: $code)
  }
`;

export const GROUP_UNSUBSCRIBE_MUTATION = gql<GroupUnsubscribeMutation, GroupUnsubscribeMutationVariables>`
  mutation GroupUnsubscribe($id: ID!) {
    unsubscribeFromGroup(id: $id)
  }
`;
