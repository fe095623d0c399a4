import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { uuid } from '@/base/uuid';
import { useSetMark } from '@/data/change/useSetMark';
import { refresh } from '@/data/query/refresh';
import { ADJACENT_TOPIC, YOUR_TOPIC } from '@/data/topic/topicDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { getErrorMessage } from '@/services/graphql/errors';

/** The state that the pressed button showed: pressing "following" ends it. */
export type FollowAction = 'follow' | 'following';

/** Topics whose change is still being sent. Further taps on them do nothing. */
const pending = new Set<string>();

/** Follows or unfollows a topic. The change shows everywhere at once, and is undone if it fails. */
export function useTopicSubscription() {
  const client = useApolloClient();
  const setMark = useSetMark();
  const { record } = useRecord();
  const { dispatch } = useSpinner();
  const showToast = useToast();

  const followOrUnfollowTopic = useCallback(
    async (topicId: string, action: FollowAction) => {
      if (pending.has(topicId)) return;
      pending.add(topicId);
      const follows = action === 'follow';
      try {
        await setMark('followedTopic', topicId, follows);
      } catch (error) {
        return dispatch({ type: 'error', uuid: uuid(), message: getErrorMessage(error) });
      } finally {
        pending.delete(topicId);
      }
      // These modules of the feed suggest other topics then.
      if (follows) void refresh(client, ADJACENT_TOPIC, {});
      else void refresh(client, YOUR_TOPIC, {});
      const event_type = follows ? MirravelEvents.FollowTopic : MirravelEvents.UnfollowTopic;
      record({ event_type, submittedList: [topicId] });
      if (follows) showToast('You are following this topic', 3000);
    },
    [client, setMark, record, dispatch, showToast],
  );
  return { followOrUnfollowTopic };
}
