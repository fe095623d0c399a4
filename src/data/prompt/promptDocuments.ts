import { SIMPLIFIED_COMMENT_FRAGMENT } from '../comment/commentFragments';
import { gql } from '../gql';
import type {
  PromptCommentsQuery,
  PromptCommentsQueryVariables,
  PromptDetailsFragment,
  PromptFragment,
  PromptQuery,
  PromptQueryVariables,
  RelatedPromptsQuery,
  RelatedPromptsQueryVariables,
} from '../types';

/** Without id and title, which feeds ask for by other names. */
export const PROMPT_DETAILS_FRAGMENT = gql<PromptDetailsFragment>`
  fragment PromptDetailsFragment on Prompt {
    body
    reaction_rollup
    num_comments
    tags {
      id
      name
    }
    current_user_reaction {
      type
    }
  }
`;

/** A quick tip, which members answer in comments. */
export const PROMPT_FRAGMENT = gql<PromptFragment>`
  fragment PromptFragment on Prompt {
    id
    title
    ...PromptDetailsFragment
  }
  ${PROMPT_DETAILS_FRAGMENT}
`;

export const PROMPT = gql<PromptQuery, PromptQueryVariables>`
  query Prompt($id: ID!) {
    prompt(id: $id) {
      ...PromptFragment
    }
  }
  ${PROMPT_FRAGMENT}
`;

export const PROMPT_COMMENTS = gql<PromptCommentsQuery, PromptCommentsQueryVariables>`
  query PromptComments($id: ID!, $skip: Int, $limit: Int) {
    promptComments(id: $id, skip: $skip, limit: $limit) {
      total
      items {
        ...SimplifiedCommentFragment
      }
    }
  }
  ${SIMPLIFIED_COMMENT_FRAGMENT}
`;

export const RELATED_PROMPTS = gql<RelatedPromptsQuery, RelatedPromptsQueryVariables>`
  query RelatedPrompts($id: ID!, $skip: Int, $limit: Int) {
    relatedPrompts(id: $id, skip: $skip, limit: $limit) {
      items {
        ...PromptFragment
      }
    }
  }
  ${PROMPT_FRAGMENT}
`;
