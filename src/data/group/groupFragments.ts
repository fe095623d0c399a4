import { gql } from '../gql';
import { TOPIC_FRAGMENT } from '../topic/topicFragments';
import type { GroupFragment, GroupSimplifiedFragment, MinimalGroupFragment } from '../types';

/** For cards of groups. The number of members is the `total` of a page with one member. */
export const MINIMAL_GROUP_FRAGMENT = gql<MinimalGroupFragment>`
  fragment MinimalGroupFragment on Group {
    id
    is_user_subscribed
    name
    description
    groupType: type
    subscriptions(limit: 1) {
      total
    }
    short_description
    expert {
      id
      is_expert
      expert_display_name
      expert_subtitle
      picture
    }
    color
    tile_img
    thumbnail_img
  }
`;

/** For the group of a post. */
export const GROUP_SIMPLIFIED_FRAGMENT = gql<GroupSimplifiedFragment>`
  fragment GroupSimplifiedFragment on Group {
    expert {
      id
    }
    groupType: type
    id
    is_user_subscribed
    name
  }
`;

/** For a group's own screen. */
export const GROUP_FRAGMENT = gql<GroupFragment>`
  fragment GroupFragment on Group {
    id
    is_user_subscribed
    name
    color
    description
    hero_img
    tile_img
    thumbnail_img
    groupType: type
    topics2(skip: 0, limit: 100) {
      skip
      limit
      items {
        ...TopicFragment
      }
    }
    subscriptions(skip: 0, limit: 20) {
      total
      skip
      limit
      items {
        id
        user {
          id
        }
      }
    }
    short_description
    expert {
      id
      is_expert
      expert_display_name
      picture
    }
  }
  ${TOPIC_FRAGMENT}
`;
