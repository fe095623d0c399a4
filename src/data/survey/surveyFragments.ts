/*
 * Holds the field selections that the survey queries and mutations share. The page fragment is the
 * base: details and the summary of one response spread it, and so does the history query. A
 * fragment that spreads another must also interpolate its document, or the spread name would be
 * undefined in the query.
 */
import { gql } from '../gql';
import { BH_TIP_FRAGMENT } from '../tip/tipFragments';
import type {
  BHSurveyDetailsFragment,
  BHSurveyOverallSummaryFragment,
  BHSurveyPageFragment,
  BHSurveySummaryFragment,
} from '../types';

/**
 * A field added here is asked for wherever pages are loaded: in the current page, in summaries and
 * in the history. The type argument has to list the same fields.
 */
export const BH_SURVEY_PAGE_FRAGMENT = gql<BHSurveyPageFragment>`
  fragment BHSurveyPageFragment on BHSurveyPage {
    page_number
    page_key
    questions {
      question_number
      question_key
      question_type
      response {
        answer
      }
      optional
      answer_options
      custom_answer_allowed
    }
  }
`;

/**
 * The page fragment is spread twice, for the current page and for the summary's pages, but its
 * definition is needed once.
 */
export const BH_SURVEY_DETAILS_FRAGMENT = gql<BHSurveyDetailsFragment>`
  fragment BHSurveyDetailsFragment on BHSurveyDetails {
    survey_key
    survey_version
    progress
    response_id
    completed
    current_page {
      ...BHSurveyPageFragment
    }
    summary {
      pages {
        ...BHSurveyPageFragment
      }
    }
  }
  ${BH_SURVEY_PAGE_FRAGMENT}
`;

/** The summary of one response. */
export const BH_SURVEY_SUMMARY_FRAGMENT = gql<BHSurveySummaryFragment>`
  fragment BHSurveySummaryFragment on BHSurveySummary {
    survey_key
    number_of_responses
    response_timestamp
    question_summary {
      key
      response
      aggregate
      aggregate_type
    }
    tips {
      why {
        question_key
        response
      }
      ...BHTipFragment
    }
    resources {
      resource_key
    }
    result {
      result_key
    }
    pages {
      ...BHSurveyPageFragment
    }
  }
  ${BH_TIP_FRAGMENT}
  ${BH_SURVEY_PAGE_FRAGMENT}
`;

/** The summary of all responses. */
export const BH_SURVEY_OVERALL_SUMMARY_FRAGMENT = gql<BHSurveyOverallSummaryFragment>`
  fragment BHSurveyOverallSummaryFragment on BHSurveySummary {
    survey_key
    number_of_responses
    question_summary {
      key
      aggregate
      aggregate_type
      percentage_change
    }
  }
`;
