import type { ComponentType } from 'react';
import type { RouteName } from './routes';

/**
 * The screens that are there, by feature; what leads to another one is not drawn.
 * Each feature's `screens.ts` gives their components, and compiles only when it gives just these. The names stand
 * apart from it because browsers load the components later.
 */
const builtRoutes = {
  app: ['FeedbackModal', 'RatingModal', 'TrackingScreen', 'UpdateModal', 'WebviewScreen'],
  auth: ['AuthStack', 'ChangeEmailScreen', 'ChangePasswordScreen'],
  community: ['CommunityScreen'],
  devtools: ['PerformanceLogScreen', 'StatsigOverrideScreen'],
  exercises: [
    'BehavioralHealthModals',
    'BehaviorTracker',
    'CalmingDown',
    'LandingPage',
    'ManagingOutbursts',
    'ParentingStyles',
    'SavedTips',
    'UnderstandingBehavior',
  ],
  groups: [
    'AllGroupsScreen',
    'GroupInfoScreen',
    'GroupMembersScreen',
    'GroupScreen',
    'RequestJoinScreen',
    'RestrictedModal',
    'SharedYourGroupsScreen',
    'YourGroupsScreen',
  ],
  home: ['CuratedConversationsScreen'],
  notifications: [
    'NotificationsAlertScreen',
    'NotificationsScreen',
    'NotificationSettingsScreen',
    'TurnOnNotificationsModal',
  ],
  onboarding: ['IntroductionModal', 'IntroductionPreviewScreen', 'NewRoleScreen', 'RootSNEnum_NewOnboardingStack'],
  posts: [
    'CreateAPostScreen',
    'EditAPostScreen',
    'PickAGroupModal',
    'PollScreen',
    'PostScreen',
    'RepliesScreen',
    'ReportConfirmScreen',
    'ReportScreen',
    'TipPostScreen',
  ],
  profile: [
    'DeleteAccountScreen',
    'ManageAccountScreen',
    'MemberProfileScreen',
    'MissYouModal',
    'OtherProfile',
    'ProfileScreen',
    'PublicInformationScreen',
    'SettingsScreen',
    'YourActivityScreen',
    'YourProfileScreen',
  ],
  resources: [
    'BehaviorCoachScreen',
    'PrintableDownloadsScreen',
    'ResourceGuideScreen',
    'ResourcesGuideScreen',
    'ResourcesScreen',
    'SavedContentScreen',
    'StartAConversationModal',
  ],
  search: ['FilterModal', 'SearchScreen'],
  topics: ['AllTopicsModal', 'TopicScreen', 'TopicsYouFollowScreen'],
} as const satisfies Record<string, readonly RouteName[]>;

type Feature = keyof typeof builtRoutes;
export type LaterRoute<Of extends Feature = Feature> = (typeof builtRoutes)[Of][number];

/** The components of a feature's screens. Each runs when it opens. */
export type ScreensOf<Of extends Feature = Feature> = { [Name in LaterRoute<Of>]: () => ComponentType };

export const laterRoutes: readonly RouteName[] = Object.values(builtRoutes).flat();
export const isLaterRoute = (name: RouteName): name is LaterRoute => laterRoutes.includes(name);

/** These load with the start of the app, or with its tabs. */
const firstRoutes: RouteName[] = ['SplashScreen', 'MainStack', 'HomeScreen', 'NoContentScreen', 'Storybook'];

export const isRouteBuilt = (name: RouteName) => isLaterRoute(name) || firstRoutes.includes(name);
