import { randomUUID } from 'node:crypto';
import { inState, refuse, thread, type Context, type Statuses } from '../community';
import { page, reactionTotal, type PageArgs } from '../lists';
import { ownId } from '../members';
import type { Comment, Post, Reactable, RichText } from '../records';

type Text = Post | Comment;
export type RichInput = { content: string; tagged_object?: { id: string; type: string } | null }[];

const MAX_LENGTH = 20_000;

/** Checks a typed text and gives it both as plain and as rich text. */
export function written(body?: string | null, rich?: RichInput | null): Pick<Text, 'body' | 'richText'> {
  const richText: RichText = rich?.length
    ? rich.map(({ content, tagged_object: tagged }) => ({
        content,
        mention: tagged ? { type: tagged.type, id: ownId(tagged.id) } : undefined,
      }))
    : [{ content: body ?? '' }];
  const text = richText.map(({ content }) => content).join('');
  if (!text.trim()) refuse('The text is empty.');
  if (text.length > MAX_LENGTH) refuse(`The text is too long: ${MAX_LENGTH} characters at most.`);
  return { body: text, richText };
}

export function newText(context: Context, body?: string | null, rich?: RichInput | null) {
  const now = new Date().toISOString();
  return {
    ...written(body, rich),
    id: randomUUID(),
    authorId: context.me.id,
    status: 'VISIBLE',
    is_edited: false,
    created_at: now,
    updated_at: now,
    counts: {},
    reactions: new Map<string, string>(),
  };
}

export const touch = (text: Text) => Object.assign(text, { is_edited: true, updated_at: new Date().toISOString() });

export const richBody = ({ richText }: { richText: RichText }, _: unknown, { world }: Context) =>
  richText.map(({ content, mention }) => ({
    content,
    tagged_object2: mention && (mention.type === 'GROUP' ? world.groups : world.members).get(mention.id),
  }));

export const author = ({ authorId }: Text, _: unknown, { world }: Context) => world.members.get(authorId);

export const reactionFields = {
  reaction_rollup: ({ counts }: Reactable) =>
    Object.fromEntries(Object.entries(counts).filter(([, count]) => count > 0)),
  current_user_reaction({ id, reactions }: Reactable & { id: string }, _: unknown, { me }: Context) {
    const type = reactions.get(me.id);
    return type && { id: `${id}-${me.id}`, subject: id, type };
  },
};

/** The newest comments come first, but the oldest replies. */
export const commentPage = (
  id: string,
  { status, ...args }: PageArgs & { status?: Statuses },
  { world, me }: Context,
) => {
  const comments = (world.replies.get(id) ?? []).filter(inState(me, status));
  return page(world.comments.has(id) ? comments : comments.toReversed(), args);
};

export const commentTotal = ({ id }: { id: string }, { world }: Context) => thread(world, id).length;
/** A post's count includes the reactions to its comments. */
export const countsOf = (post: Post, _: unknown, context: Context) => ({
  comment_count: commentTotal(post, context),
  reaction_count: reactionTotal(post, ...thread(context.world, post.id)),
});

/** Moderators hide and restore; authors and moderators delete; only the author edits. */
export function changeStatus(text: Text, status: string, { me }: Context) {
  const may = me.is_moderator || (status === 'REMOVED' && text.authorId === me.id);
  if (!may) refuse(status === 'REMOVED' ? 'Only the author can delete this.' : 'Only moderators can do this.');
  if (text.status === 'REMOVED') refuse('This has been deleted.');
  text.status = status;
  return true;
}

export function mayEdit(text: Text, { me }: Context) {
  if (text.authorId !== me.id) refuse('Only the author can edit this.');
  if (text.status === 'REMOVED') refuse('This has been deleted.');
}
