import type { BHQuestionKey } from '@/base/enums';
import { useOneAtATime } from '@/base/useOneAtATime';
import { sendSurely } from '@/data/change/changeRecord';
import { useSendAnswers } from '@/data/survey/useSurveyPage';
import { useToast } from '@/design/ToastProvider';
import { useCloseScreen, useMergeNavigation } from '@/navigation/hooks';

const QUESTIONS: BHQuestionKey[] = ['REVIEW_OF', 'HOW_USEFUL', 'TELL_US_MORE', 'HOW_DISAPPOINTED', 'HOW_CONFIDENT'];

/** Sends a rating. The modal closes only when the server has it, so that nothing typed is lost. */
export function useSendRating(responseId: number, answers: Partial<Record<BHQuestionKey, string | number>>) {
  const { goBack } = useMergeNavigation();
  const close = useCloseScreen();
  const { sendAnswers } = useSendAnswers('RATING_AND_REVIEW');
  const { busy: isSending, run } = useOneAtATime();
  const showToast = useToast();

  const send = async () => {
    const responses = QUESTIONS.map((key) => ({ key, response: String(answers[key] ?? '') }));
    try {
      await sendSurely(() => sendAnswers({ responses }, responseId));
    } catch {
      return showToast('Could not submit response.', undefined, 'top'); // the button to try again is at the bottom
    }
    close();
    showToast('Thanks for sharing!');
  };
  const onComplete = () => {
    void run(send);
  };
  return { goBack, isSending, onComplete };
}
