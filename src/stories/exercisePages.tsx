import type { ComponentType } from 'react';
import type { BHMultiSelectAnswer } from '@/base/enums';
import type { TBHHomeFeedItem } from '@/data/tip/tipMapper';
import type { EIcon } from '@/design/assets';
import { stickyNavBarDefault, under } from '@/headers/factories';
import type { RouteName } from '@/navigation/routes';
import { CalmingDownStack } from '@/screens/exercises/calming/CalmingDownStack';
import { BehavioralHealthLandingComponent, ExercisesFeed } from '@/screens/exercises/landing/BehavioralHealthLanding';
import { DisclaimerModal } from '@/screens/exercises/modals/DisclaimerModal';
import { FeatureIntroOne, FeatureIntroThree, FeatureIntroTwo } from '@/screens/exercises/modals/FeatureIntro';
import { ManagingOutburstsStack } from '@/screens/exercises/outbursts/ManagingOutburstsStack';
import { SavedTipsScreen } from '@/screens/exercises/savedTips/SavedTipsScreen';
import { BehaviorTrackerStack } from '@/screens/exercises/tracker/BehaviorTrackerStack';
import { bhOutcomeTextMap } from '@/screens/exercises/understanding/outcomes';
import { bhPracticeContentMap } from '@/screens/exercises/understanding/practice.json';
import { bhQuizQuestionMap } from '@/screens/exercises/understanding/quiz';
import { UnderstandingBehaviorStack } from '@/screens/exercises/understanding/UnderstandingBehaviorStack';
import { Picker } from './Picker';
import { Scroll, type Row } from './storyInfo';

const around = { store: true, graphql: true, siteSection: true, testableNow: true } as const;

/** An exercise, opened at one of its screens. */
const open = (exercise: ComponentType, screen: RouteName, params?: object): Row => ({
  component: exercise,
  initialParams: { screen, params },
  stackNavigationOptions: { headerShown: false },
  ...around,
});

/** Waits for pictures that come with the server's answer. */
const showing = (row: Row, ...pictures: EIcon[]): Row => ({
  ...row,
  predicates: pictures.map((name) => `testId:png-${name}`),
});

type Choices = { exercise: ComponentType; screen: RouteName; choices: Record<string, object> };

/** The same screen with any of several parameters, to pick from. */
const pick = (title: string, { exercise, screen, choices }: Choices, first: string): Row => ({
  component: () => (
    <Picker
      title={title}
      screen={exercise}
      choices={Object.fromEntries(Object.entries(choices).map(([name, params]) => [name, { screen, params }]))}
      first={first}
    />
  ),
  skipSnapshotTest: true,
});

/** With the parameters of one choice. */
const only = ({ exercise, screen, choices }: Choices, choice: string) => open(exercise, screen, choices[choice]);

const questions = (screen: RouteName, keys: string[]): Choices => ({
  exercise: UnderstandingBehaviorStack,
  screen,
  choices: Object.fromEntries(
    keys.map((questionKey, index) => [questionKey, { questionKey, pageNumber: index ? 3 : 2 }]),
  ),
});

const quiz = questions('BehaviorLogDynamic', Object.keys(bhQuizQuestionMap));
const isAnswer = (key: string) => key.includes('_PICKED_');
const practice = Object.keys(bhPracticeContentMap);
const practiceQuestions = questions(
  'PracticeQuestion',
  practice.filter((key) => !isAnswer(key)),
);
const practiceAnswers = questions('PracticeQuestion', practice.filter(isAnswer));

const outcomes: Choices = {
  exercise: UnderstandingBehaviorStack,
  screen: 'BehaviorOutcome',
  choices: Object.fromEntries(
    Object.keys(bhOutcomeTextMap).map((result_key) => [result_key, { summary: { result: { result_key } } }]),
  ),
};

type TrackerPage = { options: BHMultiSelectAnswer[]; prevResponses?: string; isSingleSelect?: boolean };

const trackerPages: Record<string, TrackerPage> = {
  WHAT_WAS_THE_BEHAVIOR: {
    options: [
      'DID_NOT_LISTEN',
      'FELT_OVERLOADED',
      'HAD_MELTDOWN',
      'WAS_HARD_ON_SELF',
      'ANGRY_OUTBURST',
      'PUT_THINGS_OFF',
      'TOO_MUCH_ENERGY',
      'MISPLACED',
      'REFUSED_TO_DO',
    ],
  },
  WHERE_WHERE_YOU: {
    options: [
      'HOME',
      'SCHOOL',
      'PLAYGROUND',
      'EXTRACURRICULAR',
      'PLAYDATE_PARTY',
      'RESTAURANT',
      'STORE',
      'TRAVELING',
      'NEW_LOCATION',
    ],
    prevResponses: 'MISPLACED',
  },
  WHEN_BEHAVIOR: { options: ['MORNING', 'AFTERNOON', 'EVENING'], prevResponses: 'MISPLACED|SCHOOL' },
  WHO_WAS_THERE: {
    options: ['YOU', 'OTHER_CAREGIVER', 'BABYSITTER', 'SIBLING', 'TEACHER', 'FRIEND', 'PET', 'OTHER_PERSON', 'NO_ONE'],
    prevResponses: 'MISPLACED|SCHOOL|MORNING',
    isSingleSelect: false,
  },
  WHAT_WAS_HAPPENING: {
    options: [
      'HOMEWORK',
      'ACADEMICS',
      'SCREEN_TIME',
      'TRANSITIONS',
      'LOUD_NOISES',
      'CROWDS',
      'SOCIAL_SITUATION',
      'BULLYING',
      'TOLD_NO',
    ],
    prevResponses: 'MISPLACED|SCHOOL|MORNING|TEACHER|SIBLING',
  },
};

