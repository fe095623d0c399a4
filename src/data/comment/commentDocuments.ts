import { gql } from '../gql';
import type {
  CommentQuery,
  CommentQueryVariables,
  CommentsOnPostQuery,
  CommentsOnPostQueryVariables,
  CreateCommentMutation,
  CreateCommentMutationVariables,
  HideCommentMutation,
  HideCommentMutationVariables,
  RemoveCommentMutation,
  RemoveCommentMutationVariables,
  RepliesOnCommentQuery,
  RepliesOnCommentQueryVariables,
  RestoreCommentMutation,
  RestoreCommentMutationVariables,
  UpdateCommentMutation,
  UpdateCommentMutationVariables,
} from '../types';
import { SIMPLIFIED_COMMENT_FRAGMENT } from './commentFragments';

export const COMMENT = gql<CommentQuery, CommentQueryVariables>`
  query Comment($id: ID!) {
    comment(id: $id) {
      ...SimplifiedCommentFragment
    }
  }
  ${SIMPLIFIED_COMMENT_FRAGMENT}
`;

export const COMMENTS_ON_POST = gql<CommentsOnPostQuery, CommentsOnPostQueryVariables>`
  query CommentsOnPost($postId: ID!, $skip: Int, $limit: Int, $status: [Status]) {
    post(id: $postId) {
      id
      comments(skip: $skip, limit: $limit, status: $status) {
        skip
        limit
        count
        total
        items {
          ...SimplifiedCommentFragment
        }
      }
    }
  }
  ${SIMPLIFIED_COMMENT_FRAGMENT}
`;

export const REPLIES_ON_COMMENT = gql<RepliesOnCommentQuery, RepliesOnCommentQueryVariables>`
  query RepliesOnComment($id: ID!, $skip: Int, $limit: Int, $status: [Status]) {
    comment(id: $id) {
      id
      created_by2 {
        id
        picture
      }
      comments(skip: $skip, limit: $limit, status: $status) {
        skip
        limit
        total
        items {
          ...SimplifiedCommentFragment
        }
      }
    }
  }
  ${SIMPLIFIED_COMMENT_FRAGMENT}
`;

export const CREATE_COMMENT = gql<CreateCommentMutation, CreateCommentMutationVariables>`
  mutation CreateComment($comment: CommentInput!) {
    createComment(input: $comment) {
      ...SimplifiedCommentFragment
    }
  }
  ${SIMPLIFIED_COMMENT_FRAGMENT}
`;

export const UPDATE_COMMENT = gql<UpdateCommentMutation, UpdateCommentMutationVariables>`
  mutation UpdateComment($id: ID!, $input: UpdateCommentInput!) {
    updateComment(id: $id, input: $input) {
      ...SimplifiedCommentFragment
    }
  }
  ${SIMPLIFIED_COMMENT_FRAGMENT}
`;

export const REMOVE_COMMENT = gql<RemoveCommentMutation, RemoveCommentMutationVariables>`
  mutation RemoveComment($id: ID!) {
    removeComment(id: $id)
  }
`;

export const HIDE_COMMENT = gql<HideCommentMutation, HideCommentMutationVariables>`
  mutation HideComment($id: ID!) {
    hideComment(id: $id)
  }
`;

export const RESTORE_COMMENT = gql<RestoreCommentMutation, RestoreCommentMutationVariables>`
  mutation RestoreComment($id: ID!) {
    restoreComment(id: $id)
  }
`;
