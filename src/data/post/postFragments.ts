/*
 * Holds the GraphQL fragments that the documents for posts share, so that a post has the same
 * fields wherever it is loaded. A fragment has to bring the definitions of those it spreads, which
 * is why their documents are appended at the end of its template. There are two shapes of a post:
 * the simplified one takes just id and headline of the author, the detailed one spreads a whole
 * fragment of the author's profile. The mappers read these fields by name, so a field that is
 * removed or renamed here has to change there too.
 */
import { gql } from '../gql';
import { GROUP_SIMPLIFIED_FRAGMENT } from '../group/groupFragments';
import { TOPIC_FRAGMENT } from '../topic/topicFragments';
import type {
  PostDetailsFragment,
  PostFragment,
  PostGroupFragment,
  RichBodyFragment,
  SimplifiedPostFragment,
  UrlPreviewFragment,
} from '../types';
import { USER_PUBLIC_SIMPLIFIED_FRAGMENT } from '../user/userFragments';

/** A part of a text, with the group or member that it mentions. */
export const RICH_BODY_FRAGMENT = gql<RichBodyFragment>`
  fragment RichBodyFragment on RichBodyElement {
    content
    tagged_object2 {
      ... on Group {
        id
        name
      }
      ... on UserPublicProfile {
        id
        first_name
        last_name
      }
    }
  }
`;

/**
 * Both shapes of a post spread this for their featured link, and so does the query for a link
 * typed into a new post. A field added here is therefore loaded in all three places.
 */
export const URL_PREVIEW_FRAGMENT = gql<UrlPreviewFragment>`
  fragment UrlPreviewFragment on UrlPreview {
    url
    title
    description
    image
  }
`;

/** Analytics events need the group's id. */
export const POST_GROUP_FRAGMENT = gql<PostGroupFragment>`
  fragment PostGroupFragment on Post {
    group {
      id
    }
  }
`;

/** For cards of posts, which load the author separately by id. */
export const SIMPLIFIED_POST_FRAGMENT = gql<SimplifiedPostFragment>`
  fragment SimplifiedPostFragment on Post {
    body
    created_at
    created_by2 {
      id
      headline
    }
    cached_counts {
      comment_count
      reaction_count
    }
    current_user_reaction {
      type
    }
    featured_url {
      ...UrlPreviewFragment
    }
    group {
      ...GroupSimplifiedFragment
    }
    id
    has_expert_engagement
    isBookmarked
    is_edited
    reaction_rollup
    rich_body {
      ...RichBodyFragment
    }
    status
    topics {
      ...TopicFragment
    }
    title
    type
    updated_at
  }
  ${URL_PREVIEW_FRAGMENT}
  ${GROUP_SIMPLIFIED_FRAGMENT}
  ${RICH_BODY_FRAGMENT}
  ${TOPIC_FRAGMENT}
`;

/** Without id and title, which feeds ask for by other names. */
export const POST_DETAILS_FRAGMENT = gql<PostDetailsFragment>`
  fragment PostDetailsFragment on Post {
    body
    isBookmarked
    created_at
    created_by2 {
      ...UserPublicSimplifiedFragment
    }
    current_user_reaction {
      type
    }
    cached_counts {
      comment_count
      reaction_count
    }
    featured_url {
      ...UrlPreviewFragment
    }
    group {
      id
      name
      is_user_subscribed
      expert {
        id
      }
      groupType: type
    }
    has_expert_engagement
    is_edited
    reaction_rollup
    rich_body {
      ...RichBodyFragment
    }
    status
    topics {
      ...TopicFragment
    }
    type
    updated_at
  }
  ${USER_PUBLIC_SIMPLIFIED_FRAGMENT}
  ${URL_PREVIEW_FRAGMENT}
  ${RICH_BODY_FRAGMENT}
  ${TOPIC_FRAGMENT}
`;

/**
 * Adds the id and title that the details leave out. The fragments spread inside the details come
 * along with their document and need not be listed again.
 */
export const POST_FRAGMENT = gql<PostFragment>`
  fragment PostFragment on Post {
    id
    title
    ...PostDetailsFragment
  }
  ${POST_DETAILS_FRAGMENT}
`;
