import { gql } from '../gql';
import { MINIMAL_GROUP_FRAGMENT } from '../group/groupFragments';
import type {
  AllUserResultFragment,
  CurrentUserFragment,
  UserClassificationFragment,
  UserEducatorClassificationFragment,
  UserFragment,
  UserNotificationPreferencesFragment,
  UserPublicProfileFragment,
  UserPublicSimplifiedFragment,
  UserRoleFragment,
  UserSimplifiedFragment,
} from '../types';

const USER_NOTIFICATIONS_PREFERENCES_FRAGMENT = gql<UserNotificationPreferencesFragment>`
  fragment UserNotificationPreferencesFragment on UserNotificationPreferences {
    email
    push
    email_frequency
    show_expert_activity
    show_comments_and_replies
    show_group_activity
    show_announcements
  }
`;

const CURRENT_USER_FRAGMENT = gql<CurrentUserFragment>`
  fragment CurrentUserFragment on User {
    id
    is_moderator
    agreed_to_group_terms_at
    agreed_to_terms_at
    bio
    classifications
    email
    expert_author_id
    expert_bio
    expert_display_name
    first_name
    is_child_profile_visible
    is_expert
    is_onboarding_complete
    is_profile_visible
    last_name
    city
    state
    zip_code
    introduction
    unseen_notifications_count
    picture
    pronouns
    title
    notification_preferences {
      ...UserNotificationPreferencesFragment
    }
    core_action_progress {
      post_created
      comment_created
      reaction_created
      resource_center_viewed
      core_progress_viewed
    }
    dismissed_location_group_recommendation_modal
  }
  ${USER_NOTIFICATIONS_PREFERENCES_FRAGMENT}
`;

/** All that cards need of the signed-in user: with the whole record, every card would redraw at each change. */
export const USER_ROLE_FRAGMENT = gql<UserRoleFragment>`
  fragment UserRoleFragment on User {
    is_moderator
  }
`;

const USER_CLASSIFICATION_FRAGMENT = gql<UserClassificationFragment>`
  fragment UserClassificationFragment on UserClassificationData {
    age
    diagnoses
    diagnoses_description
    ed_level
    is_selected
  }
`;

const USER_EDUCATOR_CLASSIFICATION_FRAGMENT = gql<UserEducatorClassificationFragment>`
  fragment UserEducatorClassificationFragment on EducatorUserClassificationData {
    grade_level
    ed_level
    diagnoses
    age
    diagnoses_description
    is_selected
  }
`;

export const ALL_USER_RESULT_FRAGMENT = gql<AllUserResultFragment>`
  fragment AllUserResultFragment on User {
    ...CurrentUserFragment
    classification_data {
      parent {
        ...UserClassificationFragment
      }
      educator {
        ...UserEducatorClassificationFragment
      }
      individual {
        ...UserClassificationFragment
      }
      other {
        ...UserClassificationFragment
      }
    }
    demographic {
      role
      here_for_self {
        age
      }
      parent_or_caregiver {
        childs_grade
      }
      educator {
        class_grade
      }
    }
  }
  ${CURRENT_USER_FRAGMENT}
  ${USER_CLASSIFICATION_FRAGMENT}
  ${USER_EDUCATOR_CLASSIFICATION_FRAGMENT}
`;

/** For lists of members and mentions. */
export const USER_FRAGMENT = gql<UserFragment>`
  fragment UserFragment on User {
    bio
    is_moderator
    classifications
    email
    expert_bio
    expert_display_name
    expert_group {
      ...MinimalGroupFragment
    }
    is_internal_expert
    first_name
    id
    is_expert
    last_name
    picture
    pronouns
    title
    city
    state
    zip_code
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

export const USER_SIMPLIFIED_FRAGMENT = gql<UserSimplifiedFragment>`
  fragment UserSimplifiedFragment on User {
    id
    first_name
    last_name
    is_expert
    expert_display_name
    picture
    is_internal_expert
    is_moderator
    expert_bio
    expert_group {
      ...MinimalGroupFragment
    }
  }
  ${MINIMAL_GROUP_FRAGMENT}
`;

/** A member's profile, as others see it. */
export const USER_PUBLIC_PROFILE_FRAGMENT = gql<UserPublicProfileFragment>`
  fragment UserPublicProfileFragment on UserPublicProfile {
    bio
    city
    classifications
    email
    expert_bio
    expert_display_name
    first_name
    id
    is_expert
    is_moderator
    last_name
    location
    picture
    pronouns
    roles
    state
    title
  }
`;

/** The author of a post or comment, as others see them. */
export const USER_PUBLIC_SIMPLIFIED_FRAGMENT = gql<UserPublicSimplifiedFragment>`
  fragment UserPublicSimplifiedFragment on UserPublicProfile {
    id
    title
    first_name
    last_name
    is_expert
    is_moderator
    expert_display_name
    picture
    city
    state
    headline
  }
`;