const tracker: Choices = {
  exercise: BehaviorTrackerStack,
  screen: 'BehaviorTrackerLog',
  choices: Object.fromEntries(
    Object.entries(trackerPages).map(([questionKey, page], index) => [
      questionKey,
      { responseId: 0, questionKey, pageNumber: index + 2, isSingleSelect: true, ...page },
    ]),
  ),
};

const today = {
  WHAT_WAS_THE_BEHAVIOR: 'HAD_MELTDOWN',
  WHERE_WHERE_YOU: 'SCHOOL',
  WHEN_BEHAVIOR: 'MORNING',
  WHO_WAS_THERE: ['TEACHER', 'YOU', 'FRIEND'],
  WHAT_WAS_HAPPENING: ['HOMEWORK', 'SOCIAL_SITUATION', 'LOUD_NOISES', 'SCREEN_TIME'],
};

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

const feed = (items: TBHHomeFeedItem[]): Row => ({
  component: () => (
    <Scroll>
      <ExercisesFeed feed={items} />
    </Scroll>
  ),
  ...around,
});

const underBar = { stackNavigationOptions: under(stickyNavBarDefault), ...around };

/** Rows of the suite "Screens". */
export const exercisePages = {
  BHHomeFeedInitialView: feed(newcomer),
  BHHomeFeedReturningView: feed(regular),
  BHHomeFeedReturningViewAll: showing(
    { component: BehavioralHealthLandingComponent, ...underBar },
    'behavior_tracker_thumb',
    'calm_logo_color',
    'filled_bookmark',
  ),
  BehaviorLogIntro: open(UnderstandingBehaviorStack, 'BehaviorLogIntro'),
  BehaviorLogScreen: pick('Select Outcome:', quiz, 'WHAT_WAS_THE_ANTECEDENT'),
  BehaviorLogScreenSnap: only(quiz, 'WHAT_WAS_THE_ANTECEDENT'),
  BehaviorOutcomesScreen: pick('Select Outcome:', outcomes, 'ANT_ASKED_TO_DO_AND_CON_DELAYED'),
  BehaviorOutcomesSnap: only(outcomes, 'ANT_ASKED_TO_DO_AND_CON_DELAYED'),
  BehaviorTrackerHistory: open(BehaviorTrackerStack, 'BehaviorTrackerHistory'),
  BehaviorTrackerHome: showing(open(BehaviorTrackerStack, 'BehaviorTrackerHome'), 'arrow_right'),
  BehaviorTrackerInsights: open(BehaviorTrackerStack, 'BehaviorTrackerInsights'),
  BehaviorTrackerIntro: open(BehaviorTrackerStack, 'BehaviorTrackerLogIntro'),
  BehaviorTrackerScreen: pick('Select Outcome:', tracker, 'WHAT_WAS_THE_BEHAVIOR'),
  BehaviorTrackerScreenSnap: only(tracker, 'WHAT_WAS_HAPPENING'),
  BehaviorTrackerTips: showing(open(BehaviorTrackerStack, 'BehaviorTrackerTips'), 'saw', 'filled_bookmark', 'bookmark'),
  BehaviorTrackerTodaysSummary: open(BehaviorTrackerStack, 'BehaviorTrackerTodaysSummary', {
    summary: { question_summary: Object.entries(today).map(([bhkey, response]) => ({ bhkey, response })) },
  }),
  DisclaimerModal: { component: DisclaimerModal, ...around },
  FeatureIntroOne: { component: () => <FeatureIntroOne freezeAnimation />, skipSnapshotTest: true },
  FeatureIntroThree: { component: FeatureIntroThree, ...around },
  FeatureIntroTwo: { component: FeatureIntroTwo },
  OutburstLogIntro: open(ManagingOutburstsStack, 'LogAnOutburstIntro'),
  PracticeLogOne: open(UnderstandingBehaviorStack, 'PracticeOne'),
  PracticeLogOutcome: open(UnderstandingBehaviorStack, 'PracticeResult'),
  PracticeLogTwo: open(UnderstandingBehaviorStack, 'PracticeTwo'),
  PracticeScreenAnswer: pick('Select Question:', practiceAnswers, 'ANTECEDENT_PICKED_SLAMMED_DOOR'),
  PracticeScreenAnswerSnap: only(practiceAnswers, 'ANTECEDENT_PICKED_SLAMMED_DOOR'),
  PracticeScreenQuestion: pick('Select Question:', practiceQuestions, 'WHAT_ANTECEDENT'),
  PracticeScreenSnap: only(practiceQuestions, 'WHAT_ANTECEDENT'),
  ReactionLogFive: open(CalmingDownStack, 'ReactionLogFive'),
  ReactionLogFour: open(CalmingDownStack, 'ReactionLogFour'),
  ReactionLogIntro: open(CalmingDownStack, 'ReactionLogIntro'),
  ReactionLogOne: open(CalmingDownStack, 'ReactionLogOne'),
  ReactionLogThree: open(CalmingDownStack, 'ReactionLogThree'),
  ReactionLogTwo: open(CalmingDownStack, 'ReactionLogTwo'),
  SavedTipsScreen: showing({ component: SavedTipsScreen, ...underBar }, 'saw', 'filled_bookmark'),
  UnderstandingBehaviorHome: showing(open(UnderstandingBehaviorStack, 'UnderstandingBehaviorHome'), 'arrow_right'),
  UnderstandingBehaviorTips: showing(open(UnderstandingBehaviorStack, 'BehaviorTips'), 'saw', 'bookmark'),
} satisfies Record<string, Row>;
