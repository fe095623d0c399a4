/** The records of a community. Fields that are answered unchanged have the schema's names. */

/** `counts` includes people who are not named in `reactions`. */
export type Reactable = { counts: Record<string, number>; reactions: Map<string, string> };

type Mention = { id: string; type: string };
export type RichText = { content: string; mention?: Mention }[];

export type Preferences = {
  email: boolean;
  email_frequency: string;
  push: boolean;
  show_announcements: boolean;
  show_comments_and_replies: boolean;
  show_expert_activity: boolean;
  show_group_activity: boolean;
};

/** What a member told about themself; the details are the app's input as it came. */
export type Demographic = {
  role: string;
  interests?: string[] | null;
  parent_or_caregiver?: {
    childs_grade?: string;
    zip_code?: string;
    why_joriva?: string;
    childs_challenges?: Challenges;
  } | null;
  educator?: { class_grade?: string; zip_code?: string; students_challenges?: string[] } | null;
  here_for_self?: { age?: string; zip_code?: string; why_joriva?: string; challenges?: Challenges } | null;
};
type Challenges = { diagnoses?: string[] | null; struggles?: string[] | null };

export type Notice = {
  __typename: 'Notification';
  id: string;
  /** post, comment or reply */
  type: string;
  subject_type: string;
  subjectId: string;
  by: string;
  actors: Set<string>;
  /** The number of people besides `actors`. */
  others: number;
  unseen: boolean;
  created_at: string;
  updated_at: string;
};

export type Member = {
  id: string;
  email: string;
  password: string;
  first_name: string;
  last_name: string;
  title?: string;
  pronouns?: string;
  bio?: string;
  picture?: string;
  headline: string;
  zip_code?: string;
  city?: string;
  state?: string;
  introduction?: string;
  classifications: string[];
  demographic?: Demographic;
  is_moderator: boolean;
  is_expert: boolean;
  /** Works for the organisation. */
  is_internal_expert: boolean;
  expert_display_name?: string;
  expert_subtitle?: string;
  expert_bio?: string;
  created_at: string;
  agreed_to_terms_at?: string;
  is_onboarding_complete: boolean;
  notification_preferences: Preferences;
  core_action_progress: Record<string, boolean>;
  dismissed_location_group_recommendation_modal: boolean;
  can_receive_rating_prompt: boolean;
  has_submitted_rating: boolean;
  prompted_for_rating_at: string[];
  topics: Set<string>;
  /** The time of saving, by id. */
  savedPosts: Map<string, string>;
  savedArticles: Map<string, string>;
  dismissedAnnouncements: Set<string>;
  notifications: Notice[];
  /** A suspended account. */
  banned: boolean;
  deletionRequested: boolean;
};

export type Group = {
  __typename: 'Group';
  id: string;
  name: string;
  type: string;
  description: string;
  short_description: string;
  color: string;
  picture: string;
  expertId?: string;
  topicIds: string[];
  pinned: string[];
  accessCode?: string;
  location?: { city: string; state: string };
  /** The time of joining, by member. */
  members: Map<string, string>;
  created_at: string;
};

export type Topic = { __typename: 'Topic'; id: string; name: string; is_ltd: boolean; created_at: string };

type Text = Reactable & {
  id: string;
  authorId: string;
  status: string;
  body: string;
  richText: RichText;
  is_edited: boolean;
  created_at: string;
  updated_at: string;
};

export type Post = Text & {
  __typename: 'Post';
  type: string;
  title: string;
  groupId: string;
  topicIds: string[];
  intro_tags?: { classifications: string[]; ltds: string[]; topics: string[] };
  link?: string;
};

export type Comment = Text & { __typename: 'Comment'; parent_type: string; parentId: string };

export type Prompt = Reactable & {
  __typename: 'Prompt';
  id: string;
  title: string;
  body: string;
  topicIds: string[];
};

export type Poll = Reactable & {
  __typename: 'Assessment';
  id: string;
  question: string;
  /** `voters`, latest first, names only some of the `votes`. */
  choices: { text: string; votes: number; voters: string[] }[];
};

export type Flag = { by: string; subjectType: string; subjectId: string; reason: string; description?: string | null };
