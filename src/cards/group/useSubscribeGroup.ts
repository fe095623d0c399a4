import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { StatsigEvents, useLogEvent } from '@/analytics/logEvent';
import { useRecord } from '@/analytics/record';
import { GroupType } from '@/base/enums';
import { RefusedError } from '@/data/change/changeRecord';
import { useSetMark } from '@/data/change/useSetMark';
import { GROUP_BASIC_QUERY, LATEST_FROM_YOUR_GROUPS, MY_GROUPS_FEED } from '@/data/group/groupDocuments';
import { refresh } from '@/data/query/refresh';
import { useMergeNavigation } from '@/navigation/hooks';
import { useStatusForMod } from '../actions/moderation';

export type GroupToJoin = { id: string; expert: boolean; groupType: GroupType };

declare module '@/navigation/routeParams' {
  interface RouteParams {
    RequestJoinScreen: { group: GroupToJoin };
  }
}

/** The group did not take the access code. */
export class SubscribeError extends Error {
  override name = 'SubscribeError';
  constructor(readonly submitted_text: string) {
    super('Invalid code');
  }
}

const MY_GROUPS = { limit: 8, skip: 0 };

/** Whether the server has agreed. Only its plain no is an answer, all else a failure. */
const isAgreed = (change: Promise<unknown>) =>
  change.then(
    () => true,
    (error) => {
      if (error instanceof RefusedError) return false;
      throw error;
    },
  );

/** The one way into a group and out of it. `refreshMore` loads again what else the caller's screen shows of the group. */
export function useSubscribeGroup(refreshMore?: () => Promise<unknown>) {
  const client = useApolloClient();
  const setMark = useSetMark();
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const logEvent = useLogEvent();
  const status = useStatusForMod();
  const [subLoading, setSubLoading] = useState(false);
  const [unSubLoading, setUnSubLoading] = useState(false);

  /** Answers whether the server has let the user in. */
  const join = async ({ id, expert }: GroupToJoin, code?: string) => {
    const isMember = await isAgreed(setMark('joinedGroup', id, true, code ? { code } : undefined));
    void refresh(client, MY_GROUPS_FEED, MY_GROUPS);
    void refreshMore?.();
    if (!isMember) return false;

    record({ event_type: MirravelEvents.GroupJoin, group_id: id });
    logEvent(StatsigEvents.JoinGroup, undefined, { id, group_type: expert ? 'expert_group' : 'user_group' });
    return true;
  };

  /** A group that asks for an access code and got none opens the screen that takes it. */
  const onSubscribe = async (group: GroupToJoin, { code }: { code?: string } = {}) => {
    const isPrivate = group.groupType === GroupType.PRIVATE_WITH_CODE;
    if (isPrivate && !code) {
      navigate('RequestJoinScreen', { group });
      return false;
    }
    setSubLoading(true);
    try {
      return await join(group, isPrivate ? code : undefined);
    } catch (error) {
      throw isPrivate && code ? new SubscribeError(code) : error;
    } finally {
      setSubLoading(false);
    }
  };

  const onUnsubscribe = async (id: string) => {
    record({ event_type: MirravelEvents.GroupLeave, groupId: id });
    setUnSubLoading(true);
    try {
      await isAgreed(setMark('joinedGroup', id, false));
      await Promise.all([
        refresh(client, LATEST_FROM_YOUR_GROUPS, { status }),
        refresh(client, GROUP_BASIC_QUERY, { id }),
        refresh(client, MY_GROUPS_FEED, MY_GROUPS),
        refreshMore?.(),
      ]);
    } finally {
      setUnSubLoading(false);
    }
  };

  return { onSubscribe, onUnsubscribe, subLoading, unSubLoading };
}
