import { gql } from '../gql';
import type {
  AddUserDeviceTokenMutation,
  AddUserDeviceTokenMutationVariables,
  NotificationFragment,
  UserNotificationsQuery,
  UserNotificationsQueryVariables,
} from '../types';

const NOTIFICATION_FRAGMENT = gql<NotificationFragment>`
  fragment NotificationFragment on Notification {
    id
    created_at
    updated_at
    subject_type
    type
    by2 {
      id
    }
    rollup {
      count
    }
    subject {
      __typename
      ... on Post {
        id
      }
      ... on Comment {
        id
      }
      ... on Group {
        id
      }
    }
  }
`;

export const USER_NOTIFICATIONS_QUERY = gql<UserNotificationsQuery, UserNotificationsQueryVariables>`
  query UserNotifications($skip: Int, $limit: Int) {
    userNotifications(skip: $skip, limit: $limit) {
      total
      skip
      limit
      items {
        ...NotificationFragment
      }
    }
  }
  ${NOTIFICATION_FRAGMENT}
`;

export const ADD_USER_DEVICE_TOKEN = gql<AddUserDeviceTokenMutation, AddUserDeviceTokenMutationVariables>`
  mutation AddUserDeviceToken($token: String!, $platform: UserDeviceTokenPlatform) {
    addUserDeviceToken(input: { token: $token, platform: $platform })
  }
`;
