/*
 * Starts a behavior log and turns the survey's answer into route parameters.
 * `useBehaviorTrackerLog` passes `createParams` the response it gets from `startSurvey`, then
 * opens the intro with the result.
 */
import { type BHMultiSelectAnswer, BHQuestionKey } from '@/base/enums';
import { useStartSurvey } from '@/data/survey/useInitializeSurvey';
import type { BHSurveyDetailsFragment } from '@/data/types';
import { useNavigate } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { BehavioralHealthStackEnum, BehaviorTrackerStackEnum } from '@/navigation/routes';

/** Each page of the tracker asks one question. These route parameters hold all that it needs. */
export function createParams({
  response_id,
  survey_version,
  current_page,
  summary,
}: BHSurveyDetailsFragment): ParamsOf<'BehaviorTrackerLog'> {
  // Page and questions may be missing; the fallbacks below then give page 0, the first-behavior
  // question key and no options, so the route still gets complete parameters.
  const question = current_page?.questions?.[0];
  // `prevResponses` joins the first answer of each summary page and drops empty ones: "A", null,
  // "B" becomes "A|B". Without summary pages it is undefined.
  return {
    responseId: response_id ?? 0,
    questionKey: question?.question_key ?? BHQuestionKey.WHAT_WAS_THE_BEHAVIOR,
    pageNumber: current_page?.page_number ?? 0,
    isSingleSelect: question?.question_type === 'SINGLE_SELECT',
    options: (question?.answer_options ?? []) as BHMultiSelectAnswer[],
    surveyVersion: survey_version ?? undefined,
    prevResponses: summary?.pages
      ?.map((page) => page?.questions?.[0]?.response?.answer)
      .filter(Boolean)
      .join('|'),
  };
}

/** Starts a behavior log and opens its first page. */
export function useBehaviorTrackerLog() {
  const { startSurvey, loading } = useStartSurvey();
  const navigate = useNavigate();
  // Navigation happens in the callback because the parameters are built from the started survey.
  const initAndNavigate = () =>
    startSurvey('BEHAVIOR_TRACKER', (response) =>
      navigate(BehavioralHealthStackEnum.BehaviorTracker, {
        screen: BehaviorTrackerStackEnum.BehaviorTrackerLogIntro,
        params: createParams(response),
      }),
    );
  return { initAndNavigate, loading };
}
