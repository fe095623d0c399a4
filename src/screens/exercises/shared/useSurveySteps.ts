import {
  StackActions,
  useIsFocused,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';
import type { BHQuestionKey, BHSurveyKey } from '@/base/enums';
import { TRY_AGAIN } from '@/base/failures';
import { useOneAtATime } from '@/base/useOneAtATime';
import { sendSurely } from '@/data/change/changeRecord';
import { useSurveyPage } from '@/data/survey/useSurveyPage';
import type { BHSurveyDetailsFragment } from '@/data/types';
import { useToast } from '@/design/ToastProvider';

type Answers = Partial<Record<BHQuestionKey, string>>;

export const questionOf = (details: BHSurveyDetailsFragment | null | undefined) =>
  details?.current_page?.questions?.[0]?.question_key ?? undefined;

/** `await untilSeen()` goes on once the member sees this screen, which may have been left for another tab. */
function useUntilSeen() {
  const isSeen = useIsFocused();
  const { isFocused } = useNavigation();
  const goOn = useRef<() => void>(undefined);
  useEffect(() => {
    if (isSeen) goOn.current?.();
  }, [isSeen]);
  return () => new Promise<void>((resolve) => (isFocused() ? resolve() : (goOn.current = resolve)));
}

/**
 * The log that is being written, with the answers that the server has confirmed, page by page. A step back whose reply
 * gets lost is sent again, and may then take one page too many from the server: these bring it back.
 */
let log = { id: '', pages: [] as Answers[] };

/** The place of the page with this question, or -1. */
const find = (pages: Answers[], question = '') => pages.findIndex((answers) => question in answers);

/**
 * For surveys where the server decides on the next page. `send` submits a page, `revert` takes the last one back; both
 * pass the page to show to `follow`, and only one runs at a time.
 */
export function useSurveySteps(surveyKey: BHSurveyKey, responseId?: number) {
  const { submitSurveyStep, goBack } = useSurveyPage(surveyKey);
  const untilSeen = useUntilSeen();
  const { busy, run } = useOneAtATime();
  const showToast = useToast();

  const submit = async (...pages: Answers[]) => {
    const answers = Object.entries<string>(Object.assign({}, ...pages));
    const responses = answers.map(([key, response]) => ({ key: key as BHQuestionKey, response }));
    const { data, response_id } = await sendSurely(() => submitSurveyStep({ responses }, responseId));
    if (!data?.submitSurveyResponse) throw new Error('No page');
    return { ...data.submitSurveyResponse, response_id };
  };
  const idOf = (id = 0) => `${surveyKey} ${id}`;
  const confirmed = () => (log.id === idOf(responseId) ? log.pages : []);

  const send = (answers: Answers, follow: (next: BHSurveyDetailsFragment & { response_id: number }) => void) =>
    run(async () => {
      const place = find(confirmed(), Object.keys(answers)[0]); // found if the member has gone back to this page
      const before = place < 0 ? confirmed() : confirmed().slice(0, place);
      try {
        let next = await submit(answers);
        if (find(before, questionOf(next)) >= 0) next = await submit(...before, answers);
        log = { id: idOf(next.response_id), pages: [...before, answers] };
        await untilSeen();
        follow(next);
      } catch {
        await untilSeen();
        showToast(TRY_AGAIN);
      }
    });

  const revert = (question: BHQuestionKey | undefined, follow: (previous: BHSurveyDetailsFragment) => void) =>
    run(async () => {
      const before = confirmed().slice(0, -1);
      const stepBack = () => sendSurely(() => goBack(responseId ?? 0));
      try {
        let previous = await stepBack();
        // The server had this page's own answer, though its reply was lost, and has taken back only that one.
        if (question && questionOf(previous) === question) previous = await stepBack();
        if (find(before, questionOf(previous)) >= 0) previous = await submit(...before);
        log = { id: idOf(responseId), pages: before };
        await untilSeen();
        if (previous) follow(previous);
      } catch {
        // Stay on the page: the member can press the arrow again.
      }
    });
  return { send, revert, busy };
}

type QuestionScreen = 'BehaviorLogDynamic' | 'PracticeQuestion';

/** For surveys with a screen for each question, stacked on each other. */
export function useQuestionScreens() {
  const { dispatch } = useNavigation<NavigationProp<ParamListBase>>();
  return useMemo(
    () => ({
      open: (name: QuestionScreen, questionKey: BHQuestionKey | undefined, responseId: number, more?: object) =>
        dispatch(StackActions.push(name, { questionKey, responseId, ...more })),
      /** Goes back to an earlier question, or to the screen before the first one. */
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
