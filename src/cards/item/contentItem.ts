import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { AssessmentPoll } from '@/data/poll/pollMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';

/** All that members write or react to. A reply is a comment on a comment, a prompt is a quick tip. */
export type ContentItem = SimplifiedPost | SimplifiedComment | SimplifiedPrompt | AssessmentPoll;
export type ContentType = ContentItem['type'];
export type ItemOf<Type extends ContentType> = Extract<ContentItem, { type: Type }>;

const isOf =
  <Type extends ContentType>(type: Type) =>
  (item: { type?: unknown } | null | undefined): item is ItemOf<Type> =>
    item?.type === type;

export const isPost = isOf('post');
export const isComment = isOf('comment');
export const isPrompt = isOf('prompt');
export const isReply = (item: ContentItem | null | undefined) => isComment(item) && item.parent_type === 'Comment';

/**
 * The parameters for a comment's replies, or for a single reply. Both are set, since an open screen merges them with
 * its own.
 */
export const paramsOfReplies = (comment: SimplifiedComment) =>
  isReply(comment) ? { reply: comment, comment: undefined } : { comment, reply: undefined };

declare module '@/navigation/routeParams' {
  interface RouteParams {
    PostScreen: { post: SimplifiedPost; focusComment?: boolean };
    /** With `reply`, the screen still has to load the comment above it. */
    RepliesScreen: { comment?: SimplifiedComment; reply?: SimplifiedComment; focusComment?: boolean };
    TipPostScreen: { prompt: SimplifiedPrompt };
    EditAPostScreen: { post: ContentItem };
  }
}
