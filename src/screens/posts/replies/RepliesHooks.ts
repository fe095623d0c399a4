import { useApolloClient, useFragment } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { handleReplyCreatedEvent } from '@/analytics/sharedEvents';
import { useAnalyticsSinks } from '@/analytics/sinks';
import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { optional } from '@/base/mapper';
import { useStatusForMod } from '@/cards/actions/moderation';
import { useOnReply } from '@/cards/actions/postActions';
import { isComment, isPost, type ContentItem } from '@/cards/item/contentItem';
import { countComment } from '@/cards/item/countComment';
import { getPostDimension } from '@/cards/item/eventIds';
import { readThread, useParent } from '@/cards/item/thread';
import { COMMENT, REPLIES_ON_COMMENT } from '@/data/comment/commentDocuments';
import { SIMPLIFIED_COMMENT_FRAGMENT } from '@/data/comment/commentFragments';
import { cleanSimplifiedCommentV2, type SimplifiedComment } from '@/data/comment/commentMapper';
import { refresh } from '@/data/query/refresh';
import { usePagedList } from '@/data/query/usePagedList';
import type { SimplifiedCommentFragment } from '@/data/types';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { createDeepLink } from '@/navigation/deepLinks';
import { useParams } from '@/navigation/hooks';
import type { RootState } from '@/store/root';
import { replies } from '../thread/commentLists';
import type { SentComment } from '../thread/useSendComment';
import { useThread } from '../thread/useThread';

/** The route's comment, or the one above its `reply`, and what it is a comment on. Null if it doesn't exist. */
export function useFirstLoad() {
  const { comment: given, reply } = useParams<'RepliesScreen'>();
  const above = useParent(reply);
  const comment = reply ? above : given;
  return { comment: isComment(comment) ? comment : comment && null, parent: useParent(comment) };
}

/** Lets the bar show the comment's author; a press there opens what it is a comment on. */
export function useSetHeader(comment: SimplifiedComment, parent: ContentItem) {
  const { setParams } = useNavigation();
  const isKnown = useParams<'RepliesScreen'>().comment?.id === comment.id;
  useEffect(() => {
    if (!isKnown) setParams({ comment });
  }, [isKnown, comment, setParams]);
  useStickyNavbar({ onMiddlePress: useOnReply(parent).onCardPress });
}

const PAGE_SIZE = 10;

/**
 * Adds the replies that the user has just sent. On the server a new reply comes last, maybe pages away, so it is shown
 * where the user is reading, and stays there.
 */
function useSentReplies(rows: SimplifiedComment[], isLoaded: boolean) {
  const client = useApolloClient();
  const [sent, setSent] = useState<{ id: string; place: number }[]>([]);
  const { data } = useFragment({
    fragment: SIMPLIFIED_COMMENT_FRAGMENT,
    fragmentName: 'SimplifiedCommentFragment',
    from: useMemo(() => sent.map(({ id }) => ({ __typename: 'Comment' as const, id })), [sent]),
  });
  const all = useMemo(() => {
    const joined = rows.filter((row) => !sent.some(({ id }) => id === row.id));
    const held = data as readonly (SimplifiedCommentFragment | null)[]; // incomplete records are refused by the mapper
    sent.forEach(({ place }, index) => {
      const reply = optional(cleanSimplifiedCommentV2(held[index]));
      if (reply) joined.splice(place, 0, reply);
    });
    return joined;
  }, [rows, sent, data]);

  const length = useRef(0);
  useLayoutEffect(() => {
    length.current = all.length + (isLoaded ? 0 : PAGE_SIZE); // else it would stand above what is still to come
  });
  const show = (id: string) => {
    setSent((before) => [...before, { id, place: length.current }]);
    void refresh(client, COMMENT, { id }); // loads a reply whose answer was lost
  };
  return { rows: all, show };
}

/** The replies to a comment, and the user's own new one. */
export function useReplies(comment: SimplifiedComment, parent: ContentItem) {
  const client = useApolloClient();
  const store = useStore<RootState>();
  const sinks = useAnalyticsSinks();
  const status = useStatusForMod();
  const { id } = comment;
  const list = usePagedList(replies, { id, limit: PAGE_SIZE, status });
  const { rows, show } = useSentReplies(list.rows, !!list.data);

  const readEnd = useCallback(async () => {
    const ask = { query: REPLIES_ON_COMMENT, variables: { id, limit: PAGE_SIZE, status, skip: 0 } };
    const { total, items } = client.readQuery(ask)?.comment?.comments ?? {};
    if (!total || !items || total <= items.length) return [];
    const variables = { ...ask.variables, skip: Math.max(0, total - PAGE_SIZE) };
    const { data } = await client.query({ ...ask, variables, fetchPolicy: 'no-cache' }); // a cached list can't have gaps
    return getArrayWithNoDevReasons(replies.map(data?.comment?.comments?.items ?? []));
  }, [client, id, status]);

  // The cached comment may be old.
  useEffect(() => void refresh(client, COMMENT, { id }), [client, id]);

  const group = isPost(parent) ? parent.group : undefined;
  const onSent = ({ id: replyId, linkedUserList }: SentComment) => {
    show(replyId);
    void refresh(client, COMMENT, { id });
    const { auth, appLifecycle } = store.getState();
    const { baseUrl } = appLifecycle;
    const facts = {
      currentUserId: auth.signedInUserId,
      postUserId: 'createdById' in parent ? parent.createdById : undefined,
      commentUserId: comment.createdById,
      groupName: group?.name,
      groupId: group?.id,
      groupType: group?.expert ? ('expert_group' as const) : ('user_group' as const),
      postId: parent.id,
      commentId: id,
      replyId,
      submittedText: null, // members' texts are never sent to analytics
      url: baseUrl ? createDeepLink(baseUrl, { type: 'comment', commentId: replyId }) : null,
      linkedUserList,
      postDimension: getPostDimension(comment),
    };
    handleReplyCreatedEvent(facts, sinks);
  };
  return useThread({
    list: { ...list, rows, readEnd },
    parentType: 'Comment',
    parentId: id,
    addTo: (cache) => countComment(cache, readThread(cache, comment), 1),
    onSent,
    scope: { groupId: group?.id ?? '', postId: parent.id },
  });
}
