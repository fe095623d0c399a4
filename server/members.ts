/*
 * Turns the JSON content into the member records that a community starts with, and provides the
 * blank record for accounts made later. `makeMembers` lays each entry over a blank member, so both
 * kinds have the same fields. What a member has already done is worked out from the posts,
 * comments and reactions, so it agrees with the content. Times come from the `ago` that the caller
 * passes in, as the content holds only ages in minutes.
 */
import comments from './content/comments.json';
import members from './content/members.json';
import notifications from './content/notifications.json';
import posts from './content/posts.json';
import reactions from './content/reactions.json';
import type { Ago } from './content';
import type { Demographic, Member, Notice } from './records';

/**
 * The type comes from the JSON itself, so a field removed from the content shows up as a type
 * error here.
 */
type MemberEntry = (typeof members)[number];
/**
 * Every role in the content needs an entry, because `makeMembers` takes the headline without
 * checking for undefined.
 */
const headlines: Record<string, string> = {
  parent: 'parent',
  educator: 'educator',
  adult: 'adult who learns differently',
  expert: 'expert',
  moderator: 'community manager',
};

/**
 * The first case that applies wins: someone with children is a caregiver whatever their role, and
 * only the first child counts. Experts and moderators without children get undefined.
 */
function demographic({
  role,
  children,
  classGrade,
  age,
  challenges,
  interests,
  zipCode,
}: MemberEntry): Demographic | undefined {
  // The first entry decides for the whole list: ['DYSLEXIA', 'ANXIETY'] becomes diagnoses,
  // ['ANXIETY', 'DYSLEXIA'] struggles. An empty or missing list gives empty diagnoses.
  const split = (list: string[] = []) =>
    list[0] && !['ADHD', 'DYSCALCULIA', 'DYSLEXIA'].includes(list[0]) ? { struggles: list } : { diagnoses: list };
  const [child] = children ?? [];
  if (child)
    return {
      role: 'PARENT_OR_CAREGIVER',
      interests,
      parent_or_caregiver: { childs_grade: child.grade, zip_code: zipCode, childs_challenges: split(child.challenges) },
    };
  // An educator's challenges stay one list, without the division into diagnoses and struggles.
  if (role === 'educator')
    return { role: 'EDUCATOR', interests, educator: { class_grade: classGrade, students_challenges: challenges } };
  if (role === 'adult')
    return { role: 'HERE_FOR_ME', interests, here_for_self: { age, challenges: split(challenges) } };
}

/** A new account's member record. */
export const blankMember = (
  account: Pick<Member, 'id' | 'email' | 'password' | 'first_name' | 'last_name' | 'created_at'>,
): Member => ({
  ...account,
  headline: 'community member',
  classifications: [],
  is_moderator: false,
  is_expert: false,
  is_internal_expert: false,
  is_onboarding_complete: false,
  notification_preferences: {
    email: true,
    email_frequency: 'WEEKLY',
    push: false,
    show_announcements: true,
    show_comments_and_replies: true,
    show_expert_activity: true,
    show_group_activity: true,
  },
  core_action_progress: {
    post_created: false,
    comment_created: false,
    reaction_created: false,
    resource_center_viewed: false,
    core_progress_viewed: false,
  },
  dismissed_location_group_recommendation_modal: false,
  can_receive_rating_prompt: true,
  has_submitted_rating: false,
  prompted_for_rating_at: [],
  topics: new Set(),
  savedPosts: new Map(),
  savedArticles: new Map(),
  dismissedAnnouncements: new Set(),
  notifications: [],
  banned: false,
  deletionRequested: false,
});

/**
 * Each call makes new objects and new actor Sets, so worlds built one after another share no
 * notices. `actors` starts with the one member in `by`, while `others` is taken over from the
 * content.
 */
const makeNotices = (ago: Ago) =>
  notifications.map((entry): Notice => ({
    __typename: 'Notification',
    id: entry.id,
    type: entry.type,
    subject_type: entry.subjectType,
    subjectId: entry.subject,
    by: entry.by,
    actors: new Set([entry.by]),
    others: entry.others,
    unseen: entry.unread,
    created_at: ago(entry.minutesAgo),
    updated_at: ago(entry.minutesAgo),
  }));

const hasWritten = (list: { author: string }[], id: string) => list.some(({ author }) => author === id);
/**
 * Only members listed under `first` count as having reacted.
 */
const hasReacted = (id: string) => reactions.some(({ first }) => first.some(({ member }) => member === id));

/** A member's id as the app knows it: that of an account with a password has a prefix, as at the real provider. */
export const publicId = (id: string) => (id.includes('|') ? id : `auth0|${id}`);
/**
 * Undoes `publicId`: "auth0|maya" becomes "maya", while an id with another provider's prefix stays
 * whole both ways. A token without `sub` makes this throw, which `whoAsks` and `refresh` turn into
 * a refusal.
 */
export const ownId = (shown: string) => shown.replace(/^auth0\|/, '');

/**
 * All members from the content share this password; accounts made by signing up have their own.
 */
const PASSWORD = 'Joriva-2026!';

/**
 * The Map keeps the order of the content, and of two entries with the same id the later one would
 * win.
 */
export const makeMembers = (ago: Ago) =>
  new Map(
    members.map((entry): [string, Member] => {
      const { id, expert } = entry;
      const joined = ago(entry.minutesAgo);
      // The blank member has to be spread first, so that the fields below replace its defaults,
      // such as the headline and the unfinished onboarding. Saved posts and articles are dated by
      // their place, 0 minutes ago, then 1, then 2, so the content lists them newest first. Only
      // maya starts with notifications.
      const member: Member = {
        ...blankMember({
          id,
          email: `${id}@example.org`,
          password: PASSWORD,
          first_name: entry.firstName,
          last_name: entry.lastName,
          created_at: joined,
        }),
        title: expert?.title,
        pronouns: entry.pronouns,
        bio: entry.bio,
        picture: entry.portrait && `/pictures/${entry.portrait}.png`,
        headline: headlines[entry.role]!,
        zip_code: entry.zipCode,
        city: entry.city,
        state: entry.state,
        introduction: posts.find(({ author, type }) => author === id && type === 'INTRODUCTION')?.body,
        classifications: entry.classifications,
        demographic: demographic(entry),
        is_moderator: entry.role === 'moderator',
        is_expert: !!expert,
        is_internal_expert: !!expert && !expert.isFromOutside,
        expert_display_name: expert?.displayName,
        expert_subtitle: expert?.subtitle,
        expert_bio: expert?.bio,
        agreed_to_terms_at: joined,
        is_onboarding_complete: true,
        core_action_progress: {
          post_created: hasWritten(posts, id),
          comment_created: hasWritten(comments, id),
          reaction_created: hasReacted(id),
          resource_center_viewed: entry.account !== 'newcomer',
          core_progress_viewed: entry.account !== 'newcomer',
        },
        prompted_for_rating_at: entry.askedForRatingAgo?.map(ago) ?? [],
        topics: new Set(entry.followedTopics),
        savedPosts: new Map(entry.savedPosts?.map((post, place) => [post, ago(place)])),
        savedArticles: new Map(entry.savedArticles?.map((article, place) => [article, ago(place)])),
        notifications: id === 'maya' ? makeNotices(ago) : [],
      };
      return [id, member];
    }),
  );
