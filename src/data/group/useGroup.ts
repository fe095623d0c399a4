import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useParams } from '@/navigation/hooks';
import { useMappedQueryV2 } from '../query/mappedQuery';
import { useMappedQuery } from '../query/olderMappedQuery';
import type { GroupNameQuery } from '../types';
import { cleanGroupBasicQueryV2 } from './basicGroupMapper';
import { GROUP_BASIC_QUERY, GROUP_NAME_QUERY } from './groupDocuments';

export function useGroupFromId(groupId: string, fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { mappedData, refetch, loading } = useMappedQueryV2(cleanGroupBasicQueryV2, GROUP_BASIC_QUERY, {
    name: 'GroupBasicQuery',
    variables: { id: groupId },
    fetchPolicy,
    isQuiet: true,
  });
  const info = mappedData ?? undefined;
  return { info, refetchBasics: refetch, groupId, basicsLoading: loading && !info };
}

export const useGroupFromNavRoute = (fetchPolicy?: WatchQueryFetchPolicy) =>
  useGroupFromId(useParams<'GroupScreen'>().groupId ?? '', fetchPolicy);

const mapName = ({ data }: { data?: GroupNameQuery }) => data?.group?.name ?? undefined;

export function useGroupName(groupId: string) {
  const options = { name: 'GroupNameQuery', variables: { id: groupId }, mapper: mapName };
  const { mappedData: groupName, refetch, loading } = useMappedQuery(GROUP_NAME_QUERY, options);
  return { groupName, refetch, groupId, loading };
}
