import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { AssessmentPoll } from '@/data/poll/pollMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';

/** What members write, and what they react to. A comment on a comment is a reply; a prompt is a quick tip. */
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

/** What leads to a comment's replies, or to a reply among the others. A screen that is open already merges them in. */
export const paramsOfReplies = (comment: SimplifiedComment) =>
  isReply(comment) ? { reply: comment, comment: undefined } : { comment, reply: undefined };

declare module '@/navigation/routeParams' {
  interface RouteParams {
    PostScreen: { post: SimplifiedPost; focusComment?: boolean };
    /** `reply`: its comment is still to be loaded. */
    RepliesScreen: { comment?: SimplifiedComment; reply?: SimplifiedComment; focusComment?: boolean };
    TipPostScreen: { prompt: SimplifiedPrompt };
    EditAPostScreen: { post: ContentItem };
  }
}
