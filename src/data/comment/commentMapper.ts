/*
 * Turns a comment as the server's fragment gives it into the flat record that the app uses. The
 * checks run in order, and the first that fails decides the reason for the refusal. The id, dates,
 * reactions, parent, author and status must be there, while the reply count and the edited mark
 * fall back to 0 and false.
 */
import type { Commentable, ReactionType, Status } from '@/base/enums';
import { build, optional, refuse, required } from '@/base/mapper';
import type { ReactionRollup } from '../post/postMapper';
import { cleanRichBody, textOf, type RichBodyPart } from '../post/richBodyMapper';
import type { SimplifiedCommentFragment } from '../types';

/** A comment, or a reply if its parent is a comment. */
export type SimplifiedComment = {
  body: string;
  created_at: string;
  parentId: string;
  /**
   * Taken from the parent's `__typename`, such as 'Post', not from the field `parent_type` that
   * the fragment also asks for.
   */
  parent_type: Commentable;
  createdById: string;
  id: string;
  /** The number of replies. */
  numComments: number;
  reaction_rollup: ReactionRollup;
  status: Status;
  updated_at: string;
  current_user_reaction?: ReactionType;
  is_edited: boolean;
  rich_body: RichBodyPart[];
  type: 'comment';
};

const NO_STATUS = 'no status or status = removed';

/**
 * Each type here needs its own part with an `id` in the comment fragment, or its comments are
 * refused for want of a parent id. The element type includes undefined so that a missing parent
 * can be looked up too, and fails.
 */
const PARENTS: readonly (string | undefined)[] = ['Comment', 'Post', 'Prompt', 'Assessment'];

type Parent = SimplifiedCommentFragment['parent'];
const validParents = (parent: Parent | undefined): parent is NonNullable<Parent> & { __typename: Commentable } =>
  PARENTS.includes(parent?.__typename);

export const cleanSimplifiedCommentV2 = build(
  'cleanSimplifiedCommentV2',
  (comment: SimplifiedCommentFragment): SimplifiedComment => {
    const id = required(comment.id, 'invalid comment: !id');
    const reaction_rollup = required(comment.reaction_rollup, 'invalid comment');
    const created_at = required(comment.created_at, 'invalid comment');
    const updated_at = required(comment.updated_at, 'invalid comment');
    const { parent } = comment;
    if (!validParents(parent)) refuse('invalid comment parent');
    const parentId = required(parent.id, 'invalid comment parentId or parent_type');
    const body = textOf(comment);
    // Only the check trims: a text of two spaces is refused, but one with spaces around its words
    // is kept as it is.
    if (!body.trim()) refuse('comment missing body');
    const createdById = required(comment.created_by2?.id, 'comment missing createdById');
    const status = required(comment.status, NO_STATUS);
    // Any other status passes and stays in the result.
    if (status === 'REMOVED') refuse(NO_STATUS);

    return {
      body,
      created_at,
      parentId,
      parent_type: parent.__typename,
      createdById,
      id,
      numComments: comment.comments?.total ?? 0,
      reaction_rollup,
      status,
      updated_at,
      current_user_reaction: optional(comment.current_user_reaction?.type),
      is_edited: comment.is_edited ?? false,
      rich_body: cleanRichBody(comment),
      type: 'comment',
    };
  },
);
