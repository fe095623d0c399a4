/*
 * Makes the rows for the exercise screens with a few small builders. One opens an exercise's stack
 * at a given screen, and others build on the same table of choices, so a story to pick from and
 * its snapshot twin get identical parameters. These tables are derived from the exercises' own
 * content while the module loads, which lets them follow that content. The landing pages work
 * differently: they rewrite one section of the feed's answer before the screen sees it.
 */
import type { ComponentType } from 'react';
import type { BHMultiSelectAnswer } from '@/base/enums';
import { BH_HOME_FEED } from '@/data/tip/tipDocuments';
import type { GetBHHomeFeedQuery } from '@/data/types';
import type { EIcon } from '@/design/assets';
import { stickyNavBarDefault, under } from '@/headers/factories';
import type { RouteName } from '@/navigation/routes';
import { CalmingDownStack } from '@/screens/exercises/calming/CalmingDownStack';
import { BehavioralHealthLandingComponent } from '@/screens/exercises/landing/BehavioralHealthLanding';
import { DisclaimerModal } from '@/screens/exercises/modals/DisclaimerModal';
import { FeatureIntroOne, FeatureIntroThree, FeatureIntroTwo } from '@/screens/exercises/modals/FeatureIntro';
import { ManagingOutburstsStack } from '@/screens/exercises/outbursts/ManagingOutburstsStack';
import { SavedTipsScreen } from '@/screens/exercises/savedTips/SavedTipsScreen';
import { BehaviorTrackerStack } from '@/screens/exercises/tracker/BehaviorTrackerStack';
import { bhOutcomeTextMap } from '@/screens/exercises/understanding/outcomes';
import { bhPracticeContentMap } from '@/screens/exercises/understanding/practice.json';
import { bhQuizQuestionMap } from '@/screens/exercises/understanding/quiz';
import { UnderstandingBehaviorStack } from '@/screens/exercises/understanding/UnderstandingBehaviorStack';
import { ExerciseAnswer } from './ExerciseAnswer';
import { Picker } from './Picker';
import type { Row } from './storyInfo';

/**
 * The same idea as in the card stories, but without fullScreenSpinner.
 */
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

/**
 * One screen of one exercise, with its possible parameters by name. The names are what the picker
 * offers and what a snapshot row refers to.
 */
type Choices = { exercise: ComponentType; screen: RouteName; choices: Record<string, object> };

