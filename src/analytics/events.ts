/*
 * Lists the event names and derives from the handlers which attributes each event accepts. The
 * values in the name table are matched against the handlers' keys, so changing a handler's `needs`
 * or field readers changes what callers may pass. The imports are types only, so using the names
 * doesn't load the handlers at run time.
 */
import type { AnalyticsEventHandlers } from './handlers/handlers';
import type { AttributesOf } from './handlers/attributesOf';
import type { SiteSection } from './siteSection';

/**
 * The values, not the property names, must match the handlers' keys, unusual spellings such as
 * 'onboarding_questionaire' included. Two properties may share a value: `CreatePost` and
 * `PostCreation` are the same event.
 */
export const MirravelEvents = {
  AccountCreation: 'account_creation',
  AccountLogin: 'account_login',
  AccountLogout: 'account_logout',
  AccountPreferences: 'account_preferences',
  AccountPreferencesOnboarding: 'account_preferences_onboarding',
  AccountPreferencesOnboardingTopics: 'account_preferences_onboarding_topics',
  AccountRefresh: 'account_refresh',
  Agreement: 'agreement',
  ApplicationError: 'application_error',
  ArticleClick: 'article_click',
  BehaviorTips: 'behavior_tips',
  Bookmark: 'bookmark',
  ChangeEmail: 'change_email',
  Click: 'click',
  CommentReply: 'comment_reply',
  CreatePost: 'post_creation',
  CuratedClick: 'curated_click',
  DeleteAccount: 'delete_account',
  DeletePost: 'delete_post',
  EditComment: 'edit_comment',
  EditPost: 'edit_post',
  EditReply: 'edit_reply',
  FollowTopic: 'follow_topic',
  GroupError: 'group_error',
  GroupJoin: 'group_join',
  GroupLeave: 'group_leave',
  GroupClick: 'group_click',
  GroupRequest: 'group_request',
  Impression: 'impression',
  IntroduceYourself: 'introduce_yourself',
  ModalTooltipImpression: 'modal_tooltip_impression',
  NoOp: 'no_op',
  NotificationRemoved: 'notification_removed',
  NotificationSet: 'notification_set',
  OnboardingComplete: 'onboarding_complete',
  OnboardingQuestionare: 'onboarding_questionaire',
  OnboardingShare: 'onboarding_share',
  OnboardingSurvey: 'onboarding_survey',
  OnbordingStart: 'onboarding_start',
  PostComment: 'post_comment',
  PostCreation: 'post_creation',
  PostImpression: 'post_impression',
  Reaction: 'reaction',
  Report: 'report',
  ResourceBegin: 'resource_begin',
  SavedImpression: 'saved_impression',
  Search: 'search',
  SearchImpression: 'search_impression',
  Share: 'share',
  SubscribeToGuide: 'subscribe_guide',
  TipsClick: 'tips_click',
  TopicClick: 'topic_click',
  TopicImpression: 'topic_impression',
  UnfollowTopic: 'unfollow_topic',
  UserBucketed: 'user_bucketed',
  UserBucketedAB: 'user_bucketed_ab',
  BHImpression: 'bh_impression',
} as const;
type EventName = (typeof MirravelEvents)[keyof typeof MirravelEvents];

type Handlers = typeof AnalyticsEventHandlers;
/**
 * Consulted only for names that aren't keys of the handlers. A name found in neither place takes
 * just `site_section`.
 */
type Unhandled = {
  application_error: { message: string };
  user_bucketed: { experiment_name: string; variant: string };
};

/** Each event takes only the attributes that reach the collector. `record` of `useRecord` adds the section. */
export type AnalyticsEvent = {
  /**
   * Indexing the mapped type by `EventName` turns it into a union that `event_type` tells apart.
   * For 'group_join', `group_id` is a required text because `needs` tests it, `email` is optional,
   * and `button_name` is refused because the handler sends a fixed one.
   */
  [Name in EventName]: { event_type: Name; site_section?: SiteSection } & (Name extends keyof Handlers
    ? AttributesOf<Handlers[Name]>
    : Name extends keyof Unhandled
      ? Unhandled[Name]
      : {});
}[EventName];
