/*
 * Gives the GraphQL API its TypeScript shapes: scalars and inputs, then fragments and, for the
 * operations, their variables and results. It holds no runtime code, as the enums come in by
 * import type and the rest are type aliases. Results are built by intersecting fragments, so a
 * field added to TopicFragment reaches the queries that include it and the mappers that take it.
 * Objects, fields and list entries from the server may mostly be null, with ids as the usual
 * exception, so readers narrow step by step.
 */
import type { AnnouncementFilterArgsRefValueInputType } from '@/base/enums';
import type { AnnouncementFilterArgsType } from '@/base/enums';
import type { AnnouncementStatus } from '@/base/enums';
import type { BHComingSoonFeatures } from '@/base/enums';
import type { BHHomeFeedType } from '@/base/enums';
import type { BHMulitpleChoiceAnswer } from '@/base/enums';
import type { BHMultiSelectAnswer } from '@/base/enums';
import type { BHPageKey } from '@/base/enums';
import type { BHQuestionKey } from '@/base/enums';
import type { BHResultKey } from '@/base/enums';
import type { BHSurveyKey } from '@/base/enums';
import type { BHTipKey } from '@/base/enums';
import type { CacheControlScope } from '@/base/enums';
import type { ChildGrade } from '@/base/enums';
import type { ClassGrade } from '@/base/enums';
import type { Commentable } from '@/base/enums';
import type { CustomSortParam } from '@/base/enums';
import type { DemographicRole } from '@/base/enums';
import type { Diagnoses } from '@/base/enums';
import type { Diagnosis } from '@/base/enums';
import type { EducationLevel } from '@/base/enums';
import type { FlagReasons } from '@/base/enums';
import type { FlagResolution } from '@/base/enums';
import type { Flaggable } from '@/base/enums';
import type { GradeLevel } from '@/base/enums';
import type { GroupPinnedItemInputType } from '@/base/enums';
import type { GroupType } from '@/base/enums';
import type { HasIEP } from '@/base/enums';
import type { HereForSelfDetailsAge } from '@/base/enums';
import type { HomeFeedJourneyEnum } from '@/base/enums';
import type { HowCanJorivaHelp } from '@/base/enums';
import type { HubContentType } from '@/base/enums';
import type { ImageFormat } from '@/base/enums';
import type { ImageResizeFocus } from '@/base/enums';
import type { ImageResizeStrategy } from '@/base/enums';
import type { Interest } from '@/base/enums';
import type { Locale } from '@/base/enums';
import type { NewHomeFeedJourneyEnum } from '@/base/enums';
import type { NotificationSourceType } from '@/base/enums';
import type { NotificationSubjectType } from '@/base/enums';
import type { NotificationType } from '@/base/enums';
import type { PostFilter } from '@/base/enums';
import type { PostType } from '@/base/enums';
import type { PushBracket } from '@/base/enums';
import type { ReactionInputSubjectType } from '@/base/enums';
import type { ReactionType } from '@/base/enums';
import type { RichBodyTaggedObjectInputType } from '@/base/enums';
import type { ServiceId } from '@/base/enums';
import type { SpecialGroupType } from '@/base/enums';
import type { Status } from '@/base/enums';
import type { Struggle } from '@/base/enums';
import type { Subscribable } from '@/base/enums';
import type { UserClassification } from '@/base/enums';
import type { UserDeviceTokenPlatform } from '@/base/enums';
import type { UserEmotionType } from '@/base/enums';
import type { UserNotificationPreferencesEmailFrequency } from '@/base/enums';
import type { UserReferralSource } from '@/base/enums';
import type { UserRole } from '@/base/enums';
import type { WhyJoriva } from '@/base/enums';
/**
 * Adds null but not undefined, so a property typed with it alone still has to be given: { note:
 * null } compiles where {} does not, unless the key is also marked with a question mark.
 */
export type Maybe<T> = T | null;
/**
 * An input field usually combines this with a question mark, which leaves three cases: a value,
 * null, and left out. GraphQL tells the last two apart: a variable that is left out can take the
 * operation's default, while an explicit null is passed on as null.
 */
export type InputMaybe<T> = Maybe<T>;
/**
 * Copies the keys of T one by one and keeps their optional marks. With { [key: string]: never } as
 * T no property can hold a value, which is how an operation without variables is written.
 */
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/**
 * Takes K out of T and puts it back as optional and nullable: for { id: string; name: string } and
 * 'name', id stays as it was and name may be a string, null or absent. Without Omit, the
 * intersection with the original would keep name required.
 */
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
/**
 * The keys of K stay required here and just become nullable: in the example of MakeOptional, name
 * has to be given, though null will do.
 */
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
/**
 * The result has the keys of K and drops the others of T. Such a key may be left out or undefined,
 * but can hold no real value.
 */
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
/**
 * Either the whole of T, or an object in which just the fragment name and the type name can have a
 * value. The other keys turn into optional never, so a value in one of them means that the full T
 * is there.
 */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * Ids are text in both directions, even when they look like numbers. Operations that declare Int
   * for an id, such as SaveTipMutation, take a number instead.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * TypeScript has one number type for Int and Float, so 1.5 compiles for an Int, but GraphQL
   * refuses it when the request is checked.
   */
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** A number, or how often each choice was taken, the most frequent first. */
  BHAggregate: { input: number | { value?: string | null; count?: number | null }[]; output: number | { value?: string | null; count?: number | null }[]; }
  /** One answer, or several of a question that takes more than one choice. */
  BHAnswer: { input: string | string[]; output: string | string[]; }
  /** A date and time as ISO 8601 text. */
  DateTime: { input: string; output: string; }
  /** How often each reaction was given, by the names of ReactionType. */
  ReactionCounts: { input: Partial<Record<ReactionType, number>>; output: Partial<Record<ReactionType, number>>; }
  /** A file of a GraphQL multipart request. */
  Upload: { input: unknown; output: unknown; }
};

/**
 * What came in by import type goes out as a type alone: a name taken from here can stand in a type
 * position but not in an expression. The re-exports below follow the same rule.
 */
export { AnnouncementFilterArgsRefValueInputType };

export { AnnouncementFilterArgsType };

export { AnnouncementStatus };

export { BHComingSoonFeatures };

export { BHHomeFeedType };

export { BHMulitpleChoiceAnswer };

export { BHMultiSelectAnswer };

export { BHPageKey };

export { BHQuestionKey };

export { BHResultKey };

export { BHSurveyKey };

/**
 * One answer as it is sent. Both fields are required, whereas the key and answer read back through
 * BHSurveyPageFragment may be null, so they can't be copied from there without a check.
 */
export type BHSurveyResponseItem = {
  key: BHQuestionKey;
  /**
   * One text, whereas question_summary in BHSurveySummaryFragment may give the answer back as a
   * list.
   */
  response: Scalars['String']['input'];
};

export type BHSurveyResponseList = {
  /**
   * An empty list compiles, so the caller has to check that there is an answer to send. The
   * response that the answers belong to is named beside this input, by response_id.
   */
  responses: Array<BHSurveyResponseItem>;
};

export { BHTipKey };

export type BHTipNoteInput = {
  note?: InputMaybe<Scalars['String']['input']>;
};

export { CacheControlScope };

/** Either diagnoses or struggles. */
export type ChallengesInput = {
  /**
   * The type does not enforce the choice: both fields, or neither, compile. Whoever builds the
   * object has to keep to one.
   */
  diagnoses?: InputMaybe<Array<Diagnosis>>;
  struggles?: InputMaybe<Array<Struggle>>;
};

export type ChangeEmailInput = {
  email: Scalars['String']['input'];
};

export { ChildGrade };

export { ClassGrade };

/**
 * Names its place by parentId together with parentType, as an id alone is a string that doesn't
 * say what kind of thing it belongs to. For a reply, the parent is itself a comment.
 */
export type CommentInput = {
  body?: InputMaybe<Scalars['String']['input']>;
  parentId: Scalars['ID']['input'];
  parentType: Commentable;
  /**
   * Required while body is optional, so the text has to be given as pieces; an empty list still
   * satisfies the type.
   */
  rich_body: Array<RichBodyInput>;
};

export { Commentable };

/**
 * Has the same five flags that CurrentUserFragment reads under core_action_progress. As they are
 * optional, a caller can send just the one that changed, such as { post_created: true }.
 */
