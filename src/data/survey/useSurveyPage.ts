import { useApolloClient, useMutation } from '@apollo/client/react';
import { useCallback, useRef } from 'react';
import type { BHSurveyKey } from '@/base/enums';
import { refresh } from '../query/refresh';
import type { BHSurveyResponseList } from '../types';
import { INIT_SURVEY, REVERT_SURVEY_RESPONSE, SUBMIT_SURVEY_RESPONSE } from './surveyDocuments';
import { startedResponse, SURVEY_CHANGE } from './useInitializeSurvey';
import { versionMap } from './versionMap';

/** Sends answers to a response. Without its id, starts a new one first. */
export function useSendAnswers(survey_key: BHSurveyKey) {
  const client = useApolloClient();
  const [start, { loading: isStarting }] = useMutation(INIT_SURVEY, SURVEY_CHANGE);
  const [submit, { data, loading: isSubmitting }] = useMutation(SUBMIT_SURVEY_RESPONSE, SURVEY_CHANGE);
  /** The id of a response whose answers didn't arrive. The next try sends them to the same one. */
  const started = useRef(0);

  const sendAnswers = useCallback(
    async (input: BHSurveyResponseList, responseId = 0) => {
      const { version, refetchQueries } = versionMap[survey_key];
      if (!responseId && !started.current) {
        const answer = await start({ variables: { survey_key, survey_version: version } });
        started.current = startedResponse(answer.data).response_id;
      }
      const response_id = responseId || started.current;
      const reread = () => refetchQueries.forEach(({ query, variables }) => void refresh(client, query, variables));
      // After an error, too: the server may have the answers, though its reply got lost.
      const result = await submit({ variables: { survey_key, response_id, input } }).finally(reread);
      started.current = 0;
      return { ...result, response_id };
    },
    [client, survey_key, start, submit],
  );
  return { sendAnswers, data, loading: isStarting || isSubmitting };
}

/** For surveys whose next page depends on the answers: the server returns it. */
export function useSurveyPage(survey_key: BHSurveyKey) {
  const { sendAnswers, data, loading } = useSendAnswers(survey_key);
  const [revert, { data: prevPage }] = useMutation(REVERT_SURVEY_RESPONSE, SURVEY_CHANGE);
  /** Returns the page before. */
  const goBack = useCallback(
    async (response_id: number) => {
      const result = await revert({ variables: { survey_key, response_id } });
      return result.data?.removePrevResponse;
    },
    [survey_key, revert],
  );
  return {
    submitSurveyStep: sendAnswers,
    submitSurveyStepLoading: loading,
    surveyData: data,
    goBack,
    prevPage,
  };
}
