/*
 * Reads, creates, edits and moderates comments. Access follows the thread: opening a comment also
 * opens the post it belongs to, and a new comment needs a parent that its author can open.
 * Creation runs in a fixed order: check the parent, build the record, store it, then notify.
 * Removing, hiding and restoring only set a status, which `openComment` checks on later reads.
 */
import { openPost } from './post';
import {
  author,
  changeStatus,
  commentPage,
  mayEdit,
  newText,
  reactionFields,
  richBody,
  touch,
  written,
  type RichInput,
} from './text';
import { find, postOf, refuse, type Context, type Statuses } from '../community';
import type { PageArgs } from '../lists';
import { tellOfComment } from '../notify';
import type { Comment as CommentRecord } from '../records';
import { addComment } from '../world';

/** Refuses comments that the member may not read. */
export function openComment(id: string, context: Context) {
  const { world, me } = context;
  const comment = find(world.comments, id, 'comment');
  // A removed comment is closed to moderators too; a hidden one is still open to them.
  if (comment.status === 'REMOVED') refuse('This comment has been deleted.');
  if (comment.status !== 'VISIBLE' && !me.is_moderator) refuse('This comment is hidden.');
  const post = postOf(world, comment);
  // A visible comment is no way around its post: if the post can't be opened, neither can the
  // comment.
  if (post) openPost(post.id, context);
  return comment;
}

const Comment = {
  ...reactionFields,
  created_by2: author,
  rich_body: richBody,
  // The parent's type is not consulted; the id is tried in each collection in turn, so ids must
  // differ between them.
  parent: ({ parentId }: CommentRecord, _: unknown, { world }: Context) =>
    world.posts.get(parentId) ??
    world.comments.get(parentId) ??
    world.prompts.get(parentId) ??
    world.polls.get(parentId),
  comments: ({ id }: CommentRecord, args: PageArgs & { status?: Statuses }, context: Context) =>
    commentPage(id, args, context),
};

type CommentInput = { parentId: string; parentType: string; body?: string | null; rich_body: RichInput };

/**
 * Called for their refusals, not their results. A comment as parent goes through `openComment`,
 * and so through the checks on its post as well.
 */
const parents: Record<string, (id: string, context: Context) => unknown> = {
  Post: openPost,
  Comment: openComment,
  // Tips and polls belong to no group, so here it is enough that they exist.
  Prompt: (id, { world }) => find(world.prompts, id, 'tip'),
  Assessment: (id, { world }) => find(world.polls, id, 'poll'),
};

const Mutation = {
  createComment(_: unknown, { input }: { input: CommentInput }, context: Context) {
    const { parentId, parentType, body, rich_body } = input;
    // Must come first, so that a refused parent leaves no comment, progress or notifications
    // behind.
    parents[parentType]!(parentId, context);
    const comment: CommentRecord = {
      ...newText(context, body, rich_body),
      __typename: 'Comment',
      parent_type: parentType,
      parentId,
    };
    // Stored before the notifications go out, because `tellOfComment` works from the parent's
    // replies in the world.
    addComment(context.world, comment);
    context.me.core_action_progress.comment_created = true;
    // Has no effect for a comment on a tip or poll, since it looks for the parent only among posts
    // and comments.
    tellOfComment(context, comment);
    return comment;
  },
  updateComment(
    _: unknown,
    { id, input }: { id: string; input: Partial<Pick<CommentInput, 'body' | 'rich_body'>> },
    context: Context,
  ) {
    const comment = find(context.world.comments, id, 'comment');
    // Checked before the record is touched, so a refused edit leaves it as it was.
    mayEdit(comment, context);
    return Object.assign(touch(comment), written(input.body, input.rich_body));
  },
  removeComment: (_: unknown, { id }: { id: string }, context: Context) =>
    changeStatus(find(context.world.comments, id, 'comment'), 'REMOVED', context),
  hideComment: (_: unknown, { id }: { id: string }, context: Context) =>
    changeStatus(find(context.world.comments, id, 'comment'), 'HIDDEN', context),
  restoreComment: (_: unknown, { id }: { id: string }, context: Context) =>
    changeStatus(find(context.world.comments, id, 'comment'), 'VISIBLE', context),
};

export const comment = {
  Comment,
  Mutation,
  Query: { comment: (_: unknown, { id }: { id: string }, context: Context) => openComment(id, context) },
};
