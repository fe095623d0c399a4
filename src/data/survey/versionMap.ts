import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { BHSurveyKey } from '@/base/enums';
import { BH_HOME_FEED } from '../tip/tipDocuments';
import { BH_OVERALL_SURVEY_SUMMARY, BH_SURVEY_HISTORY, BH_SURVEY_HOME } from './surveyDocuments';

/** The page size of an exercise's history. */
export const HISTORY_LIMIT = 4;

type Query = { query: TypedDocumentNode<unknown, any>; variables: OperationVariables };
type Survey = {
  /** The version of the questions that this app can show. */
  version: number;
  /** Whether completing it gives a summary and counts as a completed exercise. */
  fetchSummary: boolean;
  /** The queries that new answers change. */
  refetchQueries: Query[];
};

const feed: Query = { query: BH_HOME_FEED, variables: {} };
const home = (survey_key: BHSurveyKey): Query => ({ query: BH_SURVEY_HOME, variables: { survey_key } });
const history = (survey_key: BHSurveyKey): Query => ({
  query: BH_SURVEY_HISTORY,
  variables: { survey_key, skip: 0, limit: HISTORY_LIMIT },
});
const log = (key: BHSurveyKey, version: number): Survey => ({
  version,
  fetchSummary: true,
  refetchQueries: [home(key), history(key), feed],
});

export const versionMap: Record<BHSurveyKey, Survey> = {
  MANAGING_OUTBURSTS: log('MANAGING_OUTBURSTS', 3),
  CALM_DOWN: log('CALM_DOWN', 2),
  BEHAVIOR_TRACKER: log('BEHAVIOR_TRACKER', 2),
  DECODING_BEHAVIOR: { version: 1, fetchSummary: true, refetchQueries: [feed, home('DECODING_BEHAVIOR')] },
  DECODING_BEHAVIOR_PRACTICE: { version: 1, fetchSummary: false, refetchQueries: [] },
  RATING_AND_REVIEW: {
    version: 1,
    fetchSummary: false,
    refetchQueries: [{ query: BH_OVERALL_SURVEY_SUMMARY, variables: { survey_key: 'RATING_AND_REVIEW' } }],
  },
};
