import { SIMPLIFIED_COMMENT_FRAGMENT } from '../comment/commentFragments';
import { gql } from '../gql';
import { RICH_BODY_FRAGMENT } from '../post/postFragments';
import type {
  AssessmentCommentsQuery,
  AssessmentCommentsQueryVariables,
  AssessmentFragment,
  AssessmentQuery,
  AssessmentQueryVariables,
  CreateAssessmentResponseMutation,
  CreateAssessmentResponseMutationVariables,
} from '../types';

/** The server calls a poll an assessment. */
export const ASSESSMENT_FRAGMENT = gql<AssessmentFragment>`
  fragment AssessmentFragment on Assessment {
    id
    reaction_rollup
    current_user_reaction {
      type
    }
    questions {
      prompt {
        ...RichBodyFragment
      }
      choices {
        body {
          ...RichBodyFragment
        }
        results {
          votes
          voted_by_current_user
          recent_voters2 {
            id
          }
        }
      }
    }
    results {
      total_votes
    }
  }
  ${RICH_BODY_FRAGMENT}
`;

export const ASSESSMENT = gql<AssessmentQuery, AssessmentQueryVariables>`
  query Assessment($id: ID!) {
    assessment(id: $id) {
      ...AssessmentFragment
    }
  }
  ${ASSESSMENT_FRAGMENT}
`;

export const ASSESSMENT_COMMENTS = gql<AssessmentCommentsQuery, AssessmentCommentsQueryVariables>`
  query AssessmentComments($id: ID!, $skip: Int, $limit: Int) {
    assessmentComments(id: $id, skip: $skip, limit: $limit) {
      total
      items {
        ...SimplifiedCommentFragment
      }
    }
  }
  ${SIMPLIFIED_COMMENT_FRAGMENT}
`;

/** Votes. The answer updates the cached poll. */
export const CREATE_ASSESSMENT_RESPONSE = gql<
  CreateAssessmentResponseMutation,
  CreateAssessmentResponseMutationVariables
>`
  mutation CreateAssessmentResponse($id: ID!, $input: CreateAssessmentResponseInput!) {
    createAssessmentResponse(id: $id, input: $input) {
      assessment {
        ...AssessmentFragment
      }
    }
  }
  ${ASSESSMENT_FRAGMENT}
`;
