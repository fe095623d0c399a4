/*
 * Reads, publishes and edits posts and keeps members' bookmarks. `openPost` is the gate for
 * reading a single post, used by the query, the bookmarks and the reactions. Both ways of creating
 * a post end in `publish`, which stores it, notes the member's progress and sends word of it.
 * Removing, hiding and restoring change the status and leave the record in place.
 */
import {
  author,
  changeStatus,
  commentPage,
  countsOf,
  mayEdit,
  newText,
  reactionFields,
  richBody,
  touch,
  written,
  type RichInput,
} from './text';
import { previewOf } from './preview';
import { topicsByIds } from './topic';
import { canRead, find, isIn, isPrivate, refuse, thread, type Context, type Statuses } from '../community';
import { page, type PageArgs } from '../lists';
import { tellOfPost } from '../notify';
import type { Group, Post as PostRecord } from '../records';
import type { World } from '../world';

/** Refuses posts that the member may not read. */
export function openPost(id: string, { world, me }: Context) {
  // The order decides which message is given. A removed post is closed even to its author and to
  // moderators, while a hidden one stays open to both. The group check comes last and applies to
  // authors too.
  const post = find(world.posts, id, 'post');
  if (post.status === 'REMOVED') refuse('This post has been deleted.');
  if (post.status !== 'VISIBLE' && !me.is_moderator && post.authorId !== me.id) refuse('This post is hidden.');
  if (!canRead(world.groups.get(post.groupId)!, me)) refuse('Join this private group to read its posts.');
  return post;
}

/**
 * Authors are gathered in a set first, so an expert with several comments appears once.
 */
export function expertsIn({ id }: PostRecord, world: World) {
  const authors = new Set(thread(world, id).map(({ authorId }) => authorId));
  return [...authors].map((author) => world.members.get(author)!).filter(({ is_expert }) => is_expert);
}

/**
 * Gives undefined for a post that is not saved.
 */
const bookmark = ({ id }: PostRecord, _: unknown, { me }: Context) => {
  const created_at = me.savedPosts.get(id);
  return created_at && { created_at };
};

const Post = {
  ...reactionFields,
  created_by2: author,
  rich_body: richBody,
  cached_counts: countsOf,
  bookmark,
  isBookmarked: ({ id }: PostRecord, _: unknown, { me }: Context) => me.savedPosts.has(id),
  group: ({ groupId }: PostRecord, _: unknown, { world }: Context) => world.groups.get(groupId),
  topics: ({ topicIds }: PostRecord, _: unknown, { world }: Context) => topicsByIds(world, topicIds),
  featured_url: ({ link }: PostRecord, _: unknown, context: Context) => link && previewOf(link, context),
  experts_commented: (post: PostRecord, _: unknown, { world }: Context) => expertsIn(post, world),
  has_expert_engagement: (post: PostRecord, _: unknown, { world }: Context) => expertsIn(post, world).length > 0,
  comments: ({ id }: PostRecord, args: PageArgs & { status?: Statuses }, context: Context) =>
    commentPage(id, args, context),
};

const Query = {
  post: (_: unknown, { id }: { id: string }, context: Context) => openPost(id, context),
  savedPosts(_: unknown, args: PageArgs, { world, me }: Context) {
    // Sorts by the time of saving, latest first, not by the age of the post. Saved ids without a
    // post in `world` vanish in the `flatMap`.
    const saved = [...me.savedPosts]
      .sort(([, a], [, b]) => (a < b ? 1 : -1))
      .flatMap(([id]) => world.posts.get(id) ?? []);
    // Hidden, removed or no longer readable posts stay in `savedPosts` and come back once they are
    // open again. They are dropped before paging, so pages have no gaps.
    const open = saved.filter(({ status, groupId }) => status === 'VISIBLE' && canRead(world.groups.get(groupId)!, me));
    return page(open, args);
  },
};

