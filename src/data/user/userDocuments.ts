import { SIMPLIFIED_COMMENT_FRAGMENT } from '../comment/commentFragments';
import { gql } from '../gql';
import { MINIMAL_GROUP_FRAGMENT } from '../group/groupFragments';
import { SIMPLIFIED_POST_FRAGMENT } from '../post/postFragments';
import type {
  ChangeEmailMutation,
  ChangeEmailMutationVariables,
  ChangePasswordMutation,
  ChangePasswordMutationVariables,
  CurrentUserIdQuery,
  CurrentUserQuery,
  DeleteAccountMutation,
  ExpertSimplifiedQuery,
  ExpertSimplifiedQueryVariables,
  FinalizeOnboardingMutation,
  RemovePhotoMutation,
  UpdateUserMutation,
  UpdateUserMutationVariables,
  UploadProfilePictureMutation,
  UploadProfilePictureMutationVariables,
  UserPublicProfileQuery,
  UserPublicProfileQueryVariables,
  UserRatingQuery,
  UserSimplifiedQuery,
  UserSimplifiedQueryVariables,
  YourActivityQuery,
  YourActivityQueryVariables,
} from '../types';
import {
  ALL_USER_RESULT_FRAGMENT,
  USER_PUBLIC_PROFILE_FRAGMENT,
  USER_PUBLIC_SIMPLIFIED_FRAGMENT,
} from './userFragments';

export const USER_DATA_QUERY = gql<CurrentUserQuery>`
  query CurrentUser {
    currentUser {
      ...AllUserResultFragment
    }
  }
  ${ALL_USER_RESULT_FRAGMENT}
`;

export const CURRENT_USER_ID = gql<CurrentUserIdQuery>`
  query CurrentUserId {
    currentUser {
      id
    }
  }
`;

export const USER_PUBLIC_PROFILE = gql<UserPublicProfileQuery, UserPublicProfileQueryVariables>`
  query userPublicProfile($id: ID!) {
    userPublicProfile(id: $id) {
      ...UserPublicProfileFragment
    }
  }
  ${USER_PUBLIC_PROFILE_FRAGMENT}
`;

export const USER_SIMPLIFIED = gql<UserSimplifiedQuery, UserSimplifiedQueryVariables>`
  query UserSimplified($id: ID!) {
    userPublicProfile(id: $id) {
      ...UserPublicSimplifiedFragment
    }
  }
  ${USER_PUBLIC_SIMPLIFIED_FRAGMENT}
`;

export const EXPERT_SIMPLIFIED = gql<ExpertSimplifiedQuery, ExpertSimplifiedQueryVariables>`
  query ExpertSimplified($id: ID!) {
    userPublicProfile(id: $id) {
      ...UserPublicSimplifiedFragment
      expert_group {
        ...MinimalGroupFragment
      }
    }
  }
  ${USER_PUBLIC_SIMPLIFIED_FRAGMENT}
  ${MINIMAL_GROUP_FRAGMENT}
`;

/** Whether the user may be asked to rate the app. */
export const USER_RATING = gql<UserRatingQuery>`
  query UserRating {
    currentUser {
      id
      can_receive_rating_prompt
      has_submitted_rating
      prompted_for_rating_at
    }
  }
`;

/** The user's own posts and comments. */
export const YOUR_ACTIVITY_QUERY = gql<YourActivityQuery, YourActivityQueryVariables>`
  query YourActivity($skip: Int, $limit: Int, $status: [Status]) {
    currentUser {
      id
      activity(skip: $skip, limit: $limit, status: $status) {
        items {
          __typename
          ... on Post {
            ...SimplifiedPostFragment
          }
          ... on Comment {
            ...SimplifiedCommentFragment
          }
        }
      }
    }
  }
  ${SIMPLIFIED_POST_FRAGMENT}
  ${SIMPLIFIED_COMMENT_FRAGMENT}
`;

export const USER_UPDATE_MUTATION = gql<UpdateUserMutation, UpdateUserMutationVariables>`
  mutation UpdateUser($id: ID!, $user: UserInput!) {
    updateUser(id: $id, input: $user) {
      ...AllUserResultFragment
    }
  }
  ${ALL_USER_RESULT_FRAGMENT}
`;

export const FINALIZE_ONBOARDING = gql<FinalizeOnboardingMutation>`
  mutation FinalizeOnboarding {
    finalizeOnboarding
  }
`;

export const CHANGE_EMAIL_MUTATION = gql<ChangeEmailMutation, ChangeEmailMutationVariables>`
  mutation ChangeEmail($input: ChangeEmailInput!) {
    changeEmail(input: $input)
  }
`;

export const CHANGE_PASSWORD_MUTATION = gql<ChangePasswordMutation, ChangePasswordMutationVariables>`
  mutation ChangePassword($input: changePasswordWithPasswordInput!) {
    changePasswordWithPassword(input: $input)
  }
`;

export const UPLOAD_PROFILE_PICTURE_MUTATION = gql<UploadProfilePictureMutation, UploadProfilePictureMutationVariables>`
  mutation UploadProfilePicture($file: Upload!) {
    uploadProfilePicture(file: $file) {
      success
      url
    }
  }
`;

export const REMOVE_PROFILE_PHOTO = gql<RemovePhotoMutation>`
  mutation RemovePhoto {
    removeProfilePicture {
      success
    }
  }
`;

export const DELETE_ACCOUNT = gql<DeleteAccountMutation>`
  mutation DeleteAccount {
    requestAccountDeletion
  }
`;
