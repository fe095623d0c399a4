/*
 * Describes the four exercises that have a card and gives each card its actions. `moduleData`
 * combines the fixed entry in `modules` with ways to open the exercise and a button that starts
 * its log. Buttons that start a log call `startSurvey` first and navigate from its callback, since
 * the next page needs the response id. `useBHOFeedback` follows the same order for the rating
 * sheet.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import type { BHSurveyKey } from '@/base/enums';
import { useStartSurvey } from '@/data/survey/useInitializeSurvey';
import { useMergeNavigation } from '@/navigation/hooks';
import { useNavigate } from '@/navigation/navigate';
import {
  BehavioralHealthStackEnum,
  BHModalsEnum,
  CalmingDownStackEnum,
  ManagingOutburstsStackEnum,
  ModalStackEnum,
  UnderstandingBehaviorStackEnum,
} from '@/navigation/routes';
import { useBehaviorTrackerLog } from './useBehaviorTrackerLog';

/** Texts of the sections of the exercises' first screen. */
export const moduleSectionMap = {
  WELCOME: {
    title: 'Welcome!',
    body: 'Help your child have fewer, less intense outbursts over time with these quick exercises. Learn new skills to manage big emotions. And get personalized tips as you go.',
  },
  MORE_THINGS_TO_TRY: { subtitle: 'More to explore' },
};

/**
 * The keys are survey keys as well: `startLog` passes the same key to `startSurvey` and uses it
 * here to find the route.
 */
export const modules = {
  MANAGING_OUTBURSTS: {
    title: 'How to manage outbursts',
    tagText: 'BUILD SKILLS',
    image: 'managing_outbursts_thumb',
    buttonText: 'Log an outburst',
    tagLine: 'Learn the best way to respond to your child’s big emotions.',
    route: BehavioralHealthStackEnum.ManagingOutbursts,
  },
  CALM_DOWN: {
    title: 'How to stay calm',
    tagText: 'BUILD SKILLS',
    image: 'calm_logo_color',
    buttonText: 'Log a reaction',
    tagLine: 'Learn how to keep your cool and help your child manage their big emotions.',
    route: BehavioralHealthStackEnum.CalmingDown,
  },
  BEHAVIOR_TRACKER: {
    title: 'Behavior tracker',
    tagText: 'FIND PATTERNS',
    image: 'behavior_tracker_thumb',
    buttonText: 'Log a behavior',
    tagLine: 'Spot patterns in your child’s behavior to identify the cause, and get tips to help.',
    route: BehavioralHealthStackEnum.BehaviorTracker,
  },
  DECODING_BEHAVIOR: {
    title: 'Understand challenging behavior',
    tagText: 'GET INSIGHTS',
    image: 'challenging_behavior_thumb',
    buttonText: 'View insights',
    tagLine: 'Learn what your child’s behavior means and how to help.',
    route: BehavioralHealthStackEnum.UnderstandingBehavior,
  },
} as const;
/**
 * Derived from the object, so a new exercise widens this type, and `buttons[key]` then fails to
 * compile until it has a button.
 */
export type ModuleKey = keyof typeof modules;

/**
 * `Object.hasOwn` ignores inherited names such as "toString". A true result narrows the key, which
 * makes the lookups in `moduleData` type-safe.
 */
export const isModule = (key: BHSurveyKey | undefined): key is ModuleKey => !!key && Object.hasOwn(modules, key);

/** `moduleData` gives the texts and actions of an exercise's card; undefined for surveys without a card. */
export function useModuleData() {
  const navigate = useNavigate();
  const navigation = useNavigation();
  const { startSurvey, loading } = useStartSurvey();
  // The tracker goes through its own hook because its intro needs more parameters than the
  // response id.
  const { initAndNavigate, loading: isTrackerStarting } = useBehaviorTrackerLog();

  // Both exercises that use this share the `loading` of one `useStartSurvey`, so their buttons
  // show the same state.
  const startLog = (key: ModuleKey, screen: string) => ({
    func: () =>
      startSurvey(key, (response) =>
        navigate(modules[key].route, { screen, params: { responseId: response.response_id } }),
      ),
    loading,
  });
  // Built at each render for all exercises, so `moduleData` can pick one by key without calling a
  // hook itself.
  const buttons = {
    MANAGING_OUTBURSTS: startLog('MANAGING_OUTBURSTS', ManagingOutburstsStackEnum.LogAnOutburstIntro),
    CALM_DOWN: startLog('CALM_DOWN', CalmingDownStackEnum.ReactionLogIntro),
    BEHAVIOR_TRACKER: { func: initAndNavigate, loading: isTrackerStarting },
    DECODING_BEHAVIOR: {
      // Insights start no survey: the press navigates at once, hence the constant `loading:
      // false`.
      func: () =>
        navigate(modules.DECODING_BEHAVIOR.route, {
          screen: UnderstandingBehaviorStackEnum.BehaviorOutcome,
          params: {},
        }),
      loading: false,
    },
  };

  const moduleData = (key: BHSurveyKey | undefined) => {
    if (!isModule(key)) return undefined;
    // `route` is split off, so the card's data holds texts and actions but not the route itself.
    const { route, ...texts } = modules[key];
    // The landing page lies at index 0 and the exercise at index 1, the focused one. After the
    // reset, going back leads to the landing page and not to the exercise that was left.
    const routes = [{ name: BehavioralHealthStackEnum.LandingPage }, { name: route }];
    return {
      ...texts,
      // Ordinary navigation, which keeps the current history, unlike `onPressDispatch`.
      onPress: () => navigate(route),
      /** Opens it in place of the current exercise. */
      onPressDispatch: () => navigation.dispatch(CommonActions.reset({ index: 1, routes })),
      onDoSurveyPress: buttons[key],
    };
  };
  return { moduleData };
}

/** Asks for a rating of all exercises together. */
export function useBHOFeedback() {
  const { startSurvey } = useStartSurvey();
  const { navigate } = useMergeNavigation();
  // The sheet is opened from the callback, as it needs the id of the rating survey just started.
  // "FEEDBACK" stands where `useModuleRating` passes an exercise's key.
  const onPress = () =>
    startSurvey('RATING_AND_REVIEW', ({ response_id }) =>
      navigate(ModalStackEnum.BehavioralHealthModals, {
        modal: BHModalsEnum.BHRatingModal,
        reviewOf: 'FEEDBACK',
        responseId: response_id,
      }),
    );
  return { onPress };
}