type PostInput = {
  type: string;
  title?: string | null;
  body?: string | null;
  rich_body: RichInput;
  group: string;
  featured_url?: string | null;
};

/**
 * The defaults stand before `fields`, so a caller can override them: an introduction sets no title
 * and keeps the blank one. The post takes the first topic of its group unless told otherwise.
 */
function publish(
  group: Group,
  fields: Pick<PostRecord, 'type'> & Partial<PostRecord>,
  context: Context,
  rich: RichInput,
) {
  const { world, me } = context;
  const post: PostRecord = {
    ...newText(context, '', rich),
    __typename: 'Post',
    title: '',
    groupId: group.id,
    topicIds: group.topicIds.slice(0, 1),
    ...fields,
  };
  world.posts.set(post.id, post);
  me.core_action_progress.post_created = true;
  // Comes after the post is stored, so whatever this call looks up in `world.posts` already
  // includes it.
  tellOfPost(context, post);
  return post;
}

const Mutation = {
  createPost(_: unknown, { input }: { input: PostInput }, context: Context) {
    const { type, title, rich_body, featured_url } = input;
    const group = find(context.world.groups, input.group, 'group');
    // Only private groups demand membership; elsewhere anyone may post.
    if (isPrivate(group) && !isIn(group, context.me)) refuse('Join this private group to post in it.');
    return publish(group, { type, title: title?.trim() ?? '', link: featured_url ?? undefined }, context, rich_body);
  },
  submitIntroduction(
    _: unknown,
    { input: { body, intro_tags } }: { input: { body: string; intro_tags?: Partial<PostRecord['intro_tags']> } },
    context: Context,
  ) {
    const { world, me } = context;
    // Relies on a group of this type being in the world; without one, `publish` would fail on
    // undefined.
    const group = [...world.groups.values()].find(({ type }) => type === 'MEET_THE_COMMUNITY')!;
    // Tags that were sent replace the empty lists one by one: with `topics` alone, the other two
    // stay empty.
    const tags = { classifications: [], ltds: [], topics: [], ...intro_tags };
    const post = publish(group, { type: 'INTRODUCTION', intro_tags: tags }, context, [{ content: body }]);
    // The profile keeps its own copy of the text, so a later edit of the post through `updatePost`
    // leaves it as it was.
    me.introduction = post.body;
    return post;
  },
  updatePost(_: unknown, { id, input }: { id: string; input: Partial<PostInput> }, context: Context) {
    const post = find(context.world.posts, id, 'post');
    // The result is not used, so a refusal has to be thrown to keep the lines below from running.
    mayEdit(post, context);
    const text = input.rich_body || input.body ? written(input.body, input.rich_body) : {};
    // Null or missing values keep the old ones. A title of blanks is trimmed to an empty string,
    // which is not null and therefore clears the title.
    return Object.assign(touch(post), text, {
      type: input.type ?? post.type,
      title: input.title?.trim() ?? post.title,
    });
  },
  removePost: (_: unknown, { id }: { id: string }, context: Context) =>
    changeStatus(find(context.world.posts, id, 'post'), 'REMOVED', context),
  hidePost: (_: unknown, { id }: { id: string }, context: Context) =>
    changeStatus(find(context.world.posts, id, 'post'), 'HIDDEN', context),
  // Uses `find` because `openPost` refuses removed posts, which could then never be restored.
  restorePost: (_: unknown, { id }: { id: string }, context: Context) =>
    changeStatus(find(context.world.posts, id, 'post'), 'VISIBLE', context),
  // Saving a post again renews its time and moves it to the top of the saved list.
  bookmarkPost(_: unknown, { id }: { id: string }, context: Context) {
    const post = openPost(id, context);
    context.me.savedPosts.set(id, new Date().toISOString());
    return post;
  },
  deletePostBookmark(_: unknown, { id }: { id: string }, context: Context) {
    const post = openPost(id, context);
    context.me.savedPosts.delete(id);
    return post;
  },
};

export const post = { Post, Query, Mutation };
