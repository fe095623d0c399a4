/*
 * Translates a parsed link into the routes that the root stack should hold once it is open.
 * `findPlace` picks a ready-made `Place` from the tables below, or builds one for guides and
 * exercises. The `in…` helpers nest the screens in the main stack and a tab, above that tab's
 * first screen, so going back leads there. `targetsWithoutId` lists the keys of the same tables,
 * so a new entry shows up in it by itself. The tables are built once and their places are shared
 * between calls, so callers must not change them.
 */
import { BHSurveyKey } from '@/base/enums';
import { guideTargets, type DeepLinkTarget } from './deepLinks';
import type { ParamsArgument } from './routeParams';
import { RootSNEnum, type BehavioralHealthStackEnum, type MainTabSNEnum, type RouteName } from './routes';

/** A route with its parameters. `inside`: the routes of its own navigator, the visible one last. */
export type Step = { name: string; params?: object; inside?: Step[] };

/** The routes of the root stack after a link was opened. */
export type Place = Step[];

/**
 * `ParamsArgument` makes the compiler demand required parameters: `step('AllGroupsScreen')` alone
 * fails, as its `type` is missing, while `step('HomeScreen')` is fine.
 */
export const step = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): Step => ({ name, params });

/**
 * Builds the three levels from the outside in. `inHome()` gives MainStack, in it HomeStack, in
 * that HomeScreen; the other tabs are not mentioned.
 */
const inTab = (tab: keyof typeof MainTabSNEnum, ...inside: Step[]): Place => [
  { name: RootSNEnum.MainStack, inside: [{ name: tab, inside }] },
];

export const inHome = (...screens: Step[]) => inTab('HomeStack', step('HomeScreen'), ...screens);
const inCommunity = (...screens: Step[]) => inTab('CommunityStack', step('CommunityScreen'), ...screens);
const inProfile = (...screens: Step[]) => inTab('ProfileStack', step('ProfileScreen'), ...screens);
const inResources = (...screens: Step[]) => inTab('ResourcesStack', step('ResourcesScreen'), ...screens);
export const inExercises = (...screens: Step[]) => inTab('BehavioralHealthStack', step('LandingPage'), ...screens);

type Target<Type extends DeepLinkTarget['type']> = Extract<DeepLinkTarget, { type: Type }>;
/**
 * Requires a place for each section, so a section added to the link types does not compile until
 * its table has it. `guide` is excluded because its place depends on an id.
 */
type Places<Type extends 'home' | 'community' | 'profile' | 'resources'> = Record<
  Exclude<Target<Type>['section'], 'guide' | undefined>,
  Place
>;

/**
 * Screens passed to `inHome` would lie inside the tab. The modals are appended after it instead,
 * which puts them on the root stack, over the tabs.
 */
const home: Places<'home'> = {
  'latest-from-your-groups': inHome(),
  'your-topic': inHome(),
  'adjacent-topic': inHome(),
  'new-at-mirravel': inHome(),
  'all-popular-groups': inHome(),
  'all-topics': [...inHome(), step('AllTopicsModal')],
  'select-your-group': [...inHome(), step('PickAGroupModal')],
};

const community: Places<'community'> = {
  'latest-from-your-groups': inCommunity(),
  'recommended-for-you': inCommunity(),
  'all-groups': inCommunity(step('AllGroupsScreen', { type: 'all' })),
  'new-groups': inCommunity(step('AllGroupsScreen', { type: 'new' })),
  'select-your-group': [...inCommunity(), step('PickAGroupModal')],
};

/**
 * Two sections span both levels: YourProfileScreen lies in the tab and the last screen on the root
 * stack above it, so closing that one reveals the profile being edited.
 */
const profile: Places<'profile'> = {
  main: inProfile(),
  'public-information': [...inProfile(step('YourProfileScreen')), step('PublicInformationScreen')],
  'topics-you-follow': [...inProfile(step('YourProfileScreen')), step('TopicsYouFollowScreen')],
  'your-groups': inProfile(step('YourGroupsScreen')),
  'your-activity': inProfile(step('YourActivityScreen')),
  notifications: inProfile(step('NotificationsScreen')),
};

