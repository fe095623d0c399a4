import { useState } from 'react';
import { BHLikertSelector } from '../parts/BHLikertSelector';
import { isTooLong } from './FeedbackBox';
import { RatingButtons, RatingSheet, TellUsMore } from './RatingSheet';
import { useSendRating } from './useSendRating';

const questions: Record<string, string> = {
  MANAGING_OUTBURSTS: 'How useful was this exercise for understanding how to respond to your child’s outbursts?',
  CALM_DOWN:
    'How useful was this exercise for preparing you to remain calm and reflect on your reactions to your child’s outbursts?',
  BEHAVIOR_TRACKER: 'How useful was this exercise for seeing patterns and understanding root causes?',
  DECODING_BEHAVIOR: 'How useful was this exercise for understanding your child’s behavior?',
  FEEDBACK: 'How useful have Joriva Exercises been so far?',
};

type Props = {
  /** An exercise, or "FEEDBACK" for all of them together. */
  reviewOf: string;
  responseId: number;
};

function useRatingModal({ reviewOf, responseId }: Props) {
  const [feedback, setFeedback] = useState('');
  const [usefulRating, setUsefulRating] = useState<number>();
  const answers = { REVIEW_OF: reviewOf, HOW_USEFUL: usefulRating, TELL_US_MORE: feedback };
  const sending = useSendRating(responseId, answers);
  return { ...sending, feedback, setFeedback, usefulRating, setUsefulRating, subHeader: questions[reviewOf] };
}

export function BHRatingModal(props: Props) {
  const { feedback, setFeedback, usefulRating, setUsefulRating, subHeader, ...modal } = useRatingModal(props);
  return (
    <RatingSheet title="Help us improve!" question={subHeader}>
      <BHLikertSelector
        selected={usefulRating}
        onChange={setUsefulRating}
        leftText="Not useful"
        rightText="Very useful"
      />
      <TellUsMore value={feedback} onChangeText={setFeedback} />
      <RatingButtons
        text="Submit"
        disabled={!usefulRating || isTooLong(feedback)}
        loading={modal.isSending}
        onPress={modal.onComplete}
        link={{ text: 'Maybe later', onPress: modal.goBack }}
      />
    </RatingSheet>
  );
}
