/**
 * Holds the route names as tables, one per navigator or group of screens, and derives from them
 * the `RouteName` type that navigation calls are checked against. `table` makes each name both key
 * and value; its `const` type parameter keeps the names as literals, and the cast restores them
 * after `Object.fromEntries`, which only knows strings. Tables are spread into one another where
 * tabs share screens. The functions at the end give the icon and label of a tab.
 */
const table = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Each in Name]: Each };

/**
 * The key and text of NewOnboardingStack differ, so use the table's value, not the key, as the
 * route name. Without `as const` that text would widen to `string`, and `RouteName` with it, so
 * that any text would pass as a route.
 */
export const RootSNEnum = {
  ...table('MainStack', 'OldOnboardingStack', 'AuthStack', 'ModalStack', 'SplashScreen'),
  NewOnboardingStack: 'RootSNEnum_NewOnboardingStack',
} as const;

/**
 * Like `table`, but the value gets a prefix: the key `TellUs` holds `OnboardingStackEnum_TellUs`.
 */
const onboardingSteps = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, `OnboardingStackEnum_${name}`])) as {
    readonly [Each in Name]: `OnboardingStackEnum_${Each}`;
  };

/**
 * Mixes prefixed names, plain ones and one whose text does not follow from its key. `RouteParams`
 * is keyed by the texts, so a renamed route must be renamed there too, or its parameters are no
 * longer typed.
 */
export const OnboardingStackEnum = {
  ...onboardingSteps(
    'CommunityGuidelinesScreen',
    'GroupSelectScreen',
    'IdentificationScreen',
    'OnboardingProfileScreen',
    'ChallengesMeOrChild',
    'IEPFiveOhFour',
    'IntroductionOnboardingScreen',
    'IntroductionPreviewOnboardingScreen',
    'StudentChallenges',
    'TellUs',
    'TopicsSelectionScreen',
    'LandingScreen',
  ),
  ...table('FindingConnectionsScreen', 'SuccessfulConnectionsScreen'),
  ConnectedNotifications: 'OnboardingStackEnum_ConnectedF1DScreen',
} as const;

/**
 * The text `MainStorybook` keeps this route apart from the `Storybook` of `ModalStackEnum`.
 */
const MainSNEnum = { ...table('Main', 'Home'), Storybook: 'MainStorybook' } as const;

/**
 * A new tab also needs an entry in `tabs` below, or it shows the fallback icon and label.
 */
export const MainTabSNEnum = table(
  'HomeStack',
  'CommunityStack',
  'ResourcesStack',
  'ProfileStack',
  'BehavioralHealthStack',
);

export const ModalStackEnum = table(
  'MemberProfileScreen',
  'ReportScreen',
  'ReportConfirmScreen',
  'WebviewScreen',
  'NotificationsAlertScreen',
  'TrackingScreen',
  'NoContentScreen',
  'Storybook',
  'PerformanceLogScreen',
  'StatsigOverrideScreen',
  'TurnOnNotificationsModal',
  'BehavioralHealthModals',
);

/** Not routes, but values of the parameter `modal` of "BehavioralHealthModals". */
export const BHModalsEnum = table(
  'ReminderModal',
  'DisclaimerModal',
  'BHRatingModal',
  'RatingModalAll',
  'FeatureIntro',
);

/**
 * Spread into the tables of four tabs, so one of these names alone does not tell which tab's stack
 * is meant.
 */
export const SharedStackEnum = table(
  'GroupScreen',
  'GroupInfoScreen',
  'GroupMembersScreen',
  'PopularTopicsScreen',
  'CreateAPostScreen',
  'EditAPostScreen',
  'PostScreen',
  'RepliesScreen',
  'OtherProfile',
  'StartAConversationModal',
  'PickAGroupModal',
  'AllGroupsScreen',
  'TopicScreen',
  'FilterModal',
  'RatingModal',
  'FeedbackModal',
  'IntroductionModal',
  'UpdateModal',
  'NotificationsScreen',
  'NotificationSettingsScreen',
  'AllTopicsModal',
  'IntroductionPreviewScreen',
  'TipPostScreen',
  'PollScreen',
  'RequestJoinScreen',
  'RestrictedModal',
  'MissYouModal',
  'SharedYourGroupsScreen',
  'ResourcesGuideScreen',
  'CuratedConversationsScreen',
  'CuratedConversationsCarousel',
);

/**
 * Needs no `as const`: `table` already returns literal types, and spreading keeps them.
 */
export const HomeStackEnum = {
  ...table('HomeScreen', 'MyGroupsScreen', 'SearchScreen', 'E5Stack'),
  ...SharedStackEnum,
};

/**
 * Not exported: like the other private tables, it serves only to add its names to `RouteName`.
 */
const CommunityStackEnum = { ...table('CommunityScreen', 'PopularGroupsScreen'), ...SharedStackEnum };

const ResourcesStackEnum = {
  ...table('ResourcesScreen', 'ResourceGuideScreen', 'BehaviorCoachScreen', 'PrintableDownloadsScreen'),
  ...SharedStackEnum,
};

const ProfileStackEnum = {
  ...table(
    'ProfileScreen',
    'SavedContentScreen',
    'YourGroupsScreen',
    'YourActivityScreen',
    'YourProfileScreen',
    'SettingsScreen',
    'PublicInformationScreen',
    'OldRoleScreen',
    'NewRoleScreen',
    'TopicsYouFollowScreen',
    'ManageAccountScreen',
    'FAQScreen',
    'ProfileCGuidelines',
    'ContactUsScreen',
    'PrivacyPolicyScreen',
    'TermsOfUseScreen',
    'ChangeEmailScreen',
    'ChangePasswordScreen',
    'DeleteAccountScreen',
  ),
  ...SharedStackEnum,
};

