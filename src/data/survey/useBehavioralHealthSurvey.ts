import { useCallback, useMemo, useRef } from 'react';
import type { BHSurveyKey } from '@/base/enums';
import { useToast } from '@/design/ToastProvider';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useMappedLazyQueryV2 } from '../query/mappedQuery';
import type { BHSurveyResponseList, SurveyResponseSummaryQuery } from '../types';
import { BH_SURVEY_RESPONSE_SUMMARY } from './surveyDocuments';
import { cleanBHSurveyOverallSummaryV2 } from './surveyMapper';
import { useSendAnswers } from './useSurveyPage';
import { versionMap } from './versionMap';

export const mapResponseSummary = ({ data }: { data?: SurveyResponseSummaryQuery }) =>
  cleanBHSurveyOverallSummaryV2(data?.surveyResponseSummary);

/** How long the praise for a log shows at least, so that it can be read. */
export const PRAISE_MS = 4000;

/**
 * Sends a whole log, if `input` gives one, and loads its summary. The caller's busy screen shows for at least
 * `minimumWait` ms, so that its text can be read.
 */
export function useBehavioralHealthSurvey(
  setIsBusy: (isBusy: boolean) => void,
  survey_key: BHSurveyKey,
  response_id: number,
  onComplete?: () => void,
  input?: () => BHSurveyResponseList,
  minimumWait = PRAISE_MS,
) {
  const { sendAnswers } = useSendAnswers(survey_key);
  const [loadSummary, { mappedData }] = useMappedLazyQueryV2(mapResponseSummary, BH_SURVEY_RESPONSE_SUMMARY, {
    name: 'SurveyResponseSummary',
    fetchPolicy: 'network-only', // the response has just changed
    isQuiet: true, // the answers are saved: an error screen would suggest otherwise
  });
  const incrementModuleCounter = useLifecycleAction('incrementModuleCounter');
  const counted = useRef(0);
  const showToast = useToast();

  const onSurveyComplete = useCallback(() => {
    const complete = async () => {
      const id = input ? (await sendAnswers(input(), response_id)).response_id : response_id;
      onComplete?.(); // before the summary: if the app is closed now, the log must not come back as unsent
      if (versionMap[survey_key].fetchSummary) {
        if (id) await loadSummary({ variables: { survey_key, response_id: id } });
        if (id !== counted.current) incrementModuleCounter(); // a summary that is asked for again is no new log
        counted.current = id;
      }
    };
    const wait = new Promise((resolve) => setTimeout(resolve, minimumWait));
    setIsBusy(true);
    Promise.all([complete(), wait])
      .catch(() => showToast('Could not submit response.'))
      .finally(() => setIsBusy(false));
  }, [
    setIsBusy,
    survey_key,
    response_id,
    onComplete,
    input,
    minimumWait,
    sendAnswers,
    loadSummary,
    incrementModuleCounter,
    showToast,
  ]);
  const summaryData = mappedData ?? undefined;
  return useMemo(() => ({ onSurveyComplete, summaryData }), [onSurveyComplete, summaryData]);
}