/** The same screen with any of several parameters, to pick from. */
const pick = (title: string, { exercise, screen, choices }: Choices, first: string): Row => ({
  // Each entry is wrapped into the shape that open uses for initialParams: { KEY: params } becomes
  // { KEY: { screen, params } }. The row is left out of the snapshot tests, which the rows made by
  // only cover with a fixed choice. Both first and choice are plain strings, so the compiler
  // doesn't notice a misspelt one; only would then open the screen with undefined parameters.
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

/**
 * The first key gets page 2 and the later ones page 3, so three keys give 2, 3, 3. The result
 * depends on the order of the keys passed in.
 */
const questions = (screen: RouteName, keys: string[]): Choices => ({
  exercise: UnderstandingBehaviorStack,
  screen,
  choices: Object.fromEntries(
    keys.map((questionKey, index) => [questionKey, { questionKey, pageNumber: index ? 3 : 2 }]),
  ),
});

/**
 * Object.keys keeps the order in which the map is written, so its first question is the one on
 * page 2.
 */
const quiz = questions('BehaviorLogDynamic', Object.keys(bhQuizQuestionMap));
/**
 * The practice map holds questions and answers side by side, told apart by their key:
 * 'ANTECEDENT_PICKED_SLAMMED_DOOR' is an answer, 'WHAT_ANTECEDENT' a question.
 */
const isAnswer = (key: string) => key.includes('_PICKED_');
const practice = Object.keys(bhPracticeContentMap);
/**
 * Filtered before the pages are numbered, so that questions and answers are counted separately and
 * each group has its own first entry on page 2.
 */
const practiceQuestions = questions(
  'PracticeQuestion',
  practice.filter((key) => !isAnswer(key)),
);
const practiceAnswers = questions('PracticeQuestion', practice.filter(isAnswer));

/**
 * The parameters carry nothing but the result_key, nested as the screen's summary has it. One
 * choice is made per key of the text map.
 */
const outcomes: Choices = {
  exercise: UnderstandingBehaviorStack,
  screen: 'BehaviorOutcome',
  choices: Object.fromEntries(
    Object.keys(bhOutcomeTextMap).map((result_key) => [result_key, { summary: { result: { result_key } } }]),
  ),
};

/**
 * Just the options are required. What a page leaves out is filled in by tracker, or stays absent
 * in the case of prevResponses.
 */
type TrackerPage = { options: BHMultiSelectAnswer[]; prevResponses?: string; isSingleSelect?: boolean };

/**
 * The order of the pages counts, as tracker numbers them by position. prevResponses holds the
 * answers to the pages before, joined with '|' in page order: MISPLACED from the first, SCHOOL
 * from the second, MORNING from the third, then TEACHER and SIBLING, both from the fourth, which
 * allows several.
 */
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

/**
 * Pages are numbered from 1, so WHAT_WAS_HAPPENING gets 5; its snapshot row sets pageNumber to 6
 * after spreading these parameters. The page is spread last so that its isSingleSelect wins over
 * the default: WHO_WAS_THERE ends up with false, the other four with true.
 */
const tracker: Choices = {
  exercise: BehaviorTrackerStack,
  screen: 'BehaviorTrackerLog',
  choices: Object.fromEntries(
    Object.entries(trackerPages).map(([questionKey, page], index) => [
      questionKey,
      { responseId: 0, surveyVersion: 'test', questionKey, pageNumber: index + 1, isSingleSelect: true, ...page },
    ]),
  ),
};

/**
 * A day's answers by question key, a string for a single answer and an array for several. The
 * summary row turns each entry into a pair such as { bhkey: 'WHEN_BEHAVIOR', response: 'MORNING'
 * }.
 */
const today = {
  WHAT_WAS_THE_BEHAVIOR: 'HAD_MELTDOWN',
  WHERE_WHERE_YOU: 'SCHOOL',
  WHEN_BEHAVIOR: 'MORNING',
  WHO_WAS_THERE: ['TEACHER', 'YOU', 'FRIEND'],
  WHAT_WAS_HAPPENING: ['HOMEWORK', 'SOCIAL_SITUATION', 'LOUD_NOISES', 'SCREEN_TIME'],
};

/**
 * For screens shown outside an exercise's stack. They get the sticky bar, while open hides the
 * outer header.
 */
const underBar = { stackNavigationOptions: under(stickyNavBarDefault), ...around };

/**
 * The feed, its items and the single sections can all be null in the query's type, so NonNullable
 * is needed at every level to reach a section.
 */
type Feed = NonNullable<NonNullable<GetBHHomeFeedQuery['getBHHomeFeed']>['items']>;
type Section = NonNullable<Feed[number]>;

/** The exercises' first screen, where `split` decides which of them the member has used. */
const landing = (split: (used: Section) => Section[], ...pictures: EIcon[]) =>
  showing(
    {
      // Replaces the WELCOME_BACK section by whatever split returns and keeps the others in place,
      // null entries included. flatMap is what allows one section to become two: with five modules
      // the returning view makes one section of the first two and another of the remaining three.
      // A missing feed is passed on as it is, and missing items become an empty list.
      component: () => (
        <ExerciseAnswer
          query={BH_HOME_FEED}
          change={({ getBHHomeFeed: feed }) => ({
            getBHHomeFeed: feed && {
              ...feed,
              items: feed.items?.flatMap((item) => (item?.type === 'WELCOME_BACK' ? split(item) : [item])) ?? [],
            },
          })}
        >
          <BehavioralHealthLandingComponent />
        </ExerciseAnswer>
      ),
      ...underBar,
    },
    ...pictures,
  );

/**
 * Copies the modules with response_timestamp set to null, so that they count as not yet answered,
 * and leaves the originals unchanged. Null modules stay null, and a missing list becomes an empty
 * one.
 */
const unused = (modules: Section['modules']) =>
  modules?.map((module) => module && { ...module, response_timestamp: null }) ?? [];

/** Rows of the suite "Screens". */
export const exercisePages = {
  BHHomeFeedInitialView: landing(
    (used) => [{ ...used, type: 'WELCOME', modules: unused(used.modules) }],
    'behavior_tracker_thumb',
    'managing_outbursts_thumb',
    'filled_bookmark',
    'discussion',
  ),
  BHHomeFeedReturningView: landing(
    (used) => [
      { ...used, modules: used.modules?.slice(0, 2) ?? [] },
      { ...used, type: 'MORE_THINGS_TO_TRY', modules: unused(used.modules?.slice(2) ?? []) },
    ],
    'behavior_tracker_thumb',
    'calm_logo_color',
    'filled_bookmark',
    'managing_outbursts_thumb',
    'saw',
    'discussion',
  ),
  BHHomeFeedReturningViewAll: showing(
    { component: BehavioralHealthLandingComponent, ...underBar },
    'behavior_tracker_thumb',
    'managing_outbursts_thumb',
    'calm_logo_color',
    'filled_bookmark',
    'discussion',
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
  BehaviorTrackerScreenSnap: open(BehaviorTrackerStack, 'BehaviorTrackerLog', {
    ...tracker.choices.WHAT_WAS_HAPPENING,
    pageNumber: 6,
  }),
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
