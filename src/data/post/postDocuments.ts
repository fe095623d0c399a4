import { gql } from '../gql';
import type {
  BookmarkPostMutation,
  BookmarkPostMutationVariables,
  CreateFlagMutation,
  CreateFlagMutationVariables,
  CreatePostMutation,
  CreatePostMutationVariables,
  CreateReactionMutation,
  CreateReactionMutationVariables,
  DeleteBookmarkPostMutation,
  DeleteBookmarkPostMutationVariables,
  HidePostMutation,
  HidePostMutationVariables,
  IntroductionPostQuery,
  IntroductionPostQueryVariables,
  PostsQuery,
  PostsQueryVariables,
  RemovePostMutation,
  RemovePostMutationVariables,
  RemoveReactionMutation,
  RemoveReactionMutationVariables,
  RestorePostMutation,
  RestorePostMutationVariables,
  SavedPostsQuery,
  SavedPostsQueryVariables,
  SubmitIntroductionMutation,
  SubmitIntroductionMutationVariables,
  UpdatePostMutation,
  UpdatePostMutationVariables,
  UrlPreviewQuery,
  UrlPreviewQueryVariables,
} from '../types';
import { POST_FRAGMENT, SIMPLIFIED_POST_FRAGMENT, URL_PREVIEW_FRAGMENT } from './postFragments';

export const POST = gql<PostsQuery, PostsQueryVariables>`
  query Posts($postId: ID!) {
    post(id: $postId) {
      ...SimplifiedPostFragment
    }
  }
  ${SIMPLIFIED_POST_FRAGMENT}
`;

export const INTRODUCTION_POST = gql<IntroductionPostQuery, IntroductionPostQueryVariables>`
  query IntroductionPost($postId: ID!) {
    post(id: $postId) {
      ...SimplifiedPostFragment
      intro_tags {
        classifications
        ltds
        topics
      }
    }
  }
  ${SIMPLIFIED_POST_FRAGMENT}
`;

export const SAVED_POSTS = gql<SavedPostsQuery, SavedPostsQueryVariables>`
  query SavedPosts($skip: Int, $limit: Int) {
    savedPosts(skip: $skip, limit: $limit) {
      items {
        ...PostFragment
      }
    }
  }
  ${POST_FRAGMENT}
`;

/** The preview of a link typed into a new post. */
export const URL_PREVIEW = gql<UrlPreviewQuery, UrlPreviewQueryVariables>`
  query UrlPreview($url: String!) {
    urlPreview(url: $url) {
      ...UrlPreviewFragment
    }
  }
  ${URL_PREVIEW_FRAGMENT}
`;

export const CREATE_POST = gql<CreatePostMutation, CreatePostMutationVariables>`
  mutation CreatePost($input: PostInput!) {
    createPost(input: $input) {
      ...SimplifiedPostFragment
    }
  }
  ${SIMPLIFIED_POST_FRAGMENT}
`;

export const SUBMIT_INTRODUCTION = gql<SubmitIntroductionMutation, SubmitIntroductionMutationVariables>`
  mutation SubmitIntroduction($input: SubmitIntroductionInput!) {
    submitIntroduction(input: $input) {
      ...SimplifiedPostFragment
    }
  }
  ${SIMPLIFIED_POST_FRAGMENT}
`;

export const UPDATE_POST = gql<UpdatePostMutation, UpdatePostMutationVariables>`
  mutation UpdatePost($id: ID!, $input: UpdatePostInput!) {
    updatePost(id: $id, input: $input) {
      ...PostFragment
    }
  }
  ${POST_FRAGMENT}
`;

export const REMOVE_POST = gql<RemovePostMutation, RemovePostMutationVariables>`
  mutation RemovePost($id: ID!) {
    removePost(id: $id)
  }
`;

export const HIDE_POST = gql<HidePostMutation, HidePostMutationVariables>`
  mutation HidePost($id: ID!) {
    hidePost(id: $id)
  }
`;

export const RESTORE_POST = gql<RestorePostMutation, RestorePostMutationVariables>`
  mutation RestorePost($id: ID!) {
    restorePost(id: $id)
  }
`;

export const BOOKMARK_POST_MUTATION = gql<BookmarkPostMutation, BookmarkPostMutationVariables>`
  mutation BookmarkPost($id: ID!) {
    bookmarkPost(id: $id) {
      id
    }
  }
`;

export const DELETE_BOOKMARK_POST_MUTATION = gql<DeleteBookmarkPostMutation, DeleteBookmarkPostMutationVariables>`
  mutation DeleteBookmarkPost($id: ID!) {
    deletePostBookmark(id: $id) {
      id
    }
  }
`;

/** Adds or changes a reaction to a post, comment, quick tip or poll. */
export const CREATE_REACTION = gql<CreateReactionMutation, CreateReactionMutationVariables>`
  mutation CreateReaction($input: ReactionInput!) {
    createReaction(input: $input) {
      noCache_id: id
      subject
      type
    }
  }
`;

export const REMOVE_REACTION = gql<RemoveReactionMutation, RemoveReactionMutationVariables>`
  mutation RemoveReaction($input: RemoveReactionInput!) {
    removeReaction(input: $input)
  }
`;

/** Reports a post, comment or group. */
export const CREATE_FLAG_MUTATION = gql<CreateFlagMutation, CreateFlagMutationVariables>`
  mutation CreateFlag($input: FlagInput!) {
    createFlag(input: $input) {
      reason
    }
  }
`;
