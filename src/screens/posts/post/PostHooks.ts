/*
 * Supplies the post screen with the post and its comments. `usePost` takes the id from the route,
 * shows what the cache has while a refresh runs, and reports the view. `useCommentsOnPost` needs
 * the loaded post: it builds the thread, corrects the comment count in the cache, and after
 * sending refreshes the post and passes the facts to analytics.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { MirravelEvents } from '@/analytics/events';
import { StatsigEvents, useStatsigLogEffect } from '@/analytics/logEvent';
import { useRecord } from '@/analytics/record';
import { handleCommentCreatedEvent } from '@/analytics/sharedEvents';
import { useAnalyticsSinks } from '@/analytics/sinks';
import { useStatusForMod } from '@/cards/actions/moderation';
import { countComment } from '@/cards/item/countComment';
import { getPostDimension } from '@/cards/item/eventIds';
import { INTRODUCTION_POST, POST } from '@/data/post/postDocuments';
import { cleanSimplifiedPostV2, type SimplifiedPost } from '@/data/post/postMapper';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import { refresh } from '@/data/query/refresh';
import { usePagedList } from '@/data/query/usePagedList';
import type { IntroductionPostQuery, PostsQuery } from '@/data/types';
import { createDeepLink } from '@/navigation/deepLinks';
import { useParams } from '@/navigation/hooks';
import type { RootState } from '@/store/root';
import type { SentComment } from '../thread/useSendComment';
import { useThread } from '../thread/useThread';
import { postComments } from '../thread/commentLists';

const mapPost = ({ data }: { data?: PostsQuery | IntroductionPostQuery }) => data && cleanSimplifiedPostV2(data.post);

/** The current version of the route's post: undefined while it loads, null if there is none. */
export function usePost() {
  const { post: given } = useParams<'PostScreen'>();
  const client = useApolloClient();
  // Without a post in the route the id is an empty string, so the hooks below still get a string
  // and run in the same order.
  const variables = { postId: given?.id ?? '' };
  // The effect depends on this string and not on `variables`, a new object on each render that
  // would start a refresh every time.
  const { postId } = variables;
  const { mappedData: post } = useMappedQueryV2(mapPost, POST, {
    name: 'POST',
    variables,
    handleFullScreenError: true,
  });
  const isIntroduction = given?.postType === 'INTRODUCTION';
  // The second query runs for introductions only; other posts need just the first.
  const options = { name: 'Posts', variables, skip: !isIntroduction };
  const { mappedData: introduction } = useMappedQueryV2(mapPost, INTRODUCTION_POST, options);

  // The cached post may be hours old, and its counts must agree with the comments.
  useEffect(() => void refresh(client, POST, { postId }), [client, postId]);
  useViewEvents(post);
  // The introduction's version wins once it is there. Until then, or if it turns out null, the
  // plain post is shown.
  return introduction ?? post;
}

function useViewEvents(post: SimplifiedPost | null | undefined) {
  const { post: given } = useParams<'PostScreen'>();
  const { record } = useRecord();
  const groupId = post?.group.id;
  // Reads the current route and group when it is called, without making them reasons to record
  // again.
  const tell = useEffectEvent(() =>
    record({
      event_type: MirravelEvents.PostImpression,
      group_id: groupId,
      post_id: given?.id,
      is_content: false,
      is_external: false,
      unit_name: 'group_post',
    }),
  );
  // The group is known only after the post has loaded, so the impression waits for it. Later
  // refreshes keep the same id and record nothing more.
  useEffect(() => {
    if (groupId) tell();
  }, [groupId]);
  useStatsigLogEffect(StatsigEvents.ViewPost, given && getPostDimension(given), { postId: given?.id });
}

/** The comments on the post, and the user's own new one. */
export function useCommentsOnPost(post: SimplifiedPost) {
  const client = useApolloClient();
  const store = useStore<RootState>();
  const sinks = useAnalyticsSinks();
  const { id: postId, group } = post;

  const onSent = ({ id: commentId, linkedUserList }: SentComment) => {
    void refresh(client, POST, { postId });
    // Read at the moment of sending instead of subscribing, so changes in the store don't render
    // the thread again.
    const { auth, appLifecycle } = store.getState();
    // Without a base URL no link can be built, and the event carries null instead.
    const { baseUrl } = appLifecycle;
    const facts = {
      currentUserId: auth.signedInUserId,
      postUserId: post.createdById,
      groupName: group.name,
      groupId: group.id,
      groupType: group.expert ? ('expert_group' as const) : ('user_group' as const),
      postId,
      commentId,
      submittedText: null, // members' texts are never sent to analytics
      url: baseUrl ? createDeepLink(baseUrl, { type: 'comment', commentId }) : null,
      linkedUserList,
      postDimension: getPostDimension(post),
    };
    handleCommentCreatedEvent(facts, sinks);
  };
  // The status is part of the list's variables.
  const list = usePagedList(postComments, { postId, limit: 10, status: useStatusForMod() });
  return useThread({
    list,
    parentType: 'Post',
    parentId: postId,
    // Counts the new comment in the cache at once; the refresh in `onSent` later brings the
    // server's number.
    addTo: (cache, comment) => countComment(cache, [post], 1, cache.identify(comment)),
    onSent,
    scope: { groupId: group.id, postId },
  });
}
