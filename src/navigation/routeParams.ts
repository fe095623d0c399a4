import type { BHMultiSelectAnswer, BHQuestionKey, BHSurveyKey, Flaggable, PostType } from '@/base/enums';
import type { BHModalsEnum, RouteName } from './routes';

type Response = { responseId?: number };
type TrackerLog = {
  responseId: number;
  questionKey: BHQuestionKey;
  pageNumber: number;
  isSingleSelect: boolean;
  options: BHMultiSelectAnswer[];
  surveyVersion?: number;
  prevResponses?: string;
};

/**
 * The parameters of each route; routes not listed here have none. Parameters with view records are added where the
 * record is defined: `declare module '@/navigation/routeParams' { interface RouteParams { … } }`.
 */
export interface RouteParams {
  // The root stack
  BehavioralHealthModals: {
    modal: keyof typeof BHModalsEnum;
    surveyKey?: BHSurveyKey;
    /** 1 (Monday) to 7 (Sunday), or only 0 for every day. */
    initialDayOfWeek?: number[];
    /** Milliseconds since 1970. */
    initialTime?: number;
    arrivedFromLog?: boolean;
    responseId?: number;
    reviewOf?: string;
  };
  CreateAPostScreen: { groupId: string; postType?: PostType; experiment?: string };
  /** `id`: "home" or a group's id. */
  FilterModal: { id: string };
  IntroductionPreviewScreen: { body: string; createdById: string };
  NoContentScreen: { screen: RouteName; serverError?: boolean };
  PickAGroupModal: { postType?: PostType };
  ReportConfirmScreen: { type: Flaggable };
  ReportScreen: { id: string; type: Flaggable };
  SearchScreen: {
    tab?: 'Post' | 'Group' | 'Topics';
    prevSearch?: string;
    row?: number;
    didGoBack?: boolean;
    noAutoFocus?: boolean;
  };
  Storybook: { lastStorybook?: string };
  WebviewScreen: { uri: string };

  // The tabs
  AllGroupsScreen: { type: 'all' | 'new' | 'popular' };
  GroupScreen: { groupId: string; threshold?: number; pending?: boolean };
  OtherProfile: { username: string };
  PollScreen: { pollId: string };
  PrintableDownloadsScreen: { slug: string };
  ResourceGuideScreen: { id: string };
  ResourcesGuideScreen: { id: string };
  ResourcesScreen: { topicId?: string };
  /** `selected`: 0 for posts, 1 for articles. */
  SavedContentScreen: { selected?: 0 | 1; postCount?: number; articleCount?: number };
  TopicScreen: { topicId: string };

  // Sign-in
  EmailSignInScreen: { transition?: 'no-anim' };
  JoinCommunityScreen: { transition?: 'no-anim' };

  // Onboarding
  OnboardingStackEnum_ChallengesMeOrChild: { isMeOrChild?: 'me' | 'child' };
  OnboardingStackEnum_CommunityGuidelinesScreen: { skippedNotifications?: boolean };
  OnboardingStackEnum_OnboardingProfileScreen: Record<'first_name' | 'last_name' | 'id', string>;

  // Exercises
  BehaviorLogDynamic: { questionKey: BHQuestionKey; responseId: number; pageNumber: number };
  BehaviorLogIntro: Response;
  BehaviorTips: Response;
  BehaviorTrackerLog: TrackerLog;
  BehaviorTrackerLogIntro: TrackerLog;
  BehaviorTrackerTips: Response;
  CalmingTips: Response;
  LogAnOutburstIntro: Response;
  OutburstTips: Response;
  PracticeQuestion: { questionKey: BHQuestionKey; responseId: number };
  PracticeTwo: Response;
  ReactionLogIntro: Response;
  TodaysSummary: Response;
  TodaysSummaryCalm: Response;
}

/** Tells a route to load its data again. */
type Common = { refetch?: boolean };

export type ParamsOf<Name extends RouteName> = (Name extends keyof RouteParams ? RouteParams[Name] : {}) & Common;

/** The last argument of `navigate`: optional if all of the route's parameters are. */
export type ParamsArgument<Name extends RouteName> =
  {} extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
