import type { ApolloClient } from '@apollo/client';
import { useMappedQuery } from '../query/olderMappedQuery';
import type { AmISubscribedQuery } from '../types';
import { AM_I_SUBSCRIBED_QUERY } from './groupDocuments';

const mapper = ({ data }: { data?: AmISubscribedQuery | null }) => data?.group?.is_user_subscribed ?? false;

/** Whether the user is a member of the group; follows every change. */
export const useAmISubscribed = (groupId: string) =>
  useMappedQuery(AM_I_SUBSCRIBED_QUERY, { name: 'AmISubscribed', variables: { groupId }, mapper }).mappedData;

/** Reads it once, for use in event handlers; undefined if it isn't cached. */
export const readAmISubscribed = ({ cache }: ApolloClient, groupId: string) =>
  cache.readQuery({ query: AM_I_SUBSCRIBED_QUERY, variables: { groupId }, optimistic: true })?.group
    ?.is_user_subscribed ?? undefined;
