import { BHFeedbackModal } from '@/screens/exercises/rating/BHFeedbackModal';
import { BHRatingModal } from '@/screens/exercises/rating/BHRatingModal';
import { BHRatingModalAll, RatingPage, type RatingPageProps } from '@/screens/exercises/rating/BHRatingModalAll';

const nothing = () => {};
const blank: Omit<RatingPageProps, 'index'> = {
  showNext: nothing,
  howConfident: undefined,
  setHowConfident: nothing,
  howDisappointed: undefined,
  setHowDisappointed: nothing,
  responseText: '',
  setResponseText: nothing,
  goBack: nothing,
  close: nothing,
  isSending: false,
  onComplete: nothing,
};
const around = { store: true, graphql: true } as const;
const responseId = 14531089;

export const ratings = {
  BHFeedbackModal: { component: BHFeedbackModal, ...around },
  BHRatingModal: {
    component: () => <BHRatingModal reviewOf="BEHAVIOR_TRACKER" responseId={responseId} />,
    ...around,
  },
  BHRatingModalAll: {
    component: () => <BHRatingModalAll responseId={responseId} />,
    skipSnapshotTest: true,
    ...around,
  },
  BHRatingModalOne: { component: () => <RatingPage {...blank} index={0} />, ...around },
  BHRatingModalTwo: { component: () => <RatingPage {...blank} index={1} />, ...around },
  BHRatingModalThree: { component: () => <RatingPage {...blank} index={2} />, ...around },
};
