/*
 * Holds one table with what differs between posts, comments, tips and polls: how to read and clean
 * their cache records, what the server calls them, which screen and link open them, and what they
 * report to analytics. Callers get a row either from an item in hand, by its `type`, or from a
 * `__typename`, as when only the type of a comment's parent is known. Both ways lead to the same
 * row objects.
 */
import type { TypedDocumentNode } from '@apollo/client';
import type { Commentable, Flaggable, ReactionInputSubjectType } from '@/base/enums';
import type { Mapped } from '@/base/devReasons';
import { SIMPLIFIED_COMMENT_FRAGMENT } from '@/data/comment/commentFragments';
import { cleanSimplifiedCommentV2 } from '@/data/comment/commentMapper';
import { ASSESSMENT_FRAGMENT } from '@/data/poll/pollDocuments';
import { cleanAssessmentPollV2 } from '@/data/poll/pollMapper';
import { SIMPLIFIED_POST_FRAGMENT } from '@/data/post/postFragments';
import { cleanSimplifiedPostV2, type SimplifiedPost } from '@/data/post/postMapper';
import { PROMPT_FRAGMENT } from '@/data/prompt/promptDocuments';
import { cleanPromptV2 } from '@/data/prompt/promptMapper';
import type {
  AssessmentFragment,
  PromptFragment,
  SimplifiedCommentFragment,
  SimplifiedPostFragment,
} from '@/data/types';
import type { DeepLinkTarget } from '@/navigation/deepLinks';
import type { RouteName } from '@/navigation/routes';
import { isPost, isReply, type ContentItem, type ContentType, type ItemOf } from './contentItem';

/** The ids in analytics events about an item. */
export type ContentAnalyticsIds = {
  [Id in 'post_id' | 'group_id' | 'comment_id' | 'reply_id' | 'prompt_id' | 'assessment_id']?: string;
};

/**
 * Pairs each item type with the shape of its cache record, so that a row's `fragment` and `clean`
 * have to agree on it.
 */
type Records = {
  post: SimplifiedPostFragment;
  comment: SimplifiedCommentFragment;
  prompt: PromptFragment;
  poll: AssessmentFragment;
};

type Kind<Type extends ContentType> = {
  /** Its `__typename`. */
  typeName: Commentable;
  fragment: TypedDocumentNode<Records[Type], Record<string, never>>;
  fragmentName: string;
  /**
   * Accepts null and undefined, so the result of a cache read that found nothing can be passed
   * straight in.
   */
  clean: (record: Records[Type] | null | undefined) => Mapped<ItemOf<Type>>;
  /** The server's name for it in reactions; `flaggable` is that in reports. */
  subjectType: ReactionInputSubjectType;
  flaggable: Flaggable;
  /** The screen that shows it with its comments. */
  screen: { route: RouteName; params: (item: ItemOf<Type>, focusComment: boolean) => object };
  link: (id: string) => DeepLinkTarget;
  /** `root`: the post, tip or poll that a comment belongs to. */
  eventIds: (item: ItemOf<Type>, root: ContentItem) => ContentAnalyticsIds;
  dimension: (item: ItemOf<Type>) => string;
};

/**
 * Serves posts, tips and polls alike: a tip with the id 't1' gives { type: 'post', postId: 't1' }.
 */
const linkToPost = (postId: string): DeepLinkTarget => ({ type: 'post', postId });
const idsOfPost = (post: SimplifiedPost) => ({ post_id: post.id, group_id: post.group.id });

/**
 * The mapped type checks each row against its own item and record types, and a new member of
 * `ContentType` doesn't compile until it has a row.
 */
const kinds: { [Type in ContentType]: Kind<Type> } = {
  post: {
    typeName: 'Post',
    fragment: SIMPLIFIED_POST_FRAGMENT,
    fragmentName: 'SimplifiedPostFragment',
    clean: cleanSimplifiedPostV2,
    subjectType: 'POST',
    flaggable: 'POST',
    screen: { route: 'PostScreen', params: (post, focusComment) => ({ post, focusComment }) },
    link: linkToPost,
    eventIds: idsOfPost,
    dimension: ({ postType }) => (postType === 'INTRODUCTION' ? 'introduction' : 'post'),
  },
  comment: {
    typeName: 'Comment',
    fragment: SIMPLIFIED_COMMENT_FRAGMENT,
    fragmentName: 'SimplifiedCommentFragment',
    clean: cleanSimplifiedCommentV2,
    subjectType: 'COMMENT',
    flaggable: 'COMMENT',
    screen: {
      route: 'RepliesScreen',
      // `reply` is set too, since an open screen merges these with its own.
      params: (comment, focusComment) => ({ comment, reply: undefined, focusComment }),
    },
    link: (commentId) => ({ type: 'comment', commentId }),
    // For a reply r1 to comment c1 on post p1 in group g1, this gives post_id p1, group_id g1,
    // comment_id c1 and reply_id r1. For c1 itself, comment_id is c1 and reply_id is absent.
    eventIds(comment, root) {
      // Comments on tips and polls report no ids. The same goes for a comment whose thread holds
      // nothing above it, as `root` is then the comment itself.
      if (!isPost(root)) return {};
      const { id, parentId } = comment;
      return {
        ...idsOfPost(root),
        ...(isReply(comment) ? { comment_id: parentId, reply_id: id } : { comment_id: id }),
      };
    },
    dimension: (comment) => (isReply(comment) ? 'reply' : 'comment'),
  },
  prompt: {
    typeName: 'Prompt',
    fragment: PROMPT_FRAGMENT,
    fragmentName: 'PromptFragment',
    clean: cleanPromptV2,
    subjectType: 'PROMPT',
    flaggable: 'POST',
    screen: { route: 'TipPostScreen', params: (prompt) => ({ prompt }) },
    link: linkToPost,
    eventIds: ({ id }) => ({ prompt_id: id }),
    dimension: () => 'prompt',
  },
  poll: {
    typeName: 'Assessment',
    fragment: ASSESSMENT_FRAGMENT,
    fragmentName: 'AssessmentFragment',
    clean: cleanAssessmentPollV2,
    subjectType: 'ASSESSMENT',
    flaggable: 'POST',
    screen: { route: 'PollScreen', params: ({ id }) => ({ pollId: id }) },
    link: linkToPost,
    eventIds: ({ id }) => ({ assessment_id: id }),
    dimension: () => 'poll',
  },
};

/**
 * Indexing by a union of types gives a union of rows, whose functions couldn't be called with the
 * item, hence the cast. It holds because the row is picked by the item's own `type`.
 */
export const kindOf = <Item extends ContentItem>({ type }: Item) => kinds[type] as unknown as Kind<Item['type']>;

/** The reference to the item's record in the cache. */
export const refOf = (item: ContentItem) => ({ __typename: kindOf(item).typeName, id: item.id });

/**
 * Each row needs a `typeName` of its own, since a Map keeps only the last entry for a repeated
 * key.
 */
const named = new Map(Object.values(kinds).map((kind) => [kind.typeName, kind]));
export const kindNamed = (typeName: Commentable) => named.get(typeName)! as unknown as Kind<ContentType>;
