import { useState, type ComponentProps } from 'react';
import { Indicator } from '@/design/Indicator';
import { BHLikertSelector } from '../parts/BHLikertSelector';
import { isTooLong } from './FeedbackBox';
import { RatingButtons, RatingSheet, TellUsMore } from './RatingSheet';
import { useSendRating } from './useSendRating';

function useRatingModalAll(responseId: number) {
  const [index, setIndex] = useState(0);
  const [howConfident, setHowConfident] = useState<number>();
  const [howDisappointed, setHowDisappointed] = useState<number>();
  const [responseText, setResponseText] = useState('');
  const { goBack, isSending, onComplete } = useSendRating(responseId, {
    REVIEW_OF: 'ALL_EXERCISES',
    TELL_US_MORE: responseText,
    HOW_DISAPPOINTED: howDisappointed,
    HOW_CONFIDENT: howConfident,
  });
  /** Closes at once, and sends the answers given so far in the background. */
  const close = () => {
    goBack();
    if (!isSending) onComplete();
  };
  return {
    index,
    showNext: () => setIndex(index + 1),
    howConfident,
    setHowConfident,
    howDisappointed,
    setHowDisappointed,
    responseText,
    setResponseText,
    goBack,
    close,
    isSending,
    onComplete,
  };
}
export type RatingPageProps = ReturnType<typeof useRatingModalAll>;

type ScaleProps = ComponentProps<typeof BHLikertSelector> & {
  onNext: () => void;
  link: { text: string; onPress: () => void };
};

const Scale = ({ onNext, link, ...scale }: ScaleProps) => (
  <>
    <BHLikertSelector {...scale} />
    <RatingButtons text="Next" disabled={!scale.selected} onPress={onNext} link={link} />
  </>
);

const BHRatingModalOne = ({ howConfident, setHowConfident, showNext, goBack }: RatingPageProps) => (
  <Scale
    selected={howConfident}
    onChange={setHowConfident}
    leftText="Less confident"
    rightText="More confident"
    onNext={showNext}
    link={{ text: 'Maybe later', onPress: goBack }}
  />
);

const BHRatingModalTwo = ({ howDisappointed, setHowDisappointed, showNext, close }: RatingPageProps) => (
  <Scale
    selected={howDisappointed}
    onChange={setHowDisappointed}
    leftText="Not disappointed"
    rightText="Very disappointed"
    onNext={showNext}
    link={{ text: 'Close', onPress: close }}
  />
);

const BHRatingModalThree = ({ responseText, setResponseText, onComplete, isSending, close }: RatingPageProps) => (
  <>
    <TellUsMore value={responseText} onChangeText={setResponseText} />
    <RatingButtons
      text="Submit"
      disabled={isTooLong(responseText)}
      loading={isSending}
      onPress={onComplete}
      link={{ text: 'Close', onPress: close }}
    />
  </>
);

const pages = [
  {
    question:
      'How confident do you feel about understanding your child’s behavior now, compared to before you used Joriva Exercises?',
    Page: BHRatingModalOne,
  },
  {
    question: 'How disappointed would you be if you could no longer use Joriva Exercises?',
    Page: BHRatingModalTwo,
  },
  { question: undefined, Page: BHRatingModalThree },
];

export function RatingPage(modal: RatingPageProps) {
  const { question, Page } = pages[modal.index]!;
  return (
    <RatingSheet
      title="Thank you for trying all of our exercises!"
      question={question}
      footer={<Indicator numDots={pages.length} value={modal.index + 1} />}
    >
      <Page {...modal} />
    </RatingSheet>
  );
}

/** Asks members who have tried every exercise what these have changed for them. */
export const BHRatingModalAll = ({ responseId }: { responseId: number }) => (
  <RatingPage {...useRatingModalAll(responseId)} />
);
