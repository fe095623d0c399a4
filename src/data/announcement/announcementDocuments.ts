import { gql } from '../gql';
import type {
  DismissAnnouncementsMutation,
  DismissAnnouncementsMutationVariables,
  HomeAnnouncementsQuery,
  UserAnnouncementFragment,
} from '../types';

const USER_ANNOUNCEMENT_FRAGMENT = gql<UserAnnouncementFragment>`
  fragment UserAnnouncementFragment on UserAnnouncement {
    id
    title
    body
    hero_img
    cta_caption
    cta_url
    start_at
    end_at
    created_at
    updated_at
  }
`;

export const HOME_ANNOUNCEMENTS = gql<HomeAnnouncementsQuery>`
  query HomeAnnouncements {
    currentUser {
      id
      announcements {
        skip
        limit
        count
        total
        items {
          ...UserAnnouncementFragment
        }
      }
    }
  }
  ${USER_ANNOUNCEMENT_FRAGMENT}
`;

/** The id must be sent again in `input`. */
export const DISMISS_USER_ANNOUNCEMENT = gql<DismissAnnouncementsMutation, DismissAnnouncementsMutationVariables>`
  mutation DismissAnnouncements($id: ID!, $input: DismissUserAnnouncementInput!) {
    dismissUserAnnouncement(id: $id, input: $input)
  }
`;