const printables = (slug: string) => inResources(step('PrintableDownloadsScreen', { slug }));

const resources: Places<'resources'> = {
  main: inResources(),
  'behavior-coach': inResources(step('BehaviorCoachScreen')),
  'printable-downloads': printables('printable-downloads'),
  'back-to-school': printables('back-to-school'),
  pta: printables('pta'),
  'seasonal-resource-3': printables('seasonal-resource-3'),
  'seasonal-resource-4': printables('seasonal-resource-4'),
};

/**
 * The keys are plain strings because the module comes from a link and may be any text. Two survey
 * keys share one exercise, so the way back from route to key is not unique.
 */
const exercises = new Map<string, keyof typeof BehavioralHealthStackEnum>([
  [BHSurveyKey.MANAGING_OUTBURSTS, 'ManagingOutbursts'],
  [BHSurveyKey.CALM_DOWN, 'CalmingDown'],
  [BHSurveyKey.DECODING_BEHAVIOR, 'UnderstandingBehavior'],
  [BHSurveyKey.DECODING_BEHAVIOR_PRACTICE, 'UnderstandingBehavior'],
  [BHSurveyKey.BEHAVIOR_TRACKER, 'BehaviorTracker'],
]);

/**
 * No module opens the landing page, a known one its exercise above that page, and an unknown one
 * gives undefined. The target's `screenName` plays no part.
 */
function findExercise({ module }: Target<'bh'>) {
  if (!module) return inExercises();
  const name = exercises.get(module);
  return name && inExercises(step(name));
}

/** Links that always open the same routes. The others load something first, start a tool or have no screen. */
export type FixedTarget = Exclude<
  DeepLinkTarget,
  { type: 'group' | 'post' | 'comment' | 'topic' | 'storybook' | 'performance-test' }
>;

/** Nothing for an exercise that the app does not have. */
export function findPlace(target: FixedTarget): Place | undefined {
  switch (target.type) {
    case 'home':
      return target.section ? home[target.section] : inHome();
    case 'community':
      return target.section ? community[target.section] : inCommunity();
    case 'profile':
      return profile[target.section];
    case 'resources':
      // Guides have to be handled first: the table has no entry for them, and this check narrows
      // `section` to the keys that it does have.
      if (target.section !== 'guide') return resources[target.section];
      return inResources(step('ResourceGuideScreen', { id: target.topicId ?? '' }));
    case 'bh':
      return findExercise(target);
  }
}

/**
 * `Object.keys` is typed as plain strings. The cast holds because the tables are literals with
 * exactly the keys of their type.
 */
const keysOf = <Key extends string>(table: Record<Key, unknown>) => Object.keys(table) as Key[];

/** What links can name without an id, the tabs' own screens first. */
export const targetsWithoutId = (isProd: boolean): FixedTarget[] => [
  ...keysOf(home).map((section) => ({ type: 'home' as const, section })),
  ...keysOf(community).map((section) => ({ type: 'community' as const, section })),
  ...keysOf(profile).map((section) => ({ type: 'profile' as const, section })),
  ...keysOf(resources).map((section) => ({ type: 'resources' as const, section })),
  ...guideTargets(isProd),
  { type: 'bh' },
  ...[...exercises.keys()].map((module) => ({ type: 'bh' as const, module, screenName: 'home' })),
];

/**
 * Follows the last step down to the screen the user sees: `inHome()` leads to HomeScreen, the
 * place of `all-topics` to AllTopicsModal. Neither `steps` nor any `inside` on the way may be
 * empty, or it throws.
 */
export const frontOf = (steps: Step[]): Step => {
  const last = steps.at(-1)!;
  return last.inside ? frontOf(last.inside) : last;
};
