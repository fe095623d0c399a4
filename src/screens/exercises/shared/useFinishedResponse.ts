import { useEffect, useEffectEvent, useState } from 'react';
import type { ModuleKey } from '@/cards/exercise/useModuleData';
import { useBehavioralHealthSurvey } from '@/data/survey/useBehavioralHealthSurvey';

/**
 * The summary of a response whose pages have all been sent. `showModal`: something to read covers the screen while it
 * loads. `missing`, for `MissingResults`, is there when it did not come.
 */
export function useFinishedResponse(surveyKey: ModuleKey, responseId: number | undefined, minimumWait?: number) {
  const [loading, setLoading] = useState(!!responseId);
  const [isRetry, setIsRetry] = useState(false);
  const { onSurveyComplete, summaryData } = useBehavioralHealthSurvey(
    setLoading,
    surveyKey,
    responseId ?? 0,
    undefined,
    undefined,
    minimumWait,
  );
  const load = useEffectEvent(() => {
    if (responseId) onSurveyComplete();
  });
  useEffect(() => load(), []);

  const showModal = loading && !isRetry;
  const onRetry = () => {
    setIsRetry(true);
    onSurveyComplete();
  };
  return {
    showModal,
    summaryData,
    missing: responseId && !showModal && !summaryData ? { loading, onRetry } : undefined,
  };
}
