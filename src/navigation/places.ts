import { BHSurveyKey } from '@/base/enums';
import type { DeepLinkTarget } from './deepLinks';
import type { ParamsArgument } from './routeParams';
import { RootSNEnum, type BehavioralHealthStackEnum, type MainTabSNEnum, type RouteName } from './routes';

/** A screen and what it is given; `inside` are the screens of its own navigator, the front one last. */
export type Step = { name: string; params?: object; inside?: Step[] };

/** What the root stack holds when a link has been opened. */
export type Place = Step[];

export const step = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): Step => ({ name, params });

const inTab = (tab: keyof typeof MainTabSNEnum, ...inside: Step[]): Place => [
  { name: RootSNEnum.MainStack, inside: [{ name: tab, inside }] },
];

export const inHome = (...screens: Step[]) => inTab('HomeStack', step('HomeScreen'), ...screens);
const inCommunity = (...screens: Step[]) => inTab('CommunityStack', step('CommunityScreen'), ...screens);
const inProfile = (...screens: Step[]) => inTab('ProfileStack', step('ProfileScreen'), ...screens);
const inResources = (...screens: Step[]) => inTab('ResourcesStack', step('ResourcesScreen'), ...screens);
export const inExercises = (...screens: Step[]) => inTab('BehavioralHealthStack', step('LandingPage'), ...screens);

type Target<Type extends DeepLinkTarget['type']> = Extract<DeepLinkTarget, { type: Type }>;
type Places<Type extends 'home' | 'community' | 'profile'> = Record<NonNullable<Target<Type>['section']>, Place>;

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

const profile: Places<'profile'> = {
  main: inProfile(),
  'public-information': [...inProfile(step('YourProfileScreen')), step('PublicInformationScreen')],
  'topics-you-follow': [...inProfile(step('YourProfileScreen')), step('TopicsYouFollowScreen')],
  'your-groups': inProfile(step('YourGroupsScreen')),
  'your-activity': inProfile(step('YourActivityScreen')),
  notifications: inProfile(step('NotificationsScreen')),
};

function findResources(target: Target<'resources'>): Place {
  if (target.section === 'main') return inResources();
  if (target.section === 'behavior-coach') return inResources(step('BehaviorCoachScreen'));
  if (target.section === 'guide') return inResources(step('ResourceGuideScreen', { id: target.topicId ?? '' }));
  return inResources(step('PrintableDownloadsScreen', { slug: target.section }));
}

const exercises = new Map<string, keyof typeof BehavioralHealthStackEnum>([
  [BHSurveyKey.MANAGING_OUTBURSTS, 'ManagingOutbursts'],
  [BHSurveyKey.CALM_DOWN, 'CalmingDown'],
  [BHSurveyKey.DECODING_BEHAVIOR, 'UnderstandingBehavior'],
  [BHSurveyKey.DECODING_BEHAVIOR_PRACTICE, 'UnderstandingBehavior'],
  [BHSurveyKey.BEHAVIOR_TRACKER, 'BehaviorTracker'],
]);

function findExercise({ module }: Target<'bh'>): Place {
  if (!module) return inExercises();
  const name = exercises.get(module);
  if (!name) throw new Error(`There is no exercise "${module}"`);
  return inExercises(step(name));
}

/** What a link names, apart from what must be loaded first, starts something else or has no screen. */
export type FixedTarget = Exclude<
  DeepLinkTarget,
  { type: 'post' | 'comment' | 'topic' | 'storybook' | 'performance-test' }
>;

export function findPlace(target: FixedTarget): Place {
  switch (target.type) {
    case 'group':
      return inHome(step('GroupScreen', { groupId: target.groupId }));
    case 'home':
      return target.section ? home[target.section] : inHome();
    case 'community':
      return target.section ? community[target.section] : inCommunity();
    case 'profile':
      return profile[target.section];
    case 'resources':
      return findResources(target);
    case 'bh':
      return findExercise(target);
  }
}

export const frontOf = (steps: Step[]): Step => {
  const last = steps.at(-1)!;
  return last.inside ? frontOf(last.inside) : last;
};
