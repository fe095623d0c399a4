import { cleanArray } from '@/base/mapper';
import { COMMENTS_ON_POST, REPLIES_ON_COMMENT } from '@/data/comment/commentDocuments';
import { cleanSimplifiedCommentV2 } from '@/data/comment/commentMapper';
import { ASSESSMENT_COMMENTS } from '@/data/poll/pollDocuments';
import { PROMPT_COMMENTS } from '@/data/prompt/promptDocuments';
import { listSource } from '@/data/query/usePagedList';
import type { SimplifiedCommentFragment } from '@/data/types';

const inOrder = (items: readonly (SimplifiedCommentFragment | null)[]) => cleanArray(cleanSimplifiedCommentV2, items);

/** The server sends the newest first, but the screen shows them last. */
const newestLast = {
  map: (items: readonly (SimplifiedCommentFragment | null)[]) => inOrder(items).reverse(),
  endsAt: 'total',
} as const;

export const postComments = listSource({
  name: 'CommentsOnPost',
  document: COMMENTS_ON_POST,
  page: (data) => data.post?.comments,
  ...newestLast,
});

export const tipComments = listSource({
  name: 'PromptComments',
  document: PROMPT_COMMENTS,
  page: (data) => data.promptComments,
  ...newestLast,
});

export const pollComments = listSource({
  name: 'AssessmentComments',
  document: ASSESSMENT_COMMENTS,
  page: (data) => data.assessmentComments,
  ...newestLast,
});

/** Replies are sent oldest first. */
export const replies = listSource({
  name: 'RepliesOnComment',
  document: REPLIES_ON_COMMENT,
  page: (data) => data.comment?.comments,
  map: inOrder,
  endsAt: 'total',
});
