import { BHTipPostCard } from '@/cards/exercise/BHTipPostCard';
import { tipMapper } from '@/cards/exercise/tipMapper';
import { BHFeedbackModal } from '@/screens/exercises/rating/BHFeedbackModal';
import { BHRatingModal } from '@/screens/exercises/rating/BHRatingModal';
import { BHRatingModalAll, RatingPage, type RatingPageProps } from '@/screens/exercises/rating/BHRatingModalAll';
import { CC, storiesIn } from './storyInfo';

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

/** What the exercises ask about themselves. */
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

const { id, saved, ...tip } = tipMapper({ id: 14, tip_key: 'DO_NOT_FAN_FLAMES' });

export const tipCard = storiesIn('Primitives', {
  BHTipPostCard: {
    component: () => (
      <CC>
        <BHTipPostCard tipId={id} isSaved={saved} onPressBookmark={nothing} {...tip} />
      </CC>
    ),
    ...around,
  },
});