export type CoreActionProgressInput = {
  comment_created?: InputMaybe<Scalars['Boolean']['input']>;
  core_progress_viewed?: InputMaybe<Scalars['Boolean']['input']>;
  post_created?: InputMaybe<Scalars['Boolean']['input']>;
  reaction_created?: InputMaybe<Scalars['Boolean']['input']>;
  resource_center_viewed?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * With choices [A, B, C], picking C gives votes [2]. The type doesn't keep a place within the
 * number of choices, and dropping null entries from the list before counting would shift the
 * places.
 */
export type CreateAssessmentResponseInput = {
  /** The places of the chosen answers, from 0. */
  votes: Array<Scalars['Int']['input']>;
};

export { CustomSortParam };

/**
 * The role is the one required part. The details for three roles sit in separate optional fields
 * that the type does not tie to it, so the code that fills this has to choose the field that fits.
 */
export type DemographicInput = {
  educator?: InputMaybe<EducatorInput>;
  here_for_self?: InputMaybe<HereForSelfInput>;
  interests?: InputMaybe<Array<Interest>>;
  parent_or_caregiver?: InputMaybe<ParentOrCaregiverInput>;
  role: DemographicRole;
};

export { DemographicRole };

export { Diagnoses };

export { Diagnosis };

export type DismissUserAnnouncementInput = {
  announcement_id: Scalars['ID']['input'];
};

export { EducationLevel };

/**
 * Takes struggles alone for the students, where HereForSelfInput and ParentOrCaregiverInput take a
 * ChallengesInput, which has room for diagnoses too.
 */
export type EducatorInput = {
  class_grade?: InputMaybe<ClassGrade>;
  students_challenges?: InputMaybe<Array<Struggle>>;
  zip_code?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Pairs the id with its kind, since ids of different kinds are plain strings that the compiler
 * can't tell apart. The reason is required, the description is not.
 */
export type FlagInput = {
  description?: InputMaybe<Scalars['String']['input']>;
  reason: FlagReasons;
  subjectId: Scalars['ID']['input'];
  subjectType: Flaggable;
};

export { FlagReasons };

export { FlagResolution };

export { Flaggable };

export { GradeLevel };

export { GroupPinnedItemInputType };

export { GroupType };

export { HasIEP };

export { HereForSelfDetailsAge };

/**
 * Close to ParentOrCaregiverInput, but with an age instead of a child's grade and without has_iep.
 * The field is called challenges here and childs_challenges there, though both have the same type.
 */
export type HereForSelfInput = {
  age?: InputMaybe<HereForSelfDetailsAge>;
  challenges?: InputMaybe<ChallengesInput>;
  how_can_joriva_help?: InputMaybe<Array<HowCanJorivaHelp>>;
  why_joriva?: InputMaybe<WhyJoriva>;
  zip_code?: InputMaybe<Scalars['String']['input']>;
};

export { HomeFeedJourneyEnum };

export { HowCanJorivaHelp };

export { HubContentType };

export { ImageFormat };

export { ImageResizeFocus };

export { ImageResizeStrategy };

/**
 * The sizes and the quality are texts while cornerRadius is a number, so a computed width has to
 * be turned into text first: 320 does not compile, '320' does.
 */
export type ImageTransform = {
  backgroundColor?: InputMaybe<Scalars['String']['input']>;
  cornerRadius?: InputMaybe<Scalars['Int']['input']>;
  format?: InputMaybe<ImageFormat>;
  height?: InputMaybe<Scalars['String']['input']>;
  quality?: InputMaybe<Scalars['String']['input']>;
  resizeFocus?: InputMaybe<ImageResizeFocus>;
  resizeStrategy?: InputMaybe<ImageResizeStrategy>;
  width?: InputMaybe<Scalars['String']['input']>;
};

export { Interest };

/**
 * The tags are plain strings, so the compiler does not catch a wrong one. IntroductionPostQuery
 * reads the same three lists back with entries that may be null; those have to be dropped before
 * such a list is sent again.
 */
export type IntroTagsInput = {
  classifications?: InputMaybe<Array<Scalars['String']['input']>>;
  ltds?: InputMaybe<Array<Scalars['String']['input']>>;
  topics?: InputMaybe<Array<Scalars['String']['input']>>;
};

export { Locale };

export { NewHomeFeedJourneyEnum };

export { NotificationSourceType };

export { NotificationSubjectType };

export { NotificationType };

/**
 * Of these fields AllUserResultFragment reads back childs_grade alone under parent_or_caregiver,
 * so a form can't be refilled in full from the result of an update.
 */
export type ParentOrCaregiverInput = {
  childs_challenges?: InputMaybe<ChallengesInput>;
  childs_grade?: InputMaybe<ChildGrade>;
  has_iep?: InputMaybe<HasIEP>;
  how_can_joriva_help?: InputMaybe<Array<HowCanJorivaHelp>>;
  why_joriva?: InputMaybe<WhyJoriva>;
  zip_code?: InputMaybe<Scalars['String']['input']>;
};

export { PostFilter };

/**
 * A new post needs its group, type and rich_body, while the title may be left out. There is no
 * plain body as in UpdatePostInput, so the text goes into the pieces.
 */
export type PostInput = {
  /**
   * Sent as an address alone; a post that is read has a UrlPreview object under the same name.
   */
  featured_url?: InputMaybe<Scalars['String']['input']>;
  group: Scalars['ID']['input'];
  rich_body: Array<RichBodyInput>;
  title?: InputMaybe<Scalars['String']['input']>;
  type: PostType;
};

export { PostType };

export { PushBracket };

/**
 * The fragments hold current_user_reaction as a single object, so a reader sees at most one
 * reaction of the user on a subject, even though reaction_rollup counts several types.
 */
export type ReactionInput = {
  subject: Scalars['ID']['input'];
  subjectType: ReactionInputSubjectType;
  type: ReactionType;
};

export { ReactionInputSubjectType };

export { ReactionType };

/**
 * No reaction type is sent: the subject and its kind are enough to find the user's reaction.
 */
export type RemoveReactionInput = {
  subject: Scalars['ID']['input'];
  subjectType: ReactionInputSubjectType;
};

/**
 * A text is a list of such pieces in their order. A tag is sent as tagged_object with an id and a
 * type, but comes back in RichBodyFragment as tagged_object2 with names, so an edit that sends a
 * loaded text again has to convert one into the other.
 */
export type RichBodyInput = {
  content: Scalars['String']['input'];
  tagged_object?: InputMaybe<RichBodyTaggedObjectInput>;
};

export type RichBodyTaggedObjectInput = {
  id: Scalars['ID']['input'];
  type: RichBodyTaggedObjectInputType;
};

export { RichBodyTaggedObjectInputType };

export type SendAppFeedbackInput = {
  feedback: Scalars['String']['input'];
};

export { ServiceId };

export { SpecialGroupType };

export { Status };

export { Struggle };

/**
 * The body is one plain text, not a list of pieces as in PostInput, and no group is named. The
 * mutation still answers with an ordinary post.
 */
export type SubmitIntroductionInput = {
  body: Scalars['String']['input'];
  intro_tags?: InputMaybe<IntroTagsInput>;
};

export { Subscribable };

/**
 * Has no parent fields, so an edit can't move a comment elsewhere. Both texts are optional and {}
 * compiles, so the caller has to make sure that there is a change to send.
 */
export type UpdateCommentInput = {
  body?: InputMaybe<Scalars['String']['input']>;
  rich_body?: InputMaybe<Array<RichBodyInput>>;
};

/**
 * The group and featured_url have no place here, so they can't be changed through it. In GraphQL
 * title: null and no title at all are different inputs; leave a field out if it is to stay as it
 * is.
 */
export type UpdatePostInput = {
  body?: InputMaybe<Scalars['String']['input']>;
  rich_body?: InputMaybe<Array<RichBodyInput>>;
  title?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<PostType>;
};

export { UserClassification };

export type UserDeviceTokenInput = {
  platform?: InputMaybe<UserDeviceTokenPlatform>;
  token: Scalars['String']['input'];
};

export { UserDeviceTokenPlatform };

export { UserEmotionType };

/**
 * Made for partial updates: no field is required, and {} compiles. A loaded user can't be sent
 * back whole, since CurrentUserFragment has fields, such as email and picture, that this input
 * does not take.
 */
export type UserInput = {
  bio?: InputMaybe<Scalars['String']['input']>;
  core_action_progress?: InputMaybe<CoreActionProgressInput>;
  demographic?: InputMaybe<DemographicInput>;
  dismissed_location_group_recommendation_modal?: InputMaybe<Scalars['Boolean']['input']>;
  first_name?: InputMaybe<Scalars['String']['input']>;
  has_submitted_rating?: InputMaybe<Scalars['Boolean']['input']>;
  is_onboarding_complete?: InputMaybe<Scalars['Boolean']['input']>;
  last_name?: InputMaybe<Scalars['String']['input']>;
  notification_preferences?: InputMaybe<UserNotificationPreferencesInput>;
  /**
   * The entries may not be null here, but UserRatingQuery types them as nullable, so a list read
   * there has to be filtered before it is sent back with a new time added.
   */
  prompted_for_rating_at?: InputMaybe<Array<Scalars['DateTime']['input']>>;
  pronouns?: InputMaybe<Scalars['String']['input']>;
  zip_code?: InputMaybe<Scalars['String']['input']>;
};

export { UserNotificationPreferencesEmailFrequency };

/**
 * Covers fewer settings than can be read: UserNotificationPreferencesFragment also has email and
 * email_frequency, which can't be sent through this type.
 */
export type UserNotificationPreferencesInput = {
  push?: InputMaybe<Scalars['Boolean']['input']>;
  show_announcements?: InputMaybe<Scalars['Boolean']['input']>;
  show_comments_and_replies?: InputMaybe<Scalars['Boolean']['input']>;
  show_expert_activity?: InputMaybe<Scalars['Boolean']['input']>;
  show_group_activity?: InputMaybe<Scalars['Boolean']['input']>;
};

export { UserReferralSource };

export { UserRole };

export { WhyJoriva };

/**
 * Both are required strings, so swapping the old and the new password still compiles; just the
 * names keep them apart.
 */
export type ChangePasswordWithPasswordInput = {
  new_password: Scalars['String']['input'];
  old_password: Scalars['String']['input'];
};

/**
 * Fields other than id may be null, start_at and end_at included, so a check of the period has to
 * handle null at either end. The times are ISO 8601 texts and need parsing before they are used in
 * arithmetic.
 */
export type UserAnnouncementFragment = { __typename?: 'UserAnnouncement', id: string, title: string | null, body: string | null, hero_img: string | null, cta_caption: string | null, cta_url: string | null, start_at: string | null, end_at: string | null, created_at: string | null, updated_at: string | null };

/**
 * With never as the value type, a call such as { limit: 5 } does not compile.
 */
export type HomeAnnouncementsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * null can stand for the user, the page, the list and a single entry, so the first title is read
 * as currentUser?.announcements?.items?.[0]?.title. A null list and an empty one are different
 * answers.
 */
export type HomeAnnouncementsQuery = { __typename?: 'Query', currentUser: { __typename?: 'User', id: string, announcements: { __typename?: 'UserAnnouncementPage', skip: number | null, limit: number | null, count: number | null, total: number | null, items: Array<(
        { __typename?: 'UserAnnouncement' }
        & UserAnnouncementFragment
      ) | null> | null } | null } | null };

/**
 * Takes an id and, inside input, an announcement_id. Both are strings to the compiler, so it does
 * not notice when the two are swapped.
 */
export type DismissAnnouncementsMutationVariables = Exact<{
  id: Scalars['ID']['input'];
  input: DismissUserAnnouncementInput;
}>;


/**
 * The answer is a flag that may be null, so test for true rather than for not false. A list loaded
 * earlier still has the dismissed entry until the caller removes it or fetches again.
 */
export type DismissAnnouncementsMutation = { __typename?: 'Mutation', dismissUserAnnouncement: boolean | null };

/**
 * A part may have a title without a body or the reverse, so the two need separate checks when the
 * parts are shown.
 */
export type TermsOfServiceFragment = { __typename?: 'TermsOfService', id: string, title: string | null, parts: Array<{ __typename?: 'TermsOfServicePart', title: string | null, body: string | null } | null> | null };

export type TermsOfServiceQueryVariables = Exact<{
  serviceId: ServiceId;
}>;


export type TermsOfServiceQuery = { __typename?: 'Query', termsOfService: (
    { __typename?: 'TermsOfService' }
    & TermsOfServiceFragment
  ) | null };

export type AppStoreVersionQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both stores come in one answer, and the caller picks by platform. Versions are texts, and
 * comparing them as such goes wrong: '1.10.0' sorts before '1.9.0', so they have to be compared
 * number by number.
 */
export type AppStoreVersionQuery = { __typename?: 'Query', currentAppStoreVersions: { __typename?: 'AppStoreVersions', apple_appstore: string | null, google_play: string | null } | null };

export type SendAppFeedbackMutationVariables = Exact<{
  feedback: SendAppFeedbackInput;
}>;


export type SendAppFeedbackMutation = { __typename?: 'Mutation', sendAppFeedback: boolean | null };

export type ArticleQueryVariables = Exact<{
  articleId: Scalars['ID']['input'];
}>;


export type ArticleQuery = { __typename?: 'Query', article: (
    { __typename?: 'Article' }
    & ArticleFragment
  ) | null };

/**
 * Both are optional, so {} leaves the page to the defaults. To load further, skip counts the
 * entries already fetched: after two pages of 20 it is 40.
 */
export type SavedArticlesQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * The page has neither total nor count, so the answer doesn't state where the list ends; a page
 * shorter than the limit is the sign that is left.
 */
export type SavedArticlesQuery = { __typename?: 'Query', savedArticles: { __typename?: 'ArticlePage', items: Array<(
      { __typename?: 'Article' }
      & ArticleFragment
    ) | null> | null } | null };

export type NewAtMirravelQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The query takes no variables, so a caller can't ask for a next page; skip and limit tell which
 * part was returned.
 */
export type NewAtMirravelQuery = { __typename?: 'Query', newAtMirravel: { __typename?: 'ArticlePage', skip: number | null, limit: number | null, items: Array<(
      { __typename?: 'Article' }
      & ArticleFragment
    ) | null> | null } | null };

/**
 * Declared as String, where BookmarkPostMutationVariables has ID. TypeScript sees a string in both
 * cases, but the GraphQL operation has to name the type that the schema accepts.
 */
export type BookmarkArticleMutationVariables = Exact<{
  id: Scalars['String']['input'];
}>;


/**
 * Brings the id together with the bookmark, which is enough to update the saved state of a loaded
 * article without fetching it again.
 */
export type BookmarkArticleMutation = { __typename?: 'Mutation', bookmarkArticle: { __typename?: 'Article', id: string, bookmark: { __typename?: 'Bookmark', created_at: string | null } | null } | null };

export type UnbookmarkArticleMutationVariables = Exact<{
  id: Scalars['String']['input'];
}>;


export type UnbookmarkArticleMutation = { __typename?: 'Mutation', bookmarkArticle: { __typename?: 'Article', id: string, bookmark: { __typename?: 'Bookmark', created_at: string | null } | null } | null };

/**
 * Holds no id or title: ArticleFragment adds them under these names and FeedArticleFragment as
 * maybeId and maybeTitle. Code that receives just these details can't tell which article they
 * belong to.
 */
export type ArticleDetailsFragment = { __typename?: 'Article', slug: string | null, url: string | null, headerImage: { __typename?: 'Image', url: string | null } | null, bookmark: { __typename?: 'Bookmark', created_at: string | null } | null };

/**
 * The saved state is an object here, bookmark with its created_at or null, whereas
 * PostDetailsFragment has the flag isBookmarked.
 */
export type ArticleFragment = (
  { __typename?: 'Article', id: string, title: string | null }
  & ArticleDetailsFragment
);

export type CommentQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type CommentQuery = { __typename?: 'Query', comment: (
    { __typename?: 'Comment' }
    & SimplifiedCommentFragment
  ) | null };

export type CommentsOnPostQueryVariables = Exact<{
  postId: Scalars['ID']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  /**
   * Takes one status or a list, since GraphQL wraps a lone value into a list of one. The same form
   * is used by the other queries that filter by status.
   */
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * Comparing the entries loaded so far with total shows whether more remain: with 20 loaded out of
 * 45, the next request has skip 20 and 25 are left. total may be null, so the comparison needs a
 * fallback.
 */
export type CommentsOnPostQuery = { __typename?: 'Query', post: { __typename?: 'Post', id: string, comments: { __typename?: 'CommentPage', skip: number | null, limit: number | null, count: number | null, total: number | null, items: Array<(
        { __typename?: 'Comment' }
        & SimplifiedCommentFragment
      ) | null> | null } | null } | null };

export type RepliesOnCommentQueryVariables = Exact<{
  id: Scalars['ID']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * Reaches the replies through their parent comment and brings the picture of its author along.
 * Unlike CommentsOnPostQuery, the page has a total but no count.
 */
export type RepliesOnCommentQuery = { __typename?: 'Query', comment: { __typename?: 'Comment', id: string, created_by2: { __typename?: 'UserPublicProfile', id: string, picture: string | null } | null, comments: { __typename?: 'CommentPage', skip: number | null, limit: number | null, total: number | null, items: Array<(
        { __typename?: 'Comment' }
        & SimplifiedCommentFragment
      ) | null> | null } | null } | null };

export type CreateCommentMutationVariables = Exact<{
  comment: CommentInput;
}>;


/**
 * The new comment comes in the same fragment that the comment lists use, so it can be put into a
 * loaded list as it is. null means that there is nothing to insert.
 */
export type CreateCommentMutation = { __typename?: 'Mutation', createComment: (
    { __typename?: 'Comment' }
    & SimplifiedCommentFragment
  ) | null };

/**
 * id names the comment and input holds its new text. The result is the comment anew, so is_edited
 * and updated_at can be taken from it rather than set by hand.
 */
export type UpdateCommentMutationVariables = Exact<{
  id: Scalars['ID']['input'];
  input: UpdateCommentInput;
}>;


export type UpdateCommentMutation = { __typename?: 'Mutation', updateComment: (
    { __typename?: 'Comment' }
    & SimplifiedCommentFragment
  ) | null };

export type RemoveCommentMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Removing, hiding and restoring a comment answer with a nullable flag alone. The caller has to
 * remember which comment was meant, and its new status is not part of the answer.
 */
export type RemoveCommentMutation = { __typename?: 'Mutation', removeComment: boolean | null };

export type HideCommentMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type HideCommentMutation = { __typename?: 'Mutation', hideComment: boolean | null };

export type RestoreCommentMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type RestoreCommentMutation = { __typename?: 'Mutation', restoreComment: boolean | null };

/**
 * created_by2 is an id alone, so showing the author takes a further lookup, such as
 * UserSimplifiedQuery. comments.total gives the number of replies without loading them.
 * reaction_rollup is partial: a type without an entry reads as undefined, so use ?? 0. The parent
 * is one of four kinds, told apart by its __typename, which is required there.
 */
export type SimplifiedCommentFragment = { __typename?: 'Comment', id: string, body: string | null, reaction_rollup: Partial<Record<ReactionType, number>> | null, status: Status | null, is_edited: boolean | null, created_at: string | null, updated_at: string | null, parent_type: Commentable | null, current_user_reaction: { __typename?: 'Reaction', type: ReactionType | null } | null, comments: { __typename?: 'CommentPage', total: number | null } | null, created_by2: { __typename?: 'UserPublicProfile', id: string } | null, rich_body: Array<(
    { __typename?: 'RichBodyElement' }
    & RichBodyFragment
  ) | null> | null, parent:
    | { __typename: 'Assessment', id: string }
    | { __typename: 'Comment', id: string }
    | { __typename: 'Post', id: string }
    | { __typename: 'Prompt', id: string }
   | null };

/**
 * Has two ids: id belongs to this entry and post.id to the post behind it, so opening the post
 * takes the second, after a null check. status and deleted are separate fields, and the type does
 * not keep them in agreement.
 */
export type TopConversationFragment = { __typename?: 'TopConversations', top_conversation_title: string | null, id: string, num_comments: number | null, has_expert_engagement: boolean | null, status: Status | null, deleted: boolean | null, post: { __typename?: 'Post', id: string } | null };

/**
 * Has maybeId and maybeTitle where PostFragment has id and title, so it can't be passed as a
 * PostFragment without renaming them. Besides the flag has_expert_engagement it lists the experts
 * who commented, with null entries possible.
 */
export type FeedPostFragment = (
  { __typename?: 'Post', maybeId: string, maybeTitle: string | null, bookmark: { __typename?: 'Bookmark', created_at: string | null } | null, experts_commented: Array<(
    { __typename?: 'UserPublicProfile' }
    & UserPublicSimplifiedFragment
  ) | null> | null }
  & PostDetailsFragment
);

/**
 * num_reactions stands beside the reaction_rollup of PromptDetailsFragment. Both may be null, and
 * a caller that changes one after a reaction has to change the other too.
 */
export type FeedPromptFragment = (
  { __typename?: 'Prompt', num_reactions: number | null, maybeId: string, maybeTitle: string | null }
  & PromptDetailsFragment
);

/**
 * Posts, prompts and articles in the feed can be keyed alike by maybeId, but FeedGuideFragment has
 * a plain id, so a mixed list needs a step that picks the right one.
 */
export type FeedArticleFragment = (
  { __typename?: 'Article', maybeId: string, maybeTitle: string | null }
  & ArticleDetailsFragment
);

/**
 * Brings its own colours, picture address and link. Everything but the id is nullable, so the
 * colours and texts need a fallback when a guide is drawn.
 */
export type FeedGuideFragment = { __typename?: 'JorivaGuide101', id: string, title: string | null, description: string | null, cta: string | null, link: string | null, svgUrl: string | null, backgroundColor: string | null, borderColor: string | null };

export type TopConversationsQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


export type TopConversationsQuery = { __typename?: 'Query', topConversations: { __typename?: 'TopConversationsList', items: Array<(
      { __typename?: 'TopConversations' }
      & TopConversationFragment
    ) | null> | null } | null };

/**
 * userId is declared as String and not as ID. feed can be left out, and meta.feed in the result
 * then tells which one was returned.
 */
export type NewHomeFeedQueryVariables = Exact<{
  userId: Scalars['String']['input'];
  feed?: InputMaybe<NewHomeFeedJourneyEnum>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * Largely a list of references: articles, posts and prompts come as maybeId alone, so their
 * contents have to be loaded separately, while a guide brings its contents along. Narrow by
 * __typename, which is required here, before reading further. The key is maybeId for Article, Post
 * and Prompt, and id for the other kinds.
 */
export type NewHomeFeedQuery = { __typename?: 'Query', homeFeedApi: { __typename?: 'HomeFeedApiResult', meta: { __typename?: 'HomeFeedMeta', feed: NewHomeFeedJourneyEnum | null } | null, items: Array<
      | { __typename: 'AdviceModule', id: string, title: string | null, svgUrl: string | null, link: string | null, maybeCta: string | null }
      | { __typename: 'Article', maybeId: string }
      | { __typename: 'ExpertPromptCarousel', id: string, expert: { __typename?: 'UserPublicProfile', id: string } | null, expert_posts: Array<{ __typename?: 'Post', id: string } | null> | null }
      | { __typename: 'ExpertPromptQuestion', id: string, expert: { __typename?: 'UserPublicProfile', id: string } | null }
      | (
        { __typename: 'JorivaGuide101' }
        & FeedGuideFragment
      )
      | { __typename: 'Post', maybeId: string }
      | { __typename: 'Prompt', maybeId: string }
      | { __typename: 'TransitionalPeriodCarouselModule', id: string, subtitle: string | null, newPostCount: number | null, group: { __typename?: 'Group', id: string } | null, posts: Array<{ __typename?: 'Post', id: string } | null> | null }
      | { __typename: 'TransitionalPeriodQuestionModule', id: string, title: string | null, subtitle: string | null, placeholder: string | null, group: { __typename?: 'Group', id: string } | null }
     | null> | null } | null };

export type SimplifiedFeedQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Lists within a list: sections, then their items, and null can stand for a section as well as for
 * an entry. The entries bring their contents, unlike the articles, posts and prompts of
 * NewHomeFeedQuery.
 */
export type SimplifiedFeedQuery = { __typename?: 'Query', simplifiedFeed: { __typename?: 'SimplifiedFeedResult', sections: Array<{ __typename?: 'SimplifiedFeedSection', section: string | null, items: Array<
        | (
          { __typename: 'Article' }
          & FeedArticleFragment
        )
        | (
          { __typename: 'JorivaGuide101' }
          & FeedGuideFragment
        )
        | (
          { __typename: 'Post' }
          & FeedPostFragment
        )
        | (
          { __typename: 'Prompt' }
          & FeedPromptFragment
        )
       | null> | null } | null> | null } | null };

/**
 * filter is a required free text, whereas the group queries take the PostFilter enum, so a
 * misspelt filter compiles here.
 */
export type HomeFeedPostsQueryVariables = Exact<{
  filter: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * Gives the filter back beside the items, so an answer that arrives after the user has switched to
 * another filter can be recognized and dropped.
 */
export type HomeFeedPostsQuery = { __typename?: 'Query', homeFeedPosts: { __typename?: 'HomeFeedPosts', skip: number | null, limit: number | null, total: number | null, filter: string | null, items: Array<(
      { __typename: 'Post' }
      & FeedPostFragment
    ) | null> | null } | null };

export type HomeFeedResourcesQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * Posts and prompts are possible by type, but nothing except their __typename is selected, so they
 * can't be drawn. After skipping them fewer entries remain than the page had: of an article, a
 * post and a guide, two.
 */
export type HomeFeedResourcesQuery = { __typename?: 'Query', homeFeedResources: { __typename?: 'SimplifiedFeedSection', skip: number | null, limit: number | null, section: string | null, items: Array<
      | (
        { __typename: 'Article' }
        & FeedArticleFragment
      )
      | (
        { __typename: 'JorivaGuide101' }
        & FeedGuideFragment
      )
      | { __typename: 'Post' }
      | { __typename: 'Prompt' }
     | null> | null } | null };

/**
 * Its id is that of the subscription, not of the member. To open a profile use user.id, after a
 * null check.
 */
export type GroupSubscriptionItemFragment = { __typename?: 'GroupSubscription', id: string, subject: string | null, notifications: boolean | null, created_at: string | null, updated_at: string | null, user: (
    { __typename?: 'User' }
    & UserFragment
  ) | null };

/**
 * Stands as one entry among the posts of GroupActivityQuery and has no id, so a list needs another
 * key for it.
 */
export type GroupSubscriberSummaryFragment = { __typename?: 'GroupSubscriberSummary', is_current_user: boolean | null, others_count: number | null, users: Array<(
    { __typename?: 'User' }
    & UserSimplifiedFragment
  ) | null> | null };

export type GroupBasicQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Three queries read a single group at different sizes: this one in full, GroupNameQuery with just
 * the name and GroupMinimalQuery with the fields that group lists use. Their results share the
 * field name group but not its type.
 */
export type GroupBasicQuery = { __typename?: 'Query', group: (
    { __typename?: 'Group' }
    & GroupFragment
  ) | null };

export type GroupNameQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GroupNameQuery = { __typename?: 'Query', group: { __typename?: 'Group', id: string, name: string | null } | null };

export type GroupMinimalQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GroupMinimalQuery = { __typename?: 'Query', group: (
    { __typename?: 'Group' }
    & MinimalGroupFragment
  ) | null };

export type AmISubscribedQueryVariables = Exact<{
  groupId: Scalars['ID']['input'];
}>;


/**
 * null is neither yes nor no. cleanTopicV2 turns it into false for the field of the same name on a
 * topic, and code for groups has to choose a reading as well.
 */
export type AmISubscribedQuery = { __typename?: 'Query', group: { __typename?: 'Group', id: string, is_user_subscribed: boolean | null } | null };

/**
 * The sort, the filters and the status are optional and can be combined. Changing one of them
 * makes a different list, so skip has to start again from 0 and the loaded pages no longer fit.
 */
export type GroupActivityQueryVariables = Exact<{
  id: Scalars['ID']['input'];
  limit?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  custom_sort?: InputMaybe<CustomSortParam>;
  filter?: InputMaybe<PostFilter>;
  filter_q?: InputMaybe<Scalars['String']['input']>;
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * Posts and subscriber summaries share one list, so total need not be the number of posts. The
 * page repeats the group, the sort and the filters it was built with, which lets a late answer be
 * matched against the current choice.
 */
export type GroupActivityQuery = { __typename?: 'Query', group: { __typename?: 'Group', id: string, activity: { __typename?: 'GroupActivityPage', groupId: string | null, custom_sort: CustomSortParam | null, filter: PostFilter | null, filter_q: string | null, skip: number | null, limit: number | null, total: number | null, count: number | null, items: Array<
        | (
          { __typename: 'GroupSubscriberSummary' }
          & GroupSubscriberSummaryFragment
        )
        | (
          { __typename: 'Post' }
          & SimplifiedPostFragment
        )
       | null> | null } | null } | null };

/**
 * skip and limit are required here, unlike in GroupActivityQueryVariables, so even the first page
 * has to pass skip: 0.
 */
export type GroupMembersQueryVariables = Exact<{
  id: Scalars['ID']['input'];
  skip: Scalars['Int']['input'];
  limit: Scalars['Int']['input'];
}>;


export type GroupMembersQuery = { __typename?: 'Query', group: { __typename?: 'Group', id: string, subscriptions: { __typename?: 'GroupSubscriptionPage', skip: number | null, limit: number | null, count: number | null, total: number | null, items: Array<(
        { __typename?: 'GroupSubscription' }
        & GroupSubscriptionItemFragment
      ) | null> | null } | null } | null };

export type GroupPinnedItemsQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * A plain list without a page around it, so there is no total and no way to ask for a part.
 * Articles and posts both have an id and a title; __typename is what tells them apart.
 */
export type GroupPinnedItemsQuery = { __typename?: 'Query', group: { __typename?: 'Group', id: string, pinned_items: Array<
      | (
        { __typename: 'Article' }
        & ArticleFragment
      )
      | (
        { __typename: 'Post' }
        & SimplifiedPostFragment
      )
     | null> | null } | null };

/**
 * postId can be left out, as when the text belongs to a post that does not exist yet.
 */
export type TagSearchQueryVariables = Exact<{
  groupId: Scalars['ID']['input'];
  query: Scalars['String']['input'];
  postId?: InputMaybe<Scalars['ID']['input']>;
}>;


/**
 * A hit wraps the group or user in item, which may itself be null. A group has a name and a user a
 * first_name and last_name, so branch on __typename before building a label. The outer group comes
 * without an id.
 */
export type TagSearchQuery = { __typename?: 'Query', group: { __typename?: 'Group', tag_search: Array<{ __typename?: 'TagSearchResult', is_subscribed: boolean | null, item:
        | (
          { __typename: 'Group' }
          & MinimalGroupFragment
        )
        | (
          { __typename: 'User' }
          & UserFragment
        )
       | null } | null> | null } | null };

export type AllGroupsQueryVariables = Exact<{
  skip: Scalars['Int']['input'];
  limit: Scalars['Int']['input'];
  /**
   * Leaving this out is not the same as false: false is sent to the server as a value, while an
   * absent variable sends none.
   */
  expert?: InputMaybe<Scalars['Boolean']['input']>;
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


export type AllGroupsQuery = { __typename?: 'Query', groups: { __typename?: 'GroupPage', total: number | null, count: number | null, skip: number | null, limit: number | null, items: Array<(
      { __typename?: 'Group' }
      & MinimalGroupFragment
    ) | null> | null } | null };

export type MyGroupsQueryVariables = Exact<{
  skip: Scalars['Int']['input'];
  limit: Scalars['Int']['input'];
}>;


/**
 * The groups hang on the current user, so no user and a user without groups are different cases:
 * currentUser is null in the first, items is empty in the second.
 */
export type MyGroupsQuery = { __typename?: 'Query', currentUser: { __typename?: 'User', id: string, groups: { __typename?: 'GroupPage', items: Array<(
        { __typename?: 'Group' }
        & MinimalGroupFragment
      ) | null> | null } | null } | null };

export type MyGroupsFeedQueryVariables = Exact<{
  skip: Scalars['Int']['input'];
  limit: Scalars['Int']['input'];
}>;


/**
 * Gives ids alone, so what is shown of a group has to be fetched by id, for example through
 * GroupMinimalQuery. Keep the order of the ids when the separate answers arrive.
 */
export type MyGroupsFeedQuery = { __typename?: 'Query', currentUser: { __typename?: 'User', id: string, myGroupsFeed: { __typename?: 'GroupPage', items: Array<{ __typename?: 'Group', id: string } | null> | null } | null } | null };

export type NewGroupsQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


export type NewGroupsQuery = { __typename?: 'Query', newGroups: { __typename?: 'GroupPage', total: number | null, items: Array<(
      { __typename?: 'Group' }
      & MinimalGroupFragment
    ) | null> | null } | null };

export type PopularGroupsQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


export type PopularGroupsQuery = { __typename?: 'Query', popularGroups: { __typename?: 'GroupPage', total: number | null, items: Array<(
      { __typename?: 'Group' }
      & MinimalGroupFragment
    ) | null> | null } | null };

export type MoreGroupsForYouQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * The result is under groupsForYou, not under the name of the operation, and the page has no total
 * as NewGroupsQuery and PopularGroupsQuery do.
 */
export type MoreGroupsForYouQuery = { __typename?: 'Query', groupsForYou: { __typename?: 'GroupPage', items: Array<(
      { __typename?: 'Group' }
      & MinimalGroupFragment
    ) | null> | null } | null };

export type LatestFromYourGroupsQueryVariables = Exact<{
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * The fields are written out instead of taken from MinimalGroupFragment, and description and
 * subscriptions are not among them, so such a group doesn't fit code typed for that fragment. Its
 * topics have no created_at, which cleanTopicV2 requires. new_posts.total is a number on its own
 * and need not equal the length of posts.items.
 */
export type LatestFromYourGroupsQuery = { __typename?: 'Query', latestFromYourFeed: { __typename?: 'LatestFromYourFeed', groups: Array<{ __typename?: 'Group', color: string | null, hero_img: string | null, id: string, name: string | null, tile_img: string | null, groupType: GroupType | null, expert: { __typename?: 'User', id: string, is_expert: boolean | null, expert_display_name: string | null, picture: string | null } | null, new_posts: { __typename?: 'PostPage', total: number | null } | null, posts: { __typename?: 'PostPage', items: Array<(
          { __typename?: 'Post' }
          & SimplifiedPostFragment
        ) | null> | null } | null, topics2: { __typename?: 'TopicPage', skip: number | null, limit: number | null, items: Array<{ __typename?: 'Topic', id: string, name: string | null, is_user_subscribed: boolean | null } | null> | null } | null } | null> | null, updates: { __typename?: 'LatestFromYourFeedUpdates', num_posts: number | null, num_groups: number | null } | null } | null };

export type RecommendedGroupsQueryVariables = Exact<{
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * Pairs a topic with a recommended group, and either may be null by itself. The posts are joined
 * to MinimalGroupFragment by intersection, so the group still fits code that takes the fragment
 * alone.
 */
export type RecommendedGroupsQuery = { __typename?: 'Query', recommendedGroups: { __typename?: 'GroupRecommendationPage', items: Array<{ __typename?: 'GroupRecommendation', topic: (
        { __typename?: 'Topic' }
        & TopicFragment
      ) | null, group: (
        { __typename?: 'Group', posts: { __typename?: 'PostPage', items: Array<(
            { __typename?: 'Post' }
            & SimplifiedPostFragment
          ) | null> | null } | null }
        & MinimalGroupFragment
      ) | null } | null> | null } | null };

export type SpecialGroupQueryVariables = Exact<{
  type: SpecialGroupType;
}>;


/**
 * Found by its type rather than by an id, so the id in the answer is what further group queries
 * need. The posts are ids alone.
 */
export type SpecialGroupQuery = { __typename?: 'Query', specialGroup: { __typename?: 'Group', id: string, posts: { __typename?: 'PostPage', items: Array<{ __typename?: 'Post', id: string } | null> | null } | null } | null };

export type AllGroupsPostsQueryVariables = Exact<{
  limit?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  custom_sort?: InputMaybe<CustomSortParam>;
  filter?: InputMaybe<PostFilter>;
  filter_q?: InputMaybe<Scalars['String']['input']>;
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * status comes back as a list whose entries may be null, while the variable also takes a lone
 * value. To compare what was sent with what was returned, bring both into the same form first.
 */
export type AllGroupsPostsQuery = { __typename?: 'Query', currentUser: { __typename?: 'User', id: string, all_groups_posts: { __typename?: 'SortedPostPage', skip: number | null, limit: number | null, count: number | null, total: number | null, status: Array<Status | null> | null, custom_sort: CustomSortParam | null, filter: PostFilter | null, filter_q: string | null, items: Array<(
        { __typename?: 'Post' }
        & SimplifiedPostFragment
      ) | null> | null } | null } | null };

export type GroupSubscribeMutationVariables = Exact<{
  id: Scalars['ID']['input'];
  code?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * Just a flag: the group is not part of the answer, so is_user_subscribed in groups loaded earlier
 * has to be updated or fetched again by the caller. The same holds for GroupUnsubscribeMutation.
 */
export type GroupSubscribeMutation = { __typename?: 'Mutation', subscribeToGroup: boolean | null };

export type GroupUnsubscribeMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GroupUnsubscribeMutation = { __typename?: 'Mutation', unsubscribeFromGroup: boolean | null };

/**
 * The usual shape of a group in lists. subscriptions gives the number of members without the
 * members, and there is no hero_img, which cleanTopicGroupV2 sets to '' for the recommended group.
 */
export type MinimalGroupFragment = { __typename?: 'Group', id: string, is_user_subscribed: boolean | null, name: string | null, description: string | null, short_description: string | null, color: string | null, tile_img: string | null, thumbnail_img: string | null, groupType: GroupType | null, subscriptions: { __typename?: 'GroupSubscriptionPage', total: number | null } | null, expert: { __typename?: 'User', id: string, is_expert: boolean | null, expert_display_name: string | null, expert_subtitle: string | null, picture: string | null } | null };

/**
 * Enough to label a post with its group, without images, colour or member count. The expert is an
 * id alone, so a name takes another lookup.
 */
export type GroupSimplifiedFragment = { __typename?: 'Group', id: string, is_user_subscribed: boolean | null, name: string | null, groupType: GroupType | null, expert: { __typename?: 'User', id: string } | null };

/**
 * Adds hero_img, topics2 and a page of subscriptions to what MinimalGroupFragment has, but its
 * expert has no expert_subtitle. For that one field it can't be passed where a
 * MinimalGroupFragment is expected.
 */
export type GroupFragment = { __typename?: 'Group', id: string, is_user_subscribed: boolean | null, name: string | null, color: string | null, description: string | null, hero_img: string | null, tile_img: string | null, thumbnail_img: string | null, short_description: string | null, groupType: GroupType | null, topics2: { __typename?: 'TopicPage', skip: number | null, limit: number | null, items: Array<(
      { __typename?: 'Topic' }
      & TopicFragment
    ) | null> | null } | null, subscriptions: { __typename?: 'GroupSubscriptionPage', total: number | null, skip: number | null, limit: number | null, items: Array<{ __typename?: 'GroupSubscription', id: string, user: { __typename?: 'User', id: string } | null } | null> | null } | null, expert: { __typename?: 'User', id: string, is_expert: boolean | null, expert_display_name: string | null, picture: string | null } | null };

/**
 * type and subject_type are plain texts here, not the enums of similar names, so a switch over
 * them needs a default. The subject is narrowed by __typename; a User comes without an id, unlike
 * the other three kinds.
 */
export type NotificationFragment = { __typename?: 'Notification', id: string, created_at: string | null, updated_at: string | null, subject_type: string | null, type: string | null, by2: { __typename?: 'UserPublicProfile', id: string } | null, rollup: { __typename?: 'NotificationRollup', count: number | null } | null, subject:
    | { __typename: 'Comment', id: string }
    | { __typename: 'Group', id: string }
    | { __typename: 'Post', id: string }
    | { __typename: 'User' }
   | null };

export type UserNotificationsQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * total belongs to the list and says nothing of what is unread; for a badge, CurrentUserFragment
 * has unseen_notifications_count.
 */
export type UserNotificationsQuery = { __typename?: 'Query', userNotifications: { __typename?: 'NotificationPage', total: number | null, skip: number | null, limit: number | null, items: Array<(
      { __typename?: 'Notification' }
      & NotificationFragment
    ) | null> | null } | null };

/**
 * Passes the token and the platform as separate variables and not as one UserDeviceTokenInput. The
 * platform can be left out, so the compiler gives no reminder to set it.
 */
export type AddUserDeviceTokenMutationVariables = Exact<{
  token: Scalars['String']['input'];
  platform?: InputMaybe<UserDeviceTokenPlatform>;
}>;


export type AddUserDeviceTokenMutation = { __typename?: 'Mutation', addUserDeviceToken: boolean | null };

/**
 * Questions hold choices, and a choice has its own votes beside the total_votes of the assessment.
 * With a single question the share is one over the other: 3 of 12 gives 25 percent. Rule out null
 * and 0 first, since 0 / 0 gives NaN. prompt and body are lists of pieces, not texts, and
 * recent_voters2 holds ids alone.
 */
export type AssessmentFragment = { __typename?: 'Assessment', id: string, reaction_rollup: Partial<Record<ReactionType, number>> | null, current_user_reaction: { __typename?: 'Reaction', type: ReactionType | null } | null, questions: Array<{ __typename?: 'AssessmentQuestion', prompt: Array<(
      { __typename?: 'RichBodyElement' }
      & RichBodyFragment
    ) | null> | null, choices: Array<{ __typename?: 'AssessmentChoice', body: Array<(
        { __typename?: 'RichBodyElement' }
        & RichBodyFragment
      ) | null> | null, results: { __typename?: 'AssessmentChoiceResults', votes: number | null, voted_by_current_user: boolean | null, recent_voters2: Array<{ __typename?: 'UserPublicProfile', id: string } | null> | null } | null } | null> | null } | null> | null, results: { __typename?: 'AssessmentResults', total_votes: number | null } | null };

export type AssessmentQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type AssessmentQuery = { __typename?: 'Query', assessment: (
    { __typename?: 'Assessment' }
    & AssessmentFragment
  ) | null };

export type AssessmentCommentsQueryVariables = Exact<{
  id: Scalars['ID']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * The comments come from a field of their own, not through their parent as in CommentsOnPostQuery.
 * There is no assessment in the answer; which one a comment belongs to is told by its own parent.
 */
export type AssessmentCommentsQuery = { __typename?: 'Query', assessmentComments: { __typename?: 'CommentPage', total: number | null, items: Array<(
      { __typename?: 'Comment' }
      & SimplifiedCommentFragment
    ) | null> | null } | null };

export type CreateAssessmentResponseMutationVariables = Exact<{
  id: Scalars['ID']['input'];
  input: CreateAssessmentResponseInput;
}>;


/**
 * Returns the whole assessment, so the votes and voted_by_current_user can replace the loaded ones
 * together. It sits one level down, in createAssessmentResponse.assessment, and null is possible
 * at both levels.
 */
export type CreateAssessmentResponseMutation = { __typename?: 'Mutation', createAssessmentResponse: { __typename?: 'AssessmentResponse', assessment: (
      { __typename?: 'Assessment' }
      & AssessmentFragment
    ) | null } | null };

export type PostsQueryVariables = Exact<{
  postId: Scalars['ID']['input'];
}>;


/**
 * Despite the plural name this reads one post for one id, or null.
 */
export type PostsQuery = { __typename?: 'Query', post: (
    { __typename?: 'Post' }
    & SimplifiedPostFragment
  ) | null };

export type IntroductionPostQueryVariables = Exact<{
  postId: Scalars['ID']['input'];
}>;


/**
 * The post of PostsQuery with its tags added. intro_tags, a list in it and an entry of that list
 * may be null, so three checks lie between the post and a tag.
 */
export type IntroductionPostQuery = { __typename?: 'Query', post: (
    { __typename?: 'Post', intro_tags: { __typename?: 'IntroTags', classifications: Array<string | null> | null, ltds: Array<string | null> | null, topics: Array<string | null> | null } | null }
    & SimplifiedPostFragment
  ) | null };

export type SavedPostsQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * Uses PostFragment, so the author comes with a name and a picture, whereas the posts of
 * GroupActivityQuery give no more than the author's id and headline.
 */
export type SavedPostsQuery = { __typename?: 'Query', savedPosts: { __typename?: 'PostPage', items: Array<(
      { __typename?: 'Post' }
      & PostFragment
    ) | null> | null } | null };

export type UrlPreviewQueryVariables = Exact<{
  url: Scalars['String']['input'];
}>;


/**
 * Even the url may be null, so fall back to the address that was asked for. A preview without
 * title and image is possible too and should not leave an empty box.
 */
export type UrlPreviewQuery = { __typename?: 'Query', urlPreview: (
    { __typename?: 'UrlPreview' }
    & UrlPreviewFragment
  ) | null };

export type CreatePostMutationVariables = Exact<{
  input: PostInput;
}>;


/**
 * Answers with SimplifiedPostFragment, while UpdatePostMutation answers with PostFragment. Code
 * that handles both can rely on the id and headline of the author, but not on a name.
 */
export type CreatePostMutation = { __typename?: 'Mutation', createPost: (
    { __typename?: 'Post' }
    & SimplifiedPostFragment
  ) | null };

export type SubmitIntroductionMutationVariables = Exact<{
  input: SubmitIntroductionInput;
}>;


/**
 * The tags that were sent are not in the answer; reading them takes IntroductionPostQuery with the
 * id of this post.
 */
export type SubmitIntroductionMutation = { __typename?: 'Mutation', submitIntroduction: (
    { __typename?: 'Post' }
    & SimplifiedPostFragment
  ) | null };

export type UpdatePostMutationVariables = Exact<{
  id: Scalars['ID']['input'];
  input: UpdatePostInput;
}>;


export type UpdatePostMutation = { __typename?: 'Mutation', updatePost: (
    { __typename?: 'Post' }
    & PostFragment
  ) | null };

export type RemovePostMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type RemovePostMutation = { __typename?: 'Mutation', removePost: boolean | null };

export type HidePostMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type HidePostMutation = { __typename?: 'Mutation', hidePost: boolean | null };

export type RestorePostMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * There is no post in the answer, so its new status has to be fetched or set by the caller.
 * Removing and hiding a post answer in the same way.
 */
export type RestorePostMutation = { __typename?: 'Mutation', restorePost: boolean | null };

export type BookmarkPostMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Holds the id but not isBookmarked, so the caller has to set the flag on the posts it has loaded.
 * BookmarkArticleMutation, in contrast, returns the bookmark.
 */
export type BookmarkPostMutation = { __typename?: 'Mutation', bookmarkPost: { __typename?: 'Post', id: string } | null };

export type DeleteBookmarkPostMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * The result is under deletePostBookmark, whose word order differs from the name of the operation.
 */
export type DeleteBookmarkPostMutation = { __typename?: 'Mutation', deletePostBookmark: { __typename?: 'Post', id: string } | null };

export type CreateReactionMutationVariables = Exact<{
  input: ReactionInput;
}>;


/**
 * The id comes as noCache_id, so code that looks for id finds none. The counts of the subject are
 * not included, and reaction_rollup has to be adjusted or fetched again by the caller.
 */
export type CreateReactionMutation = { __typename?: 'Mutation', createReaction: { __typename?: 'Reaction', subject: string | null, type: ReactionType | null, noCache_id: string } | null };

export type RemoveReactionMutationVariables = Exact<{
  input: RemoveReactionInput;
}>;


/**
 * Neither the input nor this answer names the type of the reaction. To lower the right count, the
 * caller has to keep the type from current_user_reaction before clearing it.
 */
export type RemoveReactionMutation = { __typename?: 'Mutation', removeReaction: boolean | null };

export type CreateFlagMutationVariables = Exact<{
  input: FlagInput;
}>;


/**
 * The flag comes back with its reason and no id, so it can't be addressed later from this answer.
 */
export type CreateFlagMutation = { __typename?: 'Mutation', createFlag: { __typename?: 'Flag', reason: FlagReasons | null } | null };

/**
 * __typename is optional in this union, so narrowing by it is not certain; 'first_name' in
 * tagged_object2 works, since a group has a name instead. With null there is no tag, and content
 * is what remains to show.
 */
export type RichBodyFragment = { __typename?: 'RichBodyElement', content: string | null, tagged_object2:
    | { __typename?: 'Group', id: string, name: string | null }
    | { __typename?: 'UserPublicProfile', id: string, first_name: string | null, last_name: string | null }
   | null };

export type UrlPreviewFragment = { __typename?: 'UrlPreview', url: string | null, title: string | null, description: string | null, image: string | null };

export type PostGroupFragment = { __typename?: 'Post', group: { __typename?: 'Group', id: string } | null };

/**
 * The compact post. The author is an id and a headline, so a name and picture have to come from
 * elsewhere. cached_counts may be null, and so may both numbers in it, so a sum needs ?? 0 at each
 * number.
 */
export type SimplifiedPostFragment = { __typename?: 'Post', body: string | null, created_at: string | null, id: string, has_expert_engagement: boolean | null, isBookmarked: boolean | null, is_edited: boolean | null, reaction_rollup: Partial<Record<ReactionType, number>> | null, status: Status | null, title: string | null, type: PostType | null, updated_at: string | null, created_by2: { __typename?: 'UserPublicProfile', id: string, headline: string | null } | null, cached_counts: { __typename?: 'CachedCounts', comment_count: number | null, reaction_count: number | null } | null, current_user_reaction: { __typename?: 'Reaction', type: ReactionType | null } | null, featured_url: (
    { __typename?: 'UrlPreview' }
    & UrlPreviewFragment
  ) | null, group: (
    { __typename?: 'Group' }
    & GroupSimplifiedFragment
  ) | null, rich_body: Array<(
    { __typename?: 'RichBodyElement' }
    & RichBodyFragment
  ) | null> | null, topics: Array<(
    { __typename?: 'Topic' }
    & TopicFragment
  ) | null> | null };

/**
 * Holds neither id nor title, which PostFragment and FeedPostFragment add under different names.
 * The author has a name and a picture here. The group has the same fields as
 * GroupSimplifiedFragment, just written out, so code for one takes the other.
 */
export type PostDetailsFragment = { __typename?: 'Post', body: string | null, isBookmarked: boolean | null, created_at: string | null, has_expert_engagement: boolean | null, is_edited: boolean | null, reaction_rollup: Partial<Record<ReactionType, number>> | null, status: Status | null, type: PostType | null, updated_at: string | null, created_by2: (
    { __typename?: 'UserPublicProfile' }
    & UserPublicSimplifiedFragment
  ) | null, current_user_reaction: { __typename?: 'Reaction', type: ReactionType | null } | null, cached_counts: { __typename?: 'CachedCounts', comment_count: number | null, reaction_count: number | null } | null, featured_url: (
    { __typename?: 'UrlPreview' }
    & UrlPreviewFragment
  ) | null, group: { __typename?: 'Group', id: string, name: string | null, is_user_subscribed: boolean | null, groupType: GroupType | null, expert: { __typename?: 'User', id: string } | null } | null, rich_body: Array<(
    { __typename?: 'RichBodyElement' }
    & RichBodyFragment
  ) | null> | null, topics: Array<(
    { __typename?: 'Topic' }
    & TopicFragment
  ) | null> | null };

/**
 * Has everything that SimplifiedPostFragment asks for, so it can be passed where one is expected.
 * The reverse fails, as the author there has no name. A field added to the simplified fragment has
 * to be added to PostDetailsFragment too, or this fit is lost.
 */
export type PostFragment = (
  { __typename?: 'Post', id: string, title: string | null }
  & PostDetailsFragment
);

/**
 * num_comments sits on the prompt itself, where a post has cached_counts. The tags are topics with
 * an id and a name but no dates, so they don't fit TopicFragment and can't go through
 * cleanTopicV2.
 */
export type PromptDetailsFragment = { __typename?: 'Prompt', body: string | null, reaction_rollup: Partial<Record<ReactionType, number>> | null, num_comments: number | null, tags: Array<{ __typename?: 'Topic', id: string, name: string | null } | null> | null, current_user_reaction: { __typename?: 'Reaction', type: ReactionType | null } | null };

/**
 * Adds the id and title by their own names, so a FeedPromptFragment has to be renamed before it
 * fits here.
 */
export type PromptFragment = (
  { __typename?: 'Prompt', id: string, title: string | null }
  & PromptDetailsFragment
);

export type PromptQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type PromptQuery = { __typename?: 'Query', prompt: (
    { __typename?: 'Prompt' }
    & PromptFragment
  ) | null };

export type PromptCommentsQueryVariables = Exact<{
  id: Scalars['ID']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * The page has the same shape as that of AssessmentCommentsQuery, so one piece of code can show
 * both, once it is told to read promptComments or assessmentComments.
 */
export type PromptCommentsQuery = { __typename?: 'Query', promptComments: { __typename?: 'CommentPage', total: number | null, items: Array<(
      { __typename?: 'Comment' }
      & SimplifiedCommentFragment
    ) | null> | null } | null };

export type RelatedPromptsQueryVariables = Exact<{
  id: Scalars['ID']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * The entries have the same fields that PromptQuery returns, so a related prompt can be shown at
 * once from this list. There is no total.
 */
export type RelatedPromptsQuery = { __typename?: 'Query', relatedPrompts: { __typename?: 'PromptPage', items: Array<(
      { __typename?: 'Prompt' }
      & PromptFragment
    ) | null> | null } | null };

/**
 * SearchLandingQuery writes the same fields out for its guides, so those fit this type as well. A
 * field added here has to be added there by hand.
 */
export type MinimalResourceCenterLTDFragment = { __typename?: 'LTD', id: string, title: string | null, description: string | null, thumbnail_img: string | null, hero_img: string | null };

/**
 * The article is included with its details but may be null; url and link_text are then what is
 * left to show, and they may be null too.
 */
export type LTDTipResourceLinkFragment = { __typename?: 'ResourceLink', id: string, url: string | null, link_text: string | null, article: (
    { __typename?: 'Article' }
    & ArticleFragment
  ) | null };

/**
 * The same link without the article. An LTDTipResourceLinkFragment can be passed for this type,
 * but not the other way round.
 */
export type LTDTipMinimalResourceLinkFragment = { __typename?: 'ResourceLink', id: string, url: string | null, link_text: string | null };

/**
 * Behaviours have links with an article, while the tips of LTDTipsFragment have the minimal ones.
 * Code that shows links of both can rely on url and link_text alone.
 */
export type LTDBehaviorFragment = { __typename?: 'Behavior', id: string, title: string | null, description: string | null, links: { __typename?: 'ResourceLinkPage', items: Array<(
      { __typename?: 'ResourceLink' }
      & LTDTipResourceLinkFragment
    ) | null> | null } | null };

export type LTDTipsFragment = { __typename?: 'Tip', id: string, title: string | null, description: string | null, links: { __typename?: 'ResourceLinkPage', items: Array<(
      { __typename?: 'ResourceLink' }
      & LTDTipMinimalResourceLinkFragment
    ) | null> | null } | null };

/**
 * A whole guide in one answer: tips, behaviours and further links are three pages, and any of them
 * may be null by itself. There is no thumbnail_img, so it can't stand in for
 * MinimalResourceCenterLTDFragment.
 */
export type ResourceCenterLTDFragment = { __typename?: 'LTD', id: string, title: string | null, description: string | null, hero_img: string | null, tips: { __typename?: 'TipPage', items: Array<(
      { __typename?: 'Tip' }
      & LTDTipsFragment
    ) | null> | null } | null, behaviors: { __typename?: 'BehaviorPage', items: Array<(
      { __typename?: 'Behavior' }
      & LTDBehaviorFragment
    ) | null> | null } | null, dive_deeper_links: { __typename?: 'ResourceLinkPage', items: Array<(
      { __typename?: 'ResourceLink' }
      & LTDTipResourceLinkFragment
    ) | null> | null } | null };

export type ResourceCenterLTDsQueryVariables = Exact<{ [key: string]: never; }>;


export type ResourceCenterLTDsQuery = { __typename?: 'Query', ltds: { __typename?: 'LTDPage', items: Array<(
      { __typename?: 'LTD' }
      & MinimalResourceCenterLTDFragment
    ) | null> | null } | null };

export type ResourceCenterFullLTDQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type ResourceCenterFullLTDQuery = { __typename?: 'Query', ltd: (
    { __typename?: 'LTD' }
    & ResourceCenterLTDFragment
  ) | null };

export type PrintableDownloadsQueryVariables = Exact<{
  limit?: InputMaybe<Scalars['Int']['input']>;
  section?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * The section is part of the download, so several rows may repeat the same one, and headings have
 * to be grouped by its slug. topic is a plain text here, not a Topic object.
 */
export type PrintableDownloadsQuery = { __typename?: 'Query', rcPrintableDownloads: { __typename?: 'PrintableDownloadPage', skip: number | null, limit: number | null, items: Array<{ __typename?: 'PrintableDownload', id: string, topic: string | null, section: { __typename?: 'ResourceSection', title: string | null, description: string | null, image_url: string | null, slug: string | null } | null, links: { __typename?: 'ResourceLinkPage', items: Array<(
          { __typename?: 'ResourceLink' }
          & LTDTipResourceLinkFragment
        ) | null> | null } | null } | null> | null } | null };

export type BehaviorCoachDataQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * text is for display and value is what a choice stands for. Both may be null, while
 * BehaviorCoachTipsQuery requires strings, so a choice without a value has to be left out.
 */
export type BehaviorCoachDataQuery = { __typename?: 'Query', behaviorCoachInitData: { __typename?: 'BehaviorCoachInitData', ages: Array<{ __typename?: 'BehaviorCoachChoice', value: string | null, text: string | null } | null> | null, behaviors: Array<{ __typename?: 'BehaviorCoachChoice', value: string | null, text: string | null } | null> | null } | null };

export type BehaviorCoachTipsQueryVariables = Exact<{
  age: Scalars['String']['input'];
  behavior: Scalars['String']['input'];
}>;


/**
 * The links at this level are separate from those inside the tips. Both are of the minimal kind,
 * without an article to open.
 */
export type BehaviorCoachTipsQuery = { __typename?: 'Query', behaviorCoachTips: { __typename?: 'BehaviorCoachTips', tips: { __typename?: 'TipPage', items: Array<(
        { __typename?: 'Tip' }
        & LTDTipsFragment
      ) | null> | null } | null, links: { __typename?: 'ResourceLinkPage', items: Array<(
        { __typename?: 'ResourceLink' }
        & LTDTipMinimalResourceLinkFragment
      ) | null> | null } | null } | null };

/**
 * Holds no text of the guide, just its id and the topic. FeedGuideFragment is on another type,
 * JorivaGuide101, and has no topic, so the two can't replace each other.
 */
export type JorivaGuideFragment = { __typename?: 'JorivaGuide', id: string, topic: (
    { __typename?: 'Topic' }
    & TopicFragment
  ) | null };

export type JorivaGuideQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type JorivaGuideQuery = { __typename?: 'Query', jorivaGuide: (
    { __typename?: 'JorivaGuide' }
    & JorivaGuideFragment
  ) | null };

/**
 * q is required, but '' compiles, so the caller has to stop an empty search. A new text makes a
 * new list, and skip has to go back to 0 with it.
 */
export type SearchPostsQueryVariables = Exact<{
  q: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * The text searched for is not in the answer. When the user types on, a late answer can't be
 * recognized by its contents, so the caller has to keep the variables with the request.
 */
export type SearchPostsQuery = { __typename?: 'Query', searchPosts: { __typename?: 'PostPage', total: number | null, count: number | null, items: Array<(
      { __typename?: 'Post' }
      & PostFragment
    ) | null> | null } | null };

export type SearchGroupsQueryVariables = Exact<{
  q: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


export type SearchGroupsQuery = { __typename?: 'Query', searchGroups: { __typename?: 'GroupPage', total: number | null, count: number | null, items: Array<(
      { __typename?: 'Group' }
      & MinimalGroupFragment
    ) | null> | null } | null };

export type SearchTopicsQueryVariables = Exact<{
  q: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * The items fit cleanTopicsV2 as they are, but that sorts by name and so gives up the order in
 * which the server returned the hits. Where this order matters, clean the topics one by one with
 * cleanTopicV2.
 */
export type SearchTopicsQuery = { __typename?: 'Query', searchTopics: { __typename?: 'TopicPage', total: number | null, count: number | null, items: Array<(
      { __typename?: 'Topic' }
      & TopicFragment
    ) | null> | null } | null };

export type SearchLandingQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Read by mapTopicPills and mapAllPills. The topics spell out the fields of TopicFragment, which
 * is why cleanTopicV2 can take them; removing one breaks that fit. A guide becomes a pill just
 * when its title equals one of two fixed names, so a changed title makes it vanish from the pills.
 */
export type SearchLandingQuery = { __typename?: 'Query', topics: { __typename?: 'TopicPage', skip: number | null, limit: number | null, items: Array<{ __typename?: 'Topic', id: string, created_at: string | null, is_user_subscribed: boolean | null, name: string | null, updated_at: string | null, is_ltd: boolean | null } | null> | null } | null, ltds: { __typename?: 'LTDPage', items: Array<{ __typename?: 'LTD', id: string, title: string | null, description: string | null, thumbnail_img: string | null, hero_img: string | null } | null> | null } | null };

export type SurveyHomeQueryVariables = Exact<{
  survey_key: BHSurveyKey;
}>;


/**
 * The two summaries have different shapes: most_recent_response has tips, a result and pages,
 * overall_summary has aggregates with percentage_change. Either may be null by itself, so a screen
 * has to cope with one and not the other.
 */
export type SurveyHomeQuery = { __typename?: 'Query', surveyHome: { __typename?: 'BHSurveyHome', users_completed_count: number | null, most_recent_response: (
      { __typename?: 'BHSurveySummary' }
      & BHSurveySummaryFragment
    ) | null, overall_summary: (
      { __typename?: 'BHSurveySummary' }
      & BHSurveyOverallSummaryFragment
    ) | null } | null };

export type OverallSurveySummaryQueryVariables = Exact<{
  survey_key: BHSurveyKey;
}>;


export type OverallSurveySummaryQuery = { __typename?: 'Query', overallSurveySummary: (
    { __typename?: 'BHSurveySummary' }
    & BHSurveyOverallSummaryFragment
  ) | null };

/**
 * response_id is a required number here but nullable in SurveyHistoryQuery and
 * BHSurveyDetailsFragment, so it has to be checked before this query is made.
 */
export type SurveyResponseSummaryQueryVariables = Exact<{
  survey_key: BHSurveyKey;
  response_id: Scalars['Int']['input'];
}>;


export type SurveyResponseSummaryQuery = { __typename?: 'Query', surveyResponseSummary: (
    { __typename?: 'BHSurveySummary' }
    & BHSurveySummaryFragment
  ) | null };

export type RecentSurveySummaryQueryVariables = Exact<{
  survey_key: BHSurveyKey;
}>;


/**
 * Needs no response_id and returns the same fragment as SurveyResponseSummaryQuery, so one view
 * can show the latest response as well as a chosen one.
 */
export type RecentSurveySummaryQuery = { __typename?: 'Query', recentSurveySummary: (
    { __typename?: 'BHSurveySummary' }
    & BHSurveySummaryFragment
  ) | null };

export type SurveyHistoryQueryVariables = Exact<{
  survey_key: BHSurveyKey;
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * Unfinished responses can be among the entries; completed tells, and may be null. survey_version
 * may differ from entry to entry, so match questions by question_key and not by their place.
 * response_id is what SurveyResponseSummaryQuery needs to open an entry.
 */
export type SurveyHistoryQuery = { __typename?: 'Query', surveyHistory: { __typename?: 'BHSurveyHistory', skip: number | null, limit: number | null, count: number | null, total: number | null, items: Array<{ __typename?: 'BHSurveyHistoryItem', survey_key: BHSurveyKey | null, survey_version: number | null, response_id: number | null, completed: boolean | null, response_timestamp: string | null, pages: Array<(
        { __typename?: 'BHSurveyPage' }
        & BHSurveyPageFragment
      ) | null> | null } | null> | null } | null };

/**
 * The first step of taking a survey: the details returned hold the response_id, and submitting and
 * reverting both need it. The version is asked for here and not in those later steps.
 */
export type InitializeSurveyMutationVariables = Exact<{
  survey_key: BHSurveyKey;
  survey_version: Scalars['Int']['input'];
}>;


/**
 * Keep response_id from this answer. It is typed as nullable, and without it neither of the later
 * mutations can be called.
 */
export type InitializeSurveyMutation = { __typename?: 'Mutation', initializeSurvey: (
    { __typename?: 'BHSurveyDetails' }
    & BHSurveyDetailsFragment
  ) | null };

/**
 * input holds a list, so the answers to the questions of one page can go in a single call.
 * survey_key and response_id have to come from the same details, which the compiler can't check.
 */
export type SubmitSurveyResponseMutationVariables = Exact<{
  survey_key: BHSurveyKey;
  response_id: Scalars['Int']['input'];
  input: BHSurveyResponseList;
}>;


/**
 * Has the shape of the answer to InitializeSurveyMutation, so it can replace the held details as a
 * whole; progress, completed and current_page then stay in step. Check current_page for null
 * before showing a next page.
 */
export type SubmitSurveyResponseMutation = { __typename?: 'Mutation', submitSurveyResponse: (
    { __typename?: 'BHSurveyDetails' }
    & BHSurveyDetailsFragment
  ) | null };

/**
 * Names no page or question: a caller can't choose how far to go back, and can just ask for a step
 * on this response.
 */
export type RevertSurveyResponseMutationVariables = Exact<{
  survey_key: BHSurveyKey;
  response_id: Scalars['Int']['input'];
}>;


/**
 * The result is under removePrevResponse, not under the name of the operation. As it is the same
 * fragment again, going back and going forward can share one handler.
 */
export type RevertSurveyResponseMutation = { __typename?: 'Mutation', removePrevResponse: (
    { __typename?: 'BHSurveyDetails' }
    & BHSurveyDetailsFragment
  ) | null };

/**
 * optional and custom_answer_allowed may be null, so test them for true. The list answer_options
 * may be null, but its entries may not, unlike those of questions. A given answer is one text,
 * even where a summary has a list.
 */
export type BHSurveyPageFragment = { __typename?: 'BHSurveyPage', page_number: number | null, page_key: BHPageKey | null, questions: Array<{ __typename?: 'BHSurveyQuestion', question_number: number | null, question_key: BHQuestionKey | null, question_type: string | null, optional: boolean | null, answer_options: Array<string> | null, custom_answer_allowed: boolean | null, response: { __typename?: 'BHSurveyAnswer', answer: string | null } | null } | null> | null };

/**
 * survey_key and response_id are nullable here and required by the variables for submitting and
 * reverting, so narrow them once where the details arrive. The pages in summary have the same
 * fragment as current_page and can be shown by the same code.
 */
export type BHSurveyDetailsFragment = { __typename?: 'BHSurveyDetails', survey_key: BHSurveyKey | null, survey_version: number | null, progress: number | null, response_id: number | null, completed: boolean | null, current_page: (
    { __typename?: 'BHSurveyPage' }
    & BHSurveyPageFragment
  ) | null, summary: { __typename?: 'BHSurveyProgress', pages: Array<(
      { __typename?: 'BHSurveyPage' }
      & BHSurveyPageFragment
    ) | null> | null } | null };

/**
 * response is a text or a list and aggregate a number or a list of counts, so both need
 * Array.isArray before use. From [{ value: 'a', count: 3 }, { value: 'b', count: 1 }] the first
 * entry is the most frequent. aggregate_type is plain text and doesn't narrow aggregate for the
 * compiler. In a tip, why lists questions with their responses.
 */
export type BHSurveySummaryFragment = { __typename?: 'BHSurveySummary', survey_key: BHSurveyKey | null, number_of_responses: number | null, response_timestamp: string | null, question_summary: Array<{ __typename?: 'BHQuestionSummary', key: BHQuestionKey | null, response: string | string[] | null, aggregate: number | { value?: string | null; count?: number | null }[] | null, aggregate_type: string | null } | null> | null, tips: Array<(
    { __typename?: 'BHTip', why: Array<{ __typename?: 'BHTipReason', question_key: BHQuestionKey | null, response: string | null } | null> | null }
    & BHTipFragment
  ) | null> | null, resources: Array<{ __typename?: 'BHSurveyResource', resource_key: BHSurveyKey | null } | null> | null, result: { __typename?: 'BHSurveyResult', result_key: BHResultKey | null } | null, pages: Array<(
    { __typename?: 'BHSurveyPage' }
    & BHSurveyPageFragment
  ) | null> | null };

/**
 * Has no single responses, tips or pages, and adds percentage_change, which
 * BHSurveySummaryFragment does not have, so neither can replace the other. A change of 0 is a
 * value: compare with null rather than testing for truth.
 */
export type BHSurveyOverallSummaryFragment = { __typename?: 'BHSurveySummary', survey_key: BHSurveyKey | null, number_of_responses: number | null, question_summary: Array<{ __typename?: 'BHQuestionSummary', key: BHQuestionKey | null, aggregate: number | { value?: string | null; count?: number | null }[] | null, aggregate_type: string | null, percentage_change: number | null } | null> | null };

export type GetSavedTipsQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
}>;


/**
 * Saved tips come with notes, where the tips of a summary have why. The ids of tips and notes are
 * numbers, not strings, and both may be null.
 */
export type GetSavedTipsQuery = { __typename?: 'Query', getSavedTips: { __typename?: 'BHTipList', skip: number | null, limit: number | null, count: number | null, total: number | null, items: Array<(
      { __typename?: 'BHTip', notes: Array<{ __typename?: 'BHTipNote', id: number | null, note: string | null } | null> | null }
      & BHTipFragment
    ) | null> | null } | null };

export type GetBHHomeFeedQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * One shape serves several kinds of entries. type tells them apart, but the compiler doesn't link
 * it to feature_key, modules, items or group, so check the field as well as the type. The group
 * has no id inside; that is in group_id beside it.
 */
export type GetBHHomeFeedQuery = { __typename?: 'Query', getBHHomeFeed: { __typename?: 'BHHomeFeed', items: Array<{ __typename?: 'BHHomeFeedItem', type: BHHomeFeedType | null, group_id: string | null, feature_key: BHComingSoonFeatures | null, modules: Array<{ __typename?: 'BHHomeFeedModule', module_key: BHSurveyKey | null, response_timestamp: string | null } | null> | null, items: Array<(
        { __typename?: 'BHTip' }
        & BHTipFragment
      ) | null> | null, group: { __typename?: 'BHHomeFeedGroup', color: string | null, name: string | null, num_members: number | null, tile_img: string | null } | null } | null> | null } | null };

/**
 * Takes a plain number, while BHTipFragment gives number or null. Compare the id with null, as a
 * test for truth would also reject 0.
 */
export type SaveTipMutationVariables = Exact<{
  tip_id: Scalars['Int']['input'];
}>;


/**
 * Returns a count and not the tip, so saved in a loaded BHTipFragment stays as it was until the
 * caller changes it. RemoveTipMutation answers in the same way.
 */
export type SaveTipMutation = { __typename?: 'Mutation', saveTip: { __typename?: 'BHTipList', count: number | null } | null };

export type RemoveTipMutationVariables = Exact<{
  tip_id: Scalars['Int']['input'];
}>;


export type RemoveTipMutation = { __typename?: 'Mutation', removeTip: { __typename?: 'BHTipList', count: number | null } | null };

/**
 * Has no wording: tip_key is what the text has to be looked up by, and it may be null. saved may
 * be null as well, so test it for true.
 */
export type BHTipFragment = { __typename?: 'BHTip', id: number | null, saved: boolean | null, tip_key: BHTipKey | null };

export type SelectedTopicQueryVariables = Exact<{
  topicId: Scalars['ID']['input'];
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * Read by cleanTopicGroupV2, which takes the first entry of recommended_groups and needs the posts
 * joined to its group: without a valid post the recommended group is dropped. The fields of
 * TopicFragment sit on the same object, so the topic can go to cleanTopicV2 as it is.
 */
export type SelectedTopicQuery = { __typename?: 'Query', topic: (
    { __typename?: 'Topic', recommended_groups: { __typename?: 'GroupRecommendationPage', items: Array<{ __typename?: 'GroupRecommendation', group: (
          { __typename?: 'Group', posts: { __typename?: 'PostPage', items: Array<(
              { __typename?: 'Post' }
              & SimplifiedPostFragment
            ) | null> | null } | null }
          & MinimalGroupFragment
        ) | null } | null> | null } | null, groups: { __typename?: 'GroupPage', items: Array<(
        { __typename?: 'Group' }
        & MinimalGroupFragment
      ) | null> | null } | null, newAtMirravel: { __typename?: 'ArticlePage', items: Array<(
        { __typename?: 'Article' }
        & ArticleFragment
      ) | null> | null } | null }
    & TopicFragment
  ) | null };

export type UserTopicsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * userTopics is a field of the query itself, not under currentUser as the groups of MyGroupsQuery
 * are, so here a null user shows up as a null page or not at all.
 */
export type UserTopicsQuery = { __typename?: 'Query', userTopics: { __typename?: 'TopicPage', items: Array<(
      { __typename?: 'Topic' }
      & TopicFragment
    ) | null> | null } | null };

export type OldOnboardingTopicsQueryVariables = Exact<{ [key: string]: never; }>;


export type OldOnboardingTopicsQuery = { __typename?: 'Query', topics: { __typename?: 'TopicPage', skip: number | null, limit: number | null, items: Array<(
      { __typename?: 'Topic' }
      & TopicFragment
    ) | null> | null } | null };

/**
 * What cleanYourTopicV2 turns into a module. topic and expert are nullable by type, but the mapper
 * refuses the module without them, whereas a null expert_posts becomes [] and a null
 * referring_topic gives the name ''. The expert is a User with an expert_group, not a
 * UserPublicProfile.
 */
export type TopicModuleFragment = { __typename?: 'TopicModule', referring_topic: { __typename?: 'Topic', name: string | null } | null, expert: (
    { __typename?: 'User' }
    & UserSimplifiedFragment
  ) | null, topic: (
    { __typename?: 'Topic' }
    & TopicFragment
  ) | null, articles: Array<(
    { __typename?: 'Article' }
    & ArticleFragment
  ) | null> | null, expert_posts: Array<(
    { __typename?: 'Post' }
    & SimplifiedPostFragment
  ) | null> | null, expert_articles: Array<(
    { __typename?: 'Article' }
    & ArticleFragment
  ) | null> | null };

export type YourTopicQueryVariables = Exact<{ [key: string]: never; }>;


export type YourTopicQuery = { __typename?: 'Query', yourTopic: (
    { __typename?: 'TopicModule' }
    & TopicModuleFragment
  ) | null };

export type AdjacentTopicQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The same fragment as in YourTopicQuery, under another field. cleanYourTopicV2 accepts the two
 * results merged, either one optional, and turns to adjacentTopic when yourTopic is null or
 * undefined.
 */
export type AdjacentTopicQuery = { __typename?: 'Query', adjacentTopic: (
    { __typename?: 'TopicModule' }
    & TopicModuleFragment
  ) | null };

export type SubscribeToTopicMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * The topic is not in the answer, so a TopicFragment loaded before keeps its old
 * is_user_subscribed, and lists built from it have to be updated by the caller.
 */
export type SubscribeToTopicMutation = { __typename?: 'Mutation', subscribeToTopic: boolean | null };

export type UnsubscribeFromTopicMutationVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type UnsubscribeFromTopicMutation = { __typename?: 'Mutation', unsubscribeFromTopic: boolean | null };

/**
 * The input of cleanTopicV2. A null created_at, name or updated_at makes the mapper refuse the
 * topic, while a null is_user_subscribed or is_ltd becomes false. id is not nullable, yet '' is
 * refused all the same.
 */
export type TopicFragment = { __typename?: 'Topic', id: string, created_at: string | null, is_user_subscribed: boolean | null, name: string | null, updated_at: string | null, is_ltd: boolean | null };

export type CurrentUserQueryVariables = Exact<{ [key: string]: never; }>;


export type CurrentUserQuery = { __typename?: 'Query', currentUser: (
    { __typename?: 'User' }
    & AllUserResultFragment
  ) | null };

export type CurrentUserIdQueryVariables = Exact<{ [key: string]: never; }>;


export type CurrentUserIdQuery = { __typename?: 'Query', currentUser: { __typename?: 'User', id: string } | null };

export type UserPublicProfileQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type UserPublicProfileQuery = { __typename?: 'Query', userPublicProfile: (
    { __typename?: 'UserPublicProfile' }
    & UserPublicProfileFragment
  ) | null };

export type UserSimplifiedQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Reads the same field as UserPublicProfileQuery with a shorter selection, but with headline,
 * which the longer fragment does not have. A long profile therefore can't simply be passed where
 * the short one is expected.
 */
export type UserSimplifiedQuery = { __typename?: 'Query', userPublicProfile: (
    { __typename?: 'UserPublicProfile' }
    & UserPublicSimplifiedFragment
  ) | null };

export type ExpertSimplifiedQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Joins the expert's group to the short profile, so a profile and a link to the group need one
 * request. Check expert_group for null before linking to it.
 */
export type ExpertSimplifiedQuery = { __typename?: 'Query', userPublicProfile: (
    { __typename?: 'UserPublicProfile', expert_group: (
      { __typename?: 'Group' }
      & MinimalGroupFragment
    ) | null }
    & UserPublicSimplifiedFragment
  ) | null };

export type UserRatingQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Three facts to weigh before asking for a rating, and null is possible for each. UserInput can
 * send has_submitted_rating and prompted_for_rating_at, but has no field for
 * can_receive_rating_prompt.
 */
export type UserRatingQuery = { __typename?: 'Query', currentUser: { __typename?: 'User', id: string, can_receive_rating_prompt: boolean | null, has_submitted_rating: boolean | null, prompted_for_rating_at: Array<string | null> | null } | null };

export type YourActivityQueryVariables = Exact<{
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<Array<InputMaybe<Status>> | InputMaybe<Status>>;
}>;


/**
 * Comments and posts in one list. Both have id, body and status, which can be read before
 * narrowing, while a title exists on posts alone. Build list keys from __typename and id, as the
 * ids belong to different kinds.
 */
export type YourActivityQuery = { __typename?: 'Query', currentUser: { __typename?: 'User', id: string, activity: { __typename?: 'UserActivityPage', items: Array<
        | (
          { __typename: 'Comment' }
          & SimplifiedCommentFragment
        )
        | (
          { __typename: 'Post' }
          & SimplifiedPostFragment
        )
       | null> | null } | null } | null };

export type UpdateUserMutationVariables = Exact<{
  id: Scalars['ID']['input'];
  user: UserInput;
}>;


/**
 * The same fragment as in CurrentUserQuery, so the answer can replace the loaded user. Of a
 * demographic that was sent, just the role, the age, the child's grade and the class grade come
 * back.
 */
export type UpdateUserMutation = { __typename?: 'Mutation', updateUser: (
    { __typename?: 'User' }
    & AllUserResultFragment
  ) | null };

export type FinalizeOnboardingMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Takes no variables, so it can't carry the answers given on the way; those have to be sent
 * separately, as through UpdateUserMutation. The flag is not the user's is_onboarding_complete,
 * which has to be read anew.
 */
export type FinalizeOnboardingMutation = { __typename?: 'Mutation', finalizeOnboarding: boolean | null };

export type ChangeEmailMutationVariables = Exact<{
  input: ChangeEmailInput;
}>;


/**
 * The new address is not in the answer, so the email in a loaded user stays the old one until the
 * user is fetched again.
 */
export type ChangeEmailMutation = { __typename?: 'Mutation', changeEmail: boolean | null };

export type ChangePasswordMutationVariables = Exact<{
  input: ChangePasswordWithPasswordInput;
}>;


/**
 * Both false and null leave the change unconfirmed, so success has to be tested with true.
 */
export type ChangePasswordMutation = { __typename?: 'Mutation', changePasswordWithPassword: boolean | null };

export type UploadProfilePictureMutationVariables = Exact<{
  /**
   * Upload is unknown to TypeScript, so the compiler accepts whatever is passed. The file has to
   * go out as part of a multipart request, since plain JSON has no place for it.
   */
  file: Scalars['Upload']['input'];
}>;


/**
 * success and url are nullable independently, so check url by itself before showing it, even when
 * success is true.
 */
export type UploadProfilePictureMutation = { __typename?: 'Mutation', uploadProfilePicture: { __typename?: 'ProfilePictureResult', success: boolean | null, url: string | null } | null };

export type RemovePhotoMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Has no url, and the picture in a loaded user is not touched by the answer; the caller has to
 * clear it once success is true.
 */
export type RemovePhotoMutation = { __typename?: 'Mutation', removeProfilePicture: { __typename?: 'ProfilePictureResult', success: boolean | null } | null };

export type DeleteAccountMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * The field is requestAccountDeletion: true speaks of the request, and does not say that the
 * account is already gone.
 */
export type DeleteAccountMutation = { __typename?: 'Mutation', requestAccountDeletion: boolean | null };

/**
 * null is an unknown setting rather than one that is turned off, so a switch needs a chosen
 * default. The object as a whole may be null too where CurrentUserFragment includes it.
 */
export type UserNotificationPreferencesFragment = { __typename?: 'UserNotificationPreferences', email: boolean | null, push: boolean | null, email_frequency: UserNotificationPreferencesEmailFrequency | null, show_expert_activity: boolean | null, show_comments_and_replies: boolean | null, show_group_activity: boolean | null, show_announcements: boolean | null };

/**
 * The user's own record, with fields such as zip_code and the times of agreement that
 * UserPublicProfileFragment does not have. agreed_to_terms_at and agreed_to_group_terms_at are
 * times and not flags, so compare them with null. Adding a field here also widens the answer to
 * UpdateUserMutation.
 */
export type CurrentUserFragment = { __typename?: 'User', id: string, is_moderator: boolean | null, agreed_to_group_terms_at: string | null, agreed_to_terms_at: string | null, bio: string | null, classifications: Array<UserClassification | null> | null, email: string | null, expert_author_id: string | null, expert_bio: string | null, expert_display_name: string | null, first_name: string | null, is_child_profile_visible: boolean | null, is_expert: boolean | null, is_onboarding_complete: boolean | null, is_profile_visible: boolean | null, last_name: string | null, city: string | null, state: string | null, zip_code: string | null, introduction: string | null, unseen_notifications_count: number | null, picture: string | null, pronouns: string | null, title: string | null, dismissed_location_group_recommendation_modal: boolean | null, notification_preferences: (
    { __typename?: 'UserNotificationPreferences' }
    & UserNotificationPreferencesFragment
  ) | null, core_action_progress: { __typename?: 'CoreActionProgress', post_created: boolean | null, comment_created: boolean | null, reaction_created: boolean | null, resource_center_viewed: boolean | null, core_progress_viewed: boolean | null } | null };

export type UserRoleFragment = { __typename?: 'User', is_moderator: boolean | null };

/**
 * Serves the parent, individual and other parts of classification_data. The type allows an age and
 * diagnoses beside is_selected: false, so check is_selected before treating the data as the user's
 * present choice.
 */
export type UserClassificationFragment = { __typename?: 'UserClassificationData', age: number | null, diagnoses: Array<Diagnoses | null> | null, diagnoses_description: string | null, ed_level: EducationLevel | null, is_selected: boolean | null };

/**
 * Has grade_level on top of the fields of UserClassificationFragment. The two differ in
 * __typename, so the compiler doesn't accept one for the other even where grade_level is not
 * needed.
 */
export type UserEducatorClassificationFragment = { __typename?: 'EducatorUserClassificationData', grade_level: GradeLevel | null, ed_level: EducationLevel | null, diagnoses: Array<Diagnoses | null> | null, age: number | null, diagnoses_description: string | null, is_selected: boolean | null };

/**
 * Describes the user twice: classification_data in four parts, and demographic as a role with
 * details. The type does not keep them in agreement, nor the role with its details, so check
 * here_for_self, parent_or_caregiver and educator for null even when the role points to one of
 * them.
 */
export type AllUserResultFragment = (
  { __typename?: 'User', classification_data: { __typename?: 'ClassificationData', parent: (
      { __typename?: 'UserClassificationData' }
      & UserClassificationFragment
    ) | null, educator: (
      { __typename?: 'EducatorUserClassificationData' }
      & UserEducatorClassificationFragment
    ) | null, individual: (
      { __typename?: 'UserClassificationData' }
      & UserClassificationFragment
    ) | null, other: (
      { __typename?: 'UserClassificationData' }
      & UserClassificationFragment
    ) | null } | null, demographic: { __typename?: 'Demographic', role: DemographicRole | null, here_for_self: { __typename?: 'HereForSelfDetails', age: HereForSelfDetailsAge | null } | null, parent_or_caregiver: { __typename?: 'ParentOrCaregiverDetails', childs_grade: ChildGrade | null } | null, educator: { __typename?: 'EducatorDetails', class_grade: ClassGrade | null } | null } | null }
  & CurrentUserFragment
);

/**
 * expert_group nests a MinimalGroupFragment, whose expert is once more a user but with just an id
 * and a few labels, so the nesting ends there. is_internal_expert is not among the fields of
 * CurrentUserFragment.
 */
export type UserFragment = { __typename?: 'User', bio: string | null, is_moderator: boolean | null, classifications: Array<UserClassification | null> | null, email: string | null, expert_bio: string | null, expert_display_name: string | null, is_internal_expert: boolean | null, first_name: string | null, id: string, is_expert: boolean | null, last_name: string | null, picture: string | null, pronouns: string | null, title: string | null, city: string | null, state: string | null, zip_code: string | null, expert_group: (
    { __typename?: 'Group' }
    & MinimalGroupFragment
  ) | null };

/**
 * Selected on User, whereas UserPublicSimplifiedFragment is on UserPublicProfile. This one has
 * expert_bio and expert_group, that one title, city, state and headline, so code that takes both
 * has to allow for fields that exist on one side alone.
 */
export type UserSimplifiedFragment = { __typename?: 'User', id: string, first_name: string | null, last_name: string | null, is_expert: boolean | null, expert_display_name: string | null, picture: string | null, is_internal_expert: boolean | null, is_moderator: boolean | null, expert_bio: string | null, expert_group: (
    { __typename?: 'Group' }
    & MinimalGroupFragment
  ) | null };

/**
 * location, city and state are separate nullable texts, so a line for the place has to be joined
 * from those that have a value, or a null city leaves a stray comma. roles and is_moderator are
 * separate too, and the type does not tie them together.
 */
export type UserPublicProfileFragment = { __typename?: 'UserPublicProfile', bio: string | null, city: string | null, classifications: Array<UserClassification | null> | null, email: string | null, expert_bio: string | null, expert_display_name: string | null, first_name: string | null, id: string, is_expert: boolean | null, is_moderator: boolean | null, last_name: string | null, location: string | null, picture: string | null, pronouns: string | null, roles: Array<UserRole | null> | null, state: string | null, title: string | null };

/**
 * The author of a post as PostDetailsFragment gives it. expert_display_name stands apart from
 * first_name and last_name, and the three may be null, so a label needs a fixed order of fallbacks
 * that ends in a text of its own.
 */
export type UserPublicSimplifiedFragment = { __typename?: 'UserPublicProfile', id: string, title: string | null, first_name: string | null, last_name: string | null, is_expert: boolean | null, is_moderator: boolean | null, expert_display_name: string | null, picture: string | null, city: string | null, state: string | null, headline: string | null };
