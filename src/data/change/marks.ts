import type { ApolloClient } from '@apollo/client';
import { Status } from '@/base/enums';
import { appLifecycleActions, type MarksOfThisRun } from '@/store/appLifecycle/appLifecycle';
import { BOOKMARK_ARTICLE, UNBOOKMARK_ARTICLE } from '../article/articleDocuments';
import { HIDE_COMMENT, RESTORE_COMMENT } from '../comment/commentDocuments';
import { GROUP_SUBSCRIBE_MUTATION, GROUP_UNSUBSCRIBE_MUTATION } from '../group/groupDocuments';
import { BOOKMARK_POST_MUTATION, DELETE_BOOKMARK_POST_MUTATION, HIDE_POST, RESTORE_POST } from '../post/postDocuments';
import { REMOVE_TIP, SAVE_TIP } from '../tip/tipDocuments';
import { SUBSCRIBE_TO_TOPIC, UNSUBSCRIBE_FROM_TOPIC } from '../topic/topicDocuments';
import { mutate, RefusedError, takeBack, type MutationById } from './changeRecord';

/** How a record's field shows a mark. `read` gives undefined if the field says neither on nor off. */
type Field = { read: (value: any) => boolean | undefined; write: (isOn: boolean) => unknown };

const flag: Field = { read: (value) => value ?? undefined, write: (isOn) => isOn };
const bookmark: Field = {
  read: (value) => !!value?.created_at,
  write: (isOn) => (isOn ? { __typename: 'Bookmark', created_at: new Date().toISOString() } : null),
};
const hidden: Field = {
  read: (status) => (status === Status.HIDDEN || status === Status.VISIBLE ? status === Status.HIDDEN : undefined),
  write: (isOn) => (isOn ? Status.HIDDEN : Status.VISIBLE),
};

type Send = (client: ApolloClient, isOn: boolean, variables: { id: string; code?: string }) => Promise<unknown>;

export type Mark = {
  typeName: string;
  fields: Record<string, Field>;
  send: Send;
  /** The root query's list of marked records. */
  list?: string;
  /** The part of the store that keeps the member's changes, and the action that adds one. */
  kept: keyof MarksOfThisRun;
  keep: (id: string, isOn: boolean) => { type: string };
  /** Removing the mark ("off") or both changes show only after the server has accepted them. */
  isShownLate?: 'off' | 'both';
};

const byTwo =
  (on: MutationById, off: MutationById): Send =>
  (client, isOn, variables) =>
    mutate(client, isOn ? on : off, variables);

const sendTopic: Send = (client, isOn, variables) =>
  isOn ? mutate(client, SUBSCRIBE_TO_TOPIC, variables) : takeBack(client, UNSUBSCRIBE_FROM_TOPIC, variables);

/** The server turns an article's bookmark over, whatever is asked. When it was not as the app thought, a second call mends it. */
const sendArticle: Send = async (client, isOn, variables) => {
  const document = isOn ? BOOKMARK_ARTICLE : UNBOOKMARK_ARTICLE;
  for (let call = 0; call < 2; call++) {
    const { bookmarkArticle } = await mutate(client, document, variables);
    if (bookmark.read(bookmarkArticle?.bookmark) === isOn) return;
  }
  throw new RefusedError();
};

const content = {
  fields: { status: hidden },
  kept: 'contentStatus',
  keep: (id, isOn) => appLifecycleActions.didHideShow({ id, status: isOn ? Status.HIDDEN : Status.VISIBLE }),
  isShownLate: 'both',
} satisfies Partial<Mark>;

const define = <Name extends string>(table: Record<Name, Mark>) => table;

export const marks = define({
  savedPost: {
    typeName: 'Post',
    fields: { isBookmarked: flag, bookmark },
    send: byTwo(BOOKMARK_POST_MUTATION, DELETE_BOOKMARK_POST_MUTATION),
    list: 'savedPosts',
    kept: 'bookmarkedPosts',
    keep: (postId, bookmarked) => appLifecycleActions.didBookmarkOrUnbookmarkPost({ postId, bookmarked }),
  },
  savedArticle: {
    typeName: 'Article',
    fields: { bookmark },
    send: sendArticle,
    list: 'savedArticles',
    kept: 'bookmarkedArticles',
    keep: (articleId, bookmarked) => appLifecycleActions.didBookmarkOrUnbookmarkArticle({ articleId, bookmarked }),
  },
  followedTopic: {
    typeName: 'Topic',
    fields: { is_user_subscribed: flag },
    send: sendTopic,
    kept: 'followedTopics',
    keep: (topicId, followed) => appLifecycleActions.didFollowOrUnfollowTopic({ topicId, followed }),
  },
  savedTip: {
    typeName: 'BHTip',
    fields: { saved: flag },
    send: (client, isOn, { id }) => {
      const tip = { tip_id: Number(id) };
      return isOn ? mutate(client, SAVE_TIP, tip) : mutate(client, REMOVE_TIP, tip);
    },
    kept: 'savedTips',
    keep: (tipId, saved) => appLifecycleActions.didSaveOrRemoveTip({ tipId, saved }),
  },
  joinedGroup: {
    typeName: 'Group',
    fields: { is_user_subscribed: flag },
    send: byTwo(GROUP_SUBSCRIBE_MUTATION, GROUP_UNSUBSCRIBE_MUTATION),
    kept: 'tempJoinedGroups',
    keep: (id, value) => appLifecycleActions.toggleGroupSubscribed({ id, value }),
    isShownLate: 'off',
  },
  hiddenPost: { ...content, typeName: 'Post', send: byTwo(HIDE_POST, RESTORE_POST) },
  hiddenComment: { ...content, typeName: 'Comment', send: byTwo(HIDE_COMMENT, RESTORE_COMMENT) },
});
export type MarkName = keyof typeof marks;

/** For so long after a change, the server's lists may still give the old state. Later answers count. */
const LAG_MS = 60_000;
const changedAt = new Map<string, number>();

export const noteChange = ({ kept }: Mark, id: string) => changedAt.set(kept + id, Date.now());
export const isJustChanged = ({ kept }: Mark, id: string) => Date.now() - (changedAt.get(kept + id) ?? 0) < LAG_MS;
