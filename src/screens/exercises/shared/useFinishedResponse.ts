import { useEffect, useEffectEvent, useState } from 'react';
import { useBehavioralHealthSurvey } from '@/data/survey/useBehavioralHealthSurvey';
import type { ModuleKey } from '../parts/useModuleData';

/**
 * Loads the summary of a response whose pages have all been sent. `showModal`: a text covers the screen meanwhile.
 * `missing`: the props for `MissingResults`, if it failed.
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
