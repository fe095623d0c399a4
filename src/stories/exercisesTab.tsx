import { ScrollView } from 'react-native';
import { BHResourceCard } from '@/cards/exercise/BHResourceCard';
import type { TBHHomeFeedItem } from '@/data/tip/tipMapper';
import { ExercisesFeed } from '@/screens/exercises/landing/BehavioralHealthLanding';
import { GroupCardComponent, HabitBuilderComponent } from '@/screens/exercises/landing/FeedCards';
import { DisclaimerModal } from '@/screens/exercises/modals/DisclaimerModal';
import { FeatureIntroOne, FeatureIntroThree, FeatureIntroTwo } from '@/screens/exercises/modals/FeatureIntro';
import { BHPopUp } from '@/shell/tabs/BHPopUp';
import { CC, type Row } from './storyInfo';

const nothing = () => {};
const around = { store: true, graphql: true, siteSection: true } as const;
const used = new Date(2024, 0, 23);

const ends: TBHHomeFeedItem[] = [
  { type: 'COMING_SOON', featureKey: 'HABIT_BUILDER' },
  { type: 'MEET_EXPERTS' },
  { type: 'FEEDBACK' },
];

const newcomer: TBHHomeFeedItem[] = [
  {
    type: 'WELCOME',
    modules: [
      { moduleKey: 'MANAGING_OUTBURSTS', responseTimestamp: undefined },
      { moduleKey: 'CALM_DOWN', responseTimestamp: undefined },
    ],
    devReasonLogs: [],
  },
  ...ends,
];

const regular: TBHHomeFeedItem[] = [
  { type: 'WELCOME_BACK', modules: [{ moduleKey: 'CALM_DOWN', responseTimestamp: used }], devReasonLogs: [] },
  {
    type: 'SAVED_TIPS',
    tips: [
      { id: 1, tip_key: 'LEAVE_EARLY', saved: true },
      { id: 2, tip_key: 'NOTICE_WHAT_WORKED', saved: true },
    ],
    devReasonLogs: [],
  },
  {
    type: 'MORE_THINGS_TO_TRY',
    modules: [{ moduleKey: 'MANAGING_OUTBURSTS', responseTimestamp: undefined }],
    devReasonLogs: [],
  },
  ...ends,
];

const feed = (items: TBHHomeFeedItem[]) => () => (
  <ScrollView tabIndex={0}>
    <ExercisesFeed feed={items} />
  </ScrollView>
);

/** Stories for the suite "Components": the exercises tab, and what points to it. */
export const exercisesTab = {
  BHLandingFirstTime: { component: feed(newcomer), ...around },
  BHLandingReturning: { component: feed(regular), ...around },
  BHFeatureIntroOne: { component: () => <FeatureIntroOne freezeAnimation />, skipSnapshotTest: true },
  BHFeatureIntroTwo: { component: FeatureIntroTwo },
  BHFeatureIntroThree: { component: FeatureIntroThree, ...around },
  BHDisclaimer: { component: DisclaimerModal, ...around },
  BHPopUp: { component: () => <BHPopUp isVisible setIsVisible={nothing} />, skipSnapshotTest: true, ...around },
  BHGroupCard: {
    component: () => (
      <CC>
        <GroupCardComponent
          color="#fec3b4"
          groupName="Big feelings, small children"
          numMembers={1234}
          imageUrl=""
          buttonText="Join the discussion"
          onCardPress={nothing}
          onButtonPress={nothing}
        />
      </CC>
    ),
    ...around,
  },
  BHHabitBuilder: {
    component: () => (
      <HabitBuilderComponent
        title="Coming soon"
        contentTitle="Habit Builder"
        contentDescription="Get reminders to practice these methods."
        buttonText="Notify me!"
        onButtonPress={nothing}
      />
    ),
  },
  BHResourceCard: {
    component: () => (
      <BHResourceCard
        borderColor="colorBackgroundHighScarletLite"
        title="How to manage outbursts"
        tag="Build Skills"
        tile_img={{ svg: 'behavior_tracker_logo', width: 134, height: 182 }}
      />
    ),
  },
} satisfies Record<string, Row>;
