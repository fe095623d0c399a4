import { useNavigation, StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useMemo } from 'react';
import type { BHQuestionKey, BHSurveyKey } from '@/base/enums';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useSurveyPage } from '@/data/survey/useSurveyPage';
import type { BHSurveyDetailsFragment } from '@/data/types';
import { useToast } from '@/design/ToastProvider';

type Answers = Partial<Record<BHQuestionKey, string>>;

export const questionOf = (details: BHSurveyDetailsFragment | null | undefined) =>
  details?.current_page?.questions?.[0]?.question_key ?? undefined;

/**
 * Answers one page of a survey, after which the server names the next one.
 * `send` and `revert` run one at a time, and hand over the page that follows, or the one before.
 */
export function useSurveySteps(surveyKey: BHSurveyKey, responseId?: number) {
  const { submitSurveyStep, goBack } = useSurveyPage(surveyKey);
  const { isFocused } = useNavigation();
  const { busy, run } = useOneAtATime();
  const showToast = useToast();

  const send = (answers: Answers, follow: (next: BHSurveyDetailsFragment & { response_id: number }) => void) =>
    run(async () => {
      try {
        const responses = Object.entries(answers).map(([key, response]) => ({ key: key as BHQuestionKey, response }));
        const { data, response_id } = await submitSurveyStep({ responses }, responseId);
        const next = data?.submitSurveyResponse;
        if (!next) throw new Error('No page');
        if (isFocused()) follow({ ...next, response_id }); // a late answer may find the member elsewhere
      } catch {
        showToast('Something went wrong. Please try again.');
      }
    });

  const revert = (question: BHQuestionKey | undefined, follow: (previous: BHSurveyDetailsFragment) => void) =>
    run(async () => {
      try {
        let previous = await goBack(responseId ?? 0);
        // This page's own answer had arrived, only its reply was lost: that is what has been taken back.
        if (question && questionOf(previous) === question) previous = await goBack(responseId ?? 0);
        if (previous && isFocused()) follow(previous);
      } catch {
        // The page stays, and the arrow can be pressed again.
      }
    });
  return { send, revert, busy };
}

type QuestionScreen = 'BehaviorLogDynamic' | 'PracticeQuestion';

/** For a survey that has a screen for each of its questions, one above the other. */
export function useQuestionScreens() {
  const { dispatch } = useNavigation<NavigationProp<ParamListBase>>();
  return useMemo(
    () => ({
      open: (name: QuestionScreen, questionKey: BHQuestionKey | undefined, responseId: number, more?: object) =>
        dispatch(StackActions.push(name, { questionKey, responseId, ...more })),
      /** Back to a question that was answered before, or to the screen that the questions began from. */
      returnTo: (question: BHQuestionKey | undefined) =>
        dispatch(({ routes, index }) => {
          const questions = routes.map(({ params }) => (params as { questionKey?: BHQuestionKey })?.questionKey);
          const found = question ? questions.lastIndexOf(question) : -1;
          const start = questions.findIndex(Boolean) - 1;
          return StackActions.pop(index - (found < 0 ? start : found));
        }),
    }),
    [dispatch],
  );
}
