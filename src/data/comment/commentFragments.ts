import { gql } from '../gql';
import { RICH_BODY_FRAGMENT } from '../post/postFragments';
import type { SimplifiedCommentFragment } from '../types';

/** A comment on a post, quick tip or poll, or a reply to a comment. */
export const SIMPLIFIED_COMMENT_FRAGMENT = gql<SimplifiedCommentFragment>`
  fragment SimplifiedCommentFragment on Comment {
    id
    body
    reaction_rollup
    status
    is_edited
    created_at
    updated_at
    parent_type
    current_user_reaction {
      type
    }
    comments {
      total
    }
    created_by2 {
      id
    }
    rich_body {
      ...RichBodyFragment
    }
    parent {
      __typename
      ... on Post {
        id
      }
      ... on Comment {
        id
      }
      ... on Prompt {
        id
      }
      ... on Assessment {
        id
      }
    }
  }
  ${RICH_BODY_FRAGMENT}
`;
