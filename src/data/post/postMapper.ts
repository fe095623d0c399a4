/*
 * Turns posts as the server sends them into the one shape that the app uses, or refuses them with
 * a reason. makePost does the work for both entrances: ordinary posts, which may carry the tags of
 * an introduction, and feed posts, which name some fields differently and bring the author along.
 * Fields a post can't do without are checked first, and the rest get defaults. Lesser records such
 * as the link preview are dropped when invalid, without harm to the post.
 */
import type { PostType, ReactionType, Status } from '@/base/enums';
import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { build, cleanArray, optional, refuse, required } from '@/base/mapper';
import { cleanSimplifiedGroupV2, type SimplifiedGroup } from '../group/groupMapper';
import type { FeedPostFragment, IntroductionPostQuery, SimplifiedPostFragment } from '../types';
import { cleanUsersV2, cleanUserV2, type UserProfile } from '../user/userMapper';
import { cleanLinkPreviewV2, type LinkPreview } from './linkPreviewMapper';
import { cleanRichBody, textOf, type RichBodyPart } from './richBodyMapper';

/** How often each reaction was given. */
export type ReactionRollup = Partial<Record<ReactionType, number>>;

/** What the author of an introduction chose. */
type IntroTags = { classifications: string[]; ltds: string[]; topics: string[] };

export type SimplifiedPost = {
  id: string;
  title: string;
  body: string;
  postType: PostType;
  numComments: number;
  numReactions: number;
  reaction_rollup: ReactionRollup;
  status: Status;
  created_at: string;
  updated_at: string;
  isBookmarked: boolean;
  is_edited: boolean;
  has_expert_engagement: boolean;
  current_user_reaction?: ReactionType;
  /**
   * May be empty, while body always has text.
   */
  rich_body: RichBodyPart[];
  link_preview?: LinkPreview;
  createdById: string;
  createdByHeadline: string;
  group: SimplifiedGroup;
  /**
   * Unset unless at least one tag was chosen.
   */
  intro_tags?: IntroTags;
  /** Only in feeds. */
  created_by?: UserProfile;
  /** Only in feeds. */
  experts_commented?: UserProfile[];
  type: 'post';
};

type IntroTagsInput = NonNullable<IntroductionPostQuery['post']>['intro_tags'];
/**
 * The tags are optional because just the query for an introduction asks for them.
 */
type PostInput = SimplifiedPostFragment & { intro_tags?: IntroTagsInput };

const texts = (list?: readonly (string | null)[] | null) => (list ?? []).filter((text) => text !== null);

/**
 * Shared by a missing status and a removed post, which are refused alike.
 */
const NO_STATUS = 'no status or status === Status.REMOVED';

function cleanIntroTags(tags?: IntroTagsInput): IntroTags | undefined {
  if (!tags) return undefined;
  const lists = { classifications: texts(tags.classifications), ltds: texts(tags.ltds), topics: texts(tags.topics) };
  // Three empty lists count as no tags. For example, classifications [null], ltds [] and topics
  // null give undefined.
  return Object.values(lists).some((list) => list.length) ? lists : undefined;
}

/** The fields that feeds name differently or derive from others. */
type Own = Pick<PostInput, 'id' | 'title' | 'isBookmarked'>;

/**
 * Takes the differing fields apart from the rest, so that the type checker stops it from reading
 * them off a feed post. The first failed check decides the reason, so the order of the checks
 * matters.
 */
function makePost(post: Omit<PostInput, keyof Own>, own: Own): SimplifiedPost {
  const id = required(own.id, 'no id');
  const postType = required(post.type, 'no postType');
  const reaction_rollup = required(post.reaction_rollup, 'no reaction_rollup');
  const status = required(post.status, NO_STATUS);
  if (status === 'REMOVED') refuse(NO_STATUS);
  const created_at = required(post.created_at, 'no created_at');
  const updated_at = required(post.updated_at, 'no updated_at');
  const createdById = required(post.created_by2?.id, 'no createdById');
  // A group that its own mapper refuses, for instance because is_user_subscribed is null, makes
  // the whole post invalid.
  const group = required(cleanSimplifiedGroupV2(post.group), 'no group', () => 'group isDevReason');
  // The joined parts stand in only for a null body. A body of " " is kept by textOf and refused on
  // the next line, even if rich_body has text.
  const body = textOf(post);
  if (!body.trim()) refuse('minimal post missing body');

  return {
    id,
    title: own.title ?? '',
    body,
    postType,
    numComments: post.cached_counts?.comment_count ?? 0,
    numReactions: post.cached_counts?.reaction_count ?? 0,
    reaction_rollup,
    status,
    created_at,
    updated_at,
    isBookmarked: own.isBookmarked ?? false,
    is_edited: post.is_edited ?? false,
    has_expert_engagement: post.has_expert_engagement ?? false,
    current_user_reaction: optional(post.current_user_reaction?.type),
    rich_body: cleanRichBody(post),
    link_preview: optional(cleanLinkPreviewV2(post.featured_url)),
    createdById,
    createdByHeadline: post.created_by2?.headline || 'community member',
    group,
    intro_tags: cleanIntroTags(post.intro_tags),
    type: 'post',
  };
}

/**
 * An ordinary post has its id, title and bookmark flag under the usual names, so it serves as both
 * arguments.
 */
export const cleanSimplifiedPostV2 = build('cleanSimplifiedPostV2', (post: PostInput) => makePost(post, post));

/**
 * Keeps refused posts as reasons in the list, so callers have to filter them out.
 */
export const cleanSimplifiedPostsV2 = (posts?: readonly (PostInput | null)[] | null) =>
  cleanArray(cleanSimplifiedPostV2, posts);

/**
 * The bookmark record decides whether the post is saved, not the post's isBookmarked flag. An
 * author without an id refuses the post in makePost, whereas invalid entries among the experts are
 * just left out.
 */
export const cleanSimplifiedFeedPostV2 = build(
  'cleanSimplifiedFeedPostV2',
  (post: FeedPostFragment): SimplifiedPost => ({
    ...makePost(post, { id: post.maybeId, title: post.maybeTitle, isBookmarked: !!post.bookmark?.created_at }),
    created_by: optional(cleanUserV2(post.created_by2)),
    experts_commented: getArrayWithNoDevReasons(cleanUsersV2(post.experts_commented)),
  }),
);
