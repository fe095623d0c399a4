import type { ApolloCache, Reference, StoreObject } from '@apollo/client';
import type { Modifier } from '@apollo/client/cache';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { StatsigEvents, useLogEvent } from '@/analytics/logEvent';
import { useRecord } from '@/analytics/record';
import { GroupType } from '@/base/enums';
import { isPrivateGroup } from '@/base/text';
import { RefusedError } from '@/data/change/changeRecord';
import { useSetMark } from '@/data/change/useSetMark';
import {
  AM_I_SUBSCRIBED_QUERY,
  GROUP_BASIC_QUERY,
  LATEST_FROM_YOUR_GROUPS,
  MY_GROUPS_FEED,
} from '@/data/group/groupDocuments';
import { refresh } from '@/data/query/refresh';
import { useMergeNavigation } from '@/navigation/hooks';
import { useStatusForMod } from '../actions/moderation';
import { RestrictedErrorEnum } from './restricted';

export type GroupToJoin = { id: string; expert: boolean; groupType: GroupType };

declare module '@/navigation/routeParams' {
  interface RouteParams {
    RequestJoinScreen: { group: GroupToJoin; questions?: string[] };
  }
}

/** The group refused the access code. */
export class SubscribeError extends Error {
  override name = 'SubscribeError';
  constructor(readonly submitted_text: string) {
    super('Invalid code');
  }
}

const MY_GROUPS = { limit: 8, skip: 0 };

/** The server has answered with a refusal. After other errors, it may have made the change. */
const isRefusal = (error: unknown) => error instanceof RefusedError || CombinedGraphQLErrors.is(error);

/** Unfinished changes by group: true for joining, false for leaving. The same change isn't sent twice. */
const underWay = new Map<string, boolean>();

/** Members and non-members of a closed group get different posts: drop them, so that they load again. */
function forgetPosts(cache: ApolloCache, id: string) {
  const forget: Modifier<unknown> = (held, { readField, DELETE }) =>
    readField('type') === GroupType.STANDARD ? held : DELETE;
  const fields = { activity: forget, pinned_items: forget, posts: forget };
  cache.modify<Record<string, unknown>>({ id: cache.identify({ __typename: 'Group', id }), fields });
}

type Feed = { items?: readonly StoreObject[]; sections?: readonly Feed[] };

/** Takes a private group's posts off the home feeds, which don't load again by themselves. */
function clearHome(cache: ApolloCache, id: string) {
  const clear: Modifier<unknown> = (held, { readField, toReference }) => {
    const stays = (item: StoreObject) => {
      const post = toReference({ __typename: 'Post', id: readField('id', item) }); // some feeds only hold its id
      const group = readField<Reference>('group', item) ?? readField<Reference>('group', post);
      return readField('id', group) !== id || !isPrivateGroup({ groupType: readField<string>('type', group) });
    };
    const clean = ({ items, sections, ...rest }: Feed): Feed => ({
      ...rest,
      ...(items && { items: items.filter(stays) }),
      ...(sections && { sections: sections.map(clean) }),
    });
    return clean(held as Feed);
  };
  const fields = { simplifiedFeed: clear, homeFeedPosts: clear, homeFeedApi: clear };
  cache.modify<Record<string, unknown>>({ id: 'ROOT_QUERY', fields });
}

/** All joining and leaving goes through this. */
export function useSubscribeGroup() {
  const client = useApolloClient();
  const setMark = useSetMark();
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const logEvent = useLogEvent();
  const status = useStatusForMod();
  const [subLoading, setSubLoading] = useState(false);
  const [unSubLoading, setUnSubLoading] = useState(false);

  const change = async (id: string, isMember: boolean, more?: { code: string }) => {
    underWay.set(id, isMember);
    try {
      await setMark('joinedGroup', id, isMember, more);
      forgetPosts(client.cache, id);
      if (!isMember) clearHome(client.cache, id);
    } catch (error) {
      if (!isRefusal(error)) void refresh(client, AM_I_SUBSCRIBED_QUERY, { groupId: id }); // the server may have made the change
      throw error;
    } finally {
      if (underWay.get(id) === isMember) underWay.delete(id);
    }
  };

  /**
   * Returns whether the user is in the group now. Private groups open the screen for the access code if none is given,
   * and groups for another place show why the user can't join.
   */
  const onSubscribe = async (group: GroupToJoin, { code }: { code?: string } = {}) => {
    const { id, expert, groupType } = group;
    const isPrivate = isPrivateGroup(group);
    if (isPrivate && !code) {
      navigate('RequestJoinScreen', { group });
      return false;
    }
    if (underWay.get(id) === true) return false;
    setSubLoading(true);
    try {
      await change(id, true, isPrivate && code ? { code } : undefined);
    } catch (error) {
      if (isPrivate && code && isRefusal(error)) throw new SubscribeError(code);
      if (groupType === GroupType.PRIVATE_WITH_LOCATION && isRefusal(error))
        navigate('RestrictedModal', { error: RestrictedErrorEnum.Location });
      else if (!(error instanceof RefusedError)) throw error;
      return false;
    } finally {
      setSubLoading(false);
    }
    void refresh(client, MY_GROUPS_FEED, MY_GROUPS);
    void refresh(client, GROUP_BASIC_QUERY, { id });
    record({ event_type: MirravelEvents.GroupJoin, group_id: id });
    logEvent(StatsigEvents.JoinGroup, undefined, { id, group_type: expert ? 'expert_group' : 'user_group' });
    return true;
  };

  const onUnsubscribe = async (id: string) => {
    if (underWay.get(id) === false) return;
    record({ event_type: MirravelEvents.GroupLeave, groupId: id });
    setUnSubLoading(true);
    try {
      await change(id, false).catch((error) => {
        if (!(error instanceof RefusedError)) throw error;
      });
      await Promise.all([
        refresh(client, LATEST_FROM_YOUR_GROUPS, { status }),
        refresh(client, GROUP_BASIC_QUERY, { id }),
        refresh(client, MY_GROUPS_FEED, MY_GROUPS),
      ]);
    } finally {
      setUnSubLoading(false);
    }
  };

  return { onSubscribe, onUnsubscribe, subLoading, unSubLoading };
}
