import type { NewHomeFeedJourneyEnum } from '@/base/enums';
import { makeSlice } from '../slice';

/** Flags and developer switches that are kept between runs, and at sign-out too. */
export type PersistedState = {
  testSimulateOffline: boolean;
  /** Shows which journey the new home feed follows, and lets the override below choose it. */
  showNewHomeFeedJourney?: boolean;
  overrideNewHomeFeedJourney?: NewHomeFeedJourneyEnum;
  seenExercisesPopUp: boolean;
  seenFeatureIntro: boolean;
  seenBHTab: boolean;
  acceptedBHDisclaimer: boolean;
  habitBuilderPressed: boolean;
  userIsATester: boolean;
  lastStorybook?: string;
};

const initialState: PersistedState = {
  testSimulateOffline: false,
  seenExercisesPopUp: false,
  seenFeatureIntro: false,
  seenBHTab: false,
  acceptedBHDisclaimer: false,
  habitBuilderPressed: false,
  userIsATester: false,
};

export const {
  actions: persistedActions,
  reducer: persistedReducer,
  useAction: usePersistedAction,
} = makeSlice({
  name: '@persisted',
  initialState,
  setters: {
    setTestSimulateOffline: 'testSimulateOffline',
    setShowNewHomeFeedJourney: 'showNewHomeFeedJourney',
    setNewHomeFeedJourneyOverride: 'overrideNewHomeFeedJourney',
    setSeenExercisesPopUp: 'seenExercisesPopUp',
    setSeenFeatureIntro: 'seenFeatureIntro',
    setSeenBHTab: 'seenBHTab',
    setAcceptedBHDisclaimer: 'acceptedBHDisclaimer',
    setHabitBuilderPressed: 'habitBuilderPressed',
    setUserIsATester: 'userIsATester',
    setLastStorybook: 'lastStorybook',
  },
  reducers: {},
});
