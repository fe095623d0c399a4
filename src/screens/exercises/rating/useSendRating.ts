import { useState } from 'react';
import type { BHQuestionKey } from '@/base/enums';
import { useBehavioralHealthSurvey } from '@/data/survey/useBehavioralHealthSurvey';
import { useToast } from '@/design/ToastProvider';
import { useMergeNavigation } from '@/navigation/hooks';

const QUESTIONS: BHQuestionKey[] = ['REVIEW_OF', 'HOW_USEFUL', 'TELL_US_MORE', 'HOW_DISAPPOINTED', 'HOW_CONFIDENT'];

/** Sends a rating. The modal closes only when the server has it, so that nothing typed is lost. */
export function useSendRating(responseId: number, answers: Partial<Record<BHQuestionKey, string | number>>) {
  const { goBack, isFocused } = useMergeNavigation();
  const [isSending, setIsSending] = useState(false);
  const showToast = useToast();
  const finish = () => {
    if (isFocused()) goBack(); // the member may have closed it meanwhile
    showToast('Thanks for sharing!');
  };
  const responses = QUESTIONS.map((key) => ({ key, response: String(answers[key] ?? '') }));
  const { onSurveyComplete } = useBehavioralHealthSurvey(
    setIsSending,
    'RATING_AND_REVIEW',
    responseId,
    finish,
    () => ({ responses }),
    0,
  );
  return { goBack, isSending, onComplete: onSurveyComplete };
}
