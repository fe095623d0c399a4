import { gql } from '../gql';
import type {
  InitializeSurveyMutation,
  InitializeSurveyMutationVariables,
  OverallSurveySummaryQuery,
  OverallSurveySummaryQueryVariables,
  RecentSurveySummaryQuery,
  RecentSurveySummaryQueryVariables,
  RevertSurveyResponseMutation,
  RevertSurveyResponseMutationVariables,
  SubmitSurveyResponseMutation,
  SubmitSurveyResponseMutationVariables,
  SurveyHistoryQuery,
  SurveyHistoryQueryVariables,
  SurveyHomeQuery,
  SurveyHomeQueryVariables,
  SurveyResponseSummaryQuery,
  SurveyResponseSummaryQueryVariables,
} from '../types';
import {
  BH_SURVEY_DETAILS_FRAGMENT,
  BH_SURVEY_OVERALL_SUMMARY_FRAGMENT,
  BH_SURVEY_PAGE_FRAGMENT,
  BH_SURVEY_SUMMARY_FRAGMENT,
} from './surveyFragments';

// These queries are sent as REST requests: see rest-link.ts.

export const BH_SURVEY_HOME = gql<SurveyHomeQuery, SurveyHomeQueryVariables>`
  query SurveyHome($survey_key: BHSurveyKey!) {
    surveyHome(survey_key: $survey_key)
      @rest(type: "BHSurveyHome", path: "/behavioral-health/v1/surveys/{args.survey_key}/home?show_all_options=true") {
      users_completed_count
      most_recent_response {
        ...BHSurveySummaryFragment
      }
      overall_summary {
        ...BHSurveyOverallSummaryFragment
      }
    }
  }
  ${BH_SURVEY_SUMMARY_FRAGMENT}
  ${BH_SURVEY_OVERALL_SUMMARY_FRAGMENT}
`;

export const BH_OVERALL_SURVEY_SUMMARY = gql<OverallSurveySummaryQuery, OverallSurveySummaryQueryVariables>`
  query OverallSurveySummary($survey_key: BHSurveyKey!) {
    overallSurveySummary(survey_key: $survey_key)
      @rest(
        type: "BHSurveySummary"
        path: "/behavioral-health/v1/surveys/{args.survey_key}/summary/overall?show_all_options=true"
      ) {
      ...BHSurveyOverallSummaryFragment
    }
  }
  ${BH_SURVEY_OVERALL_SUMMARY_FRAGMENT}
`;

export const BH_SURVEY_RESPONSE_SUMMARY = gql<SurveyResponseSummaryQuery, SurveyResponseSummaryQueryVariables>`
  query SurveyResponseSummary($survey_key: BHSurveyKey!, $response_id: Int!) {
    surveyResponseSummary(survey_key: $survey_key, response_id: $response_id)
      @rest(
        type: "BHSurveySummary"
        path: "/behavioral-health/v1/surveys/{args.survey_key}/summary/response/{args.response_id}"
      ) {
      ...BHSurveySummaryFragment
    }
  }
  ${BH_SURVEY_SUMMARY_FRAGMENT}
`;

export const BH_RECENT_SURVEY_SUMMARY = gql<RecentSurveySummaryQuery, RecentSurveySummaryQueryVariables>`
  query RecentSurveySummary($survey_key: BHSurveyKey!) {
    recentSurveySummary(survey_key: $survey_key)
      @rest(
        type: "BHSurveySummary"
        path: "/behavioral-health/v1/surveys/{args.survey_key}/summary/response/most_recent"
      ) {
      ...BHSurveySummaryFragment
    }
  }
  ${BH_SURVEY_SUMMARY_FRAGMENT}
`;

export const BH_SURVEY_HISTORY = gql<SurveyHistoryQuery, SurveyHistoryQueryVariables>`
  query SurveyHistory($survey_key: BHSurveyKey!, $skip: Int, $limit: Int) {
    surveyHistory(survey_key: $survey_key, skip: $skip, limit: $limit)
      @rest(
        type: "BHSurveyHistory"
        path: "/behavioral-health/v1/surveys/{args.survey_key}/history?skip={args.skip}&limit={args.limit}"
      ) {
      items {
        survey_key
        survey_version
        response_id
        completed
        response_timestamp
        pages {
          ...BHSurveyPageFragment
        }
      }
      skip
      limit
      count
      total
    }
  }
  ${BH_SURVEY_PAGE_FRAGMENT}
`;

export const INIT_SURVEY = gql<InitializeSurveyMutation, InitializeSurveyMutationVariables>`
  mutation InitializeSurvey($survey_key: BHSurveyKey!, $survey_version: Int!) {
    initializeSurvey(survey_key: $survey_key, survey_version: $survey_version)
      @rest(
        type: "BHSurveyDetails"
        path: "/behavioral-health/v1/surveys/{args.survey_key}/response?survey_version={args.survey_version}"
        method: "POST"
      ) {
      ...BHSurveyDetailsFragment
    }
  }
  ${BH_SURVEY_DETAILS_FRAGMENT}
`;

export const SUBMIT_SURVEY_RESPONSE = gql<SubmitSurveyResponseMutation, SubmitSurveyResponseMutationVariables>`
  mutation SubmitSurveyResponse($survey_key: BHSurveyKey!, $response_id: Int!, $input: BHSurveyResponseList!) {
    submitSurveyResponse(survey_key: $survey_key, response_id: $response_id, input: $input)
      @rest(
        type: "BHSurveyDetails"
        path: "/behavioral-health/v1/surveys/{args.survey_key}/response/{args.response_id}"
        method: "PUT"
      ) {
      ...BHSurveyDetailsFragment
    }
  }
  ${BH_SURVEY_DETAILS_FRAGMENT}
`;

/** Removes the answers of the last page. */
export const REVERT_SURVEY_RESPONSE = gql<RevertSurveyResponseMutation, RevertSurveyResponseMutationVariables>`
  mutation RevertSurveyResponse($survey_key: BHSurveyKey!, $response_id: Int!) {
    removePrevResponse(survey_key: $survey_key, response_id: $response_id)
      @rest(
        type: "BHSurveyDetails"
        path: "/behavioral-health/v1/surveys/{args.survey_key}/response/{args.response_id}/back"
        method: "PUT"
      ) {
      ...BHSurveyDetailsFragment
    }
  }
  ${BH_SURVEY_DETAILS_FRAGMENT}
`;
