import type { ApolloClient } from '@apollo/client';
import { useMappedQuery } from '../query/olderMappedQuery';
import type { AmISubscribedQuery } from '../types';
import { AM_I_SUBSCRIBED_QUERY } from './groupDocuments';

const mapper = ({ data }: { data?: AmISubscribedQuery | null }) => data?.group?.is_user_subscribed ?? false;

/** Whether the user is a member of the group, in step with all else that shows it. */
export const useAmISubscribed = (groupId: string) =>
  useMappedQuery(AM_I_SUBSCRIBED_QUERY, { name: 'AmISubscribed', variables: { groupId }, mapper }).mappedData;

/** The same at the moment of a tap; undefined while the cache doesn't know. */
export const readAmISubscribed = ({ cache }: ApolloClient, groupId: string) =>
  cache.readQuery({ query: AM_I_SUBSCRIBED_QUERY, variables: { groupId }, optimistic: true })?.group
    ?.is_user_subscribed ?? undefined;