export const AuthStackEnum = table(
  'AuthWelcome',
  'BiometricsScreen',
  'EmailSignInScreen',
  'ForgotConfirmScreen',
  'ForgotScreen',
  'JoinCommunityScreen',
  'SignUpFirstScreen',
  'StorybookScreen',
);

/**
 * The `exercises` map in places.ts takes its values from these keys, so removing or renaming one
 * that it uses stops that file from compiling.
 */
export const BehavioralHealthStackEnum = table(
  'LandingPage',
  'ManagingOutbursts',
  'CalmingDown',
  'UnderstandingBehavior',
  'BehaviorTracker',
  'ParentingStyles',
  'SavedTips',
  'FeedbackModal',
);

/**
 * `Insights` also stands in `CalmingDownStackEnum` with the same text. `RouteName` holds it once,
 * so the type cannot tell the two screens apart.
 */
export const ManagingOutburstsStackEnum = table(
  'ManagingOutburstsHome',
  'PauseMethod',
  'ProjectCalm',
  'AskForSpace',
  'UseReadyToTalk',
  'StartTheConversation',
  'EncourageWithPraise',
  'LogAnOutburstIntro',
  'LogAnOutburstPageOne',
  'LogAnOutburstPageTwo',
  'LogAnOutburstPageThree',
  'OutburstHistory',
  'TodaysSummary',
  'Insights',
  'OutburstTips',
);

export const CalmingDownStackEnum = table(
  'CalmingDownHome',
  'CalmingDownHistory',
  'ShiftMethod',
  'StopAndLook',
  'HoneIn',
  'IdentifyYourThoughts',
  'FocusOnCalming',
  'TakeStock',
  'ReactionLogOne',
  'ReactionLogTwo',
  'ReactionLogThree',
  'ReactionLogFour',
  'ReactionLogFive',
  'ReactionLogIntro',
  'Insights',
  'TodaysSummaryCalm',
  'CalmingTips',
);

/**
 * BehaviorLogDynamic and PracticeQuestion cannot be opened without parameters: `RouteParams`
 * requires a question key and a response id for both, and a page number for the first.
 */
export const UnderstandingBehaviorStackEnum = table(
  'UnderstandingBehaviorHome',
  'BehaviorOutcome',
  'BehaviorLogIntro',
  'BehaviorLogOne',
  'BehaviorLogDynamic',
  'PracticeOne',
  'PracticeTwo',
  'PracticeQuestion',
  'PracticeAnswer',
  'PracticeResult',
  'BehaviorTips',
);

/**
 * BehaviorTrackerLogIntro and BehaviorTrackerLog take the same parameters, so the values given to
 * one also fit the other.
 */
export const BehaviorTrackerStackEnum = table(
  'BehaviorTrackerHome',
  'BehaviorTrackerLogIntro',
  'BehaviorTrackerLog',
  'BehaviorTrackerInsights',
  'BehaviorTrackerTodaysSummary',
  'BehaviorTrackerTips',
  'BehaviorTrackerHistory',
);

const ParentingStylesStackEnum = table('ParentingStylesHome');

/**
 * Takes the values, not the keys: for `RootSNEnum` the union contains
 * `RootSNEnum_NewOnboardingStack`. That is the text navigators know.
 */
type TextOf<Table> = Table[keyof Table];

/** All route names. */
export type RouteName =
  | TextOf<typeof RootSNEnum>
  | TextOf<typeof OnboardingStackEnum>
  | TextOf<typeof MainSNEnum>
  | TextOf<typeof MainTabSNEnum>
  | TextOf<typeof ModalStackEnum>
  | TextOf<typeof HomeStackEnum>
  | TextOf<typeof CommunityStackEnum>
  | TextOf<typeof ResourcesStackEnum>
  | TextOf<typeof ProfileStackEnum>
  | TextOf<typeof AuthStackEnum>
  | TextOf<typeof BehavioralHealthStackEnum>
  | TextOf<typeof ManagingOutburstsStackEnum>
  | TextOf<typeof CalmingDownStackEnum>
  | TextOf<typeof UnderstandingBehaviorStackEnum>
  | TextOf<typeof BehaviorTrackerStackEnum>
  | TextOf<typeof ParentingStylesStackEnum>;

/**
 * `Partial` makes each lookup possibly undefined, which forces the fallbacks below. The keys are
 * plain strings, so the compiler does not notice a tab that is missing or misspelt.
 */
const tabs: Partial<Record<string, { icon: string; name: string }>> = {
  HomeStack: { icon: 'home_tab', name: 'Home' },
  CommunityStack: { icon: 'community_tab', name: 'Community' },
  ResourcesStack: { icon: 'resources_tab', name: 'Resources' },
  ProfileStack: { icon: 'profile_tab', name: 'Profile' },
  BehavioralHealthStack: { icon: 'exercises', name: 'Exercises' },
};

/**
 * Takes any route name, not just tabs: `HomeStack` gives `home_tab`, and a name outside the table,
 * such as `PostScreen`, gives `close`.
 */
export const getIconFromRoute = (route: string) => tabs[route]?.icon ?? 'close';
export const getNameFromRoute = (route: string) => tabs[route]?.name ?? 'Unknown';
