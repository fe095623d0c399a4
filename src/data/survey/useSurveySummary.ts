import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { BHSurveyKey } from '@/base/enums';
import { useMappedQueryV2 } from '../query/mappedQuery';
import { CACHE_AND_NETWORK } from '../query/queryHandlers';
import { BH_HOME_FEED } from '../tip/tipDocuments';
import type { OverallSurveySummaryQuery, RecentSurveySummaryQuery, SurveyHomeQuery } from '../types';
import {
  BH_OVERALL_SURVEY_SUMMARY,
  BH_RECENT_SURVEY_SUMMARY,
  BH_SURVEY_HOME,
  BH_SURVEY_RESPONSE_SUMMARY,
} from './surveyDocuments';
import { cleanBHSurveyHomeV2, cleanBHSurveyOverallSummaryV2 } from './surveyMapper';
import { mapResponseSummary } from './useBehavioralHealthSurvey';

const mapHome = ({ data }: { data?: SurveyHomeQuery }) => cleanBHSurveyHomeV2(data?.surveyHome);
const mapOverall = ({ data }: { data?: OverallSurveySummaryQuery }) =>
  cleanBHSurveyOverallSummaryV2(data?.overallSurveySummary);
const mapRecent = ({ data }: { data?: RecentSurveySummaryQuery }) =>
  cleanBHSurveyOverallSummaryV2(data?.recentSurveySummary);

/** For an exercise's first screen. `versionMap` refetches it after each log. */
export function useSurveyHome(survey_key: BHSurveyKey) {
  const query = useMappedQueryV2(mapHome, BH_SURVEY_HOME, { name: 'SurveyHome', variables: { survey_key } });
  const { mappedData: home, loading } = query;
  const isUsed = useIsUsed(survey_key);
  return {
    home,
    /** Absent while it loads. */
    numberOfUsers: home?.userCompletedCount ?? (loading ? undefined : 0),
    /** Whether the member has logged before. */
    hasLogged: home ? home.overallSummary.number_of_responses > 0 : isUsed,
  };
}

/** Whether the exercises' first screen, if it was loaded, says that the member has used an exercise. */
function useIsUsed(survey_key: BHSurveyKey) {
  const client = useApolloClient();
  const [isUsed] = useState(() => {
    const items = client.readQuery({ query: BH_HOME_FEED })?.getBHHomeFeed?.items ?? [];
    const used = items.flatMap((item) => (item?.type === 'WELCOME_BACK' && item.modules) || []);
    return used.some((module) => module?.module_key === survey_key);
  });
  return isUsed;
}

// No log refetches the next two: they show the cached answer and ask the server again.

/** The summary of all the member's logs. */
export const useOverallSurveySummary = (survey_key: BHSurveyKey) =>
  useMappedQueryV2(mapOverall, BH_OVERALL_SURVEY_SUMMARY, {
    name: 'OverallSurveySummary',
    variables: { survey_key },
    isQuiet: true,
    fetchPolicy: CACHE_AND_NETWORK,
  });

/** The summary of one response, or of the latest one without an id. */
export function useResponseSummary(survey_key: BHSurveyKey, response_id = 0, skip = false) {
  const one = useMappedQueryV2(mapResponseSummary, BH_SURVEY_RESPONSE_SUMMARY, {
    name: 'SurveyResponseSummary',
    variables: { survey_key, response_id },
    skip: skip || !response_id,
  });
  const latest = useMappedQueryV2(mapRecent, BH_RECENT_SURVEY_SUMMARY, {
    name: 'RecentSurveySummary',
    variables: { survey_key },
    fetchPolicy: CACHE_AND_NETWORK,
    skip: skip || !!response_id,
  });
  return response_id ? one : latest;
}
