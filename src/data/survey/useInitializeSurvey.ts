import { useMutation } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { BHSurveyKey } from '@/base/enums';
import { TRY_AGAIN } from '@/base/failures';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useToast } from '@/design/ToastProvider';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import type { BHSurveyDetailsFragment, InitializeSurveyMutation } from '../types';
import { INIT_SURVEY } from './surveyDocuments';
import { versionMap } from './versionMap';

/** What members do here can be done again: so they needn't wait for a lost reply as long as after other changes. */
export const SURVEY_CHANGE = { fetchPolicy: 'no-cache', context: { timeout: 30_000 } } as const;

type StartedResponse = BHSurveyDetailsFragment & { response_id: number };

/** Throws if there is no response id, since nothing can be answered without one. */
export function startedResponse(data: InitializeSurveyMutation | undefined) {
  const details = data?.initializeSurvey;
  if (!details?.response_id) throw new Error('No response id');
  return details as StartedResponse;
}

/** Starts a response to a survey. Screens use `useStartSurvey`, which also shows errors. */
export function useInitializeSurvey() {
  const [start, { loading }] = useMutation(INIT_SURVEY, SURVEY_CHANGE);
  const setGlobalAttribute = useAnalyticsAction('setGlobalAttribute');
  const initializeSurvey = useCallback(
    async (survey_key: BHSurveyKey) => {
      const result = await start({ variables: { survey_key, survey_version: versionMap[survey_key].version } });
      setGlobalAttribute({ key: `${survey_key}_version_id`, value: result.data?.initializeSurvey?.survey_version });
      return result;
    },
    [start, setGlobalAttribute],
  );
  return { initializeSurvey, loading };
}

/** `startSurvey` starts a response and opens its first screen. */
export function useStartSurvey() {
  const { initializeSurvey } = useInitializeSurvey();
  const { isFocused } = useNavigation();
  const { busy, run } = useOneAtATime();
  const showToast = useToast();
  const startSurvey = useCallback(
    (survey_key: BHSurveyKey, open: (response: StartedResponse) => void) =>
      run(async () => {
        try {
          const { data } = await initializeSurvey(survey_key);
          const response = startedResponse(data);
          if (isFocused()) open(response); // the member may have left the screen meanwhile
        } catch {
          showToast(TRY_AGAIN);
        }
      }),
    [run, initializeSurvey, isFocused, showToast],
  );
  return { startSurvey, loading: busy };
}
