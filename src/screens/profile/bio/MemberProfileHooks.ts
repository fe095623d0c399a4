/*
 * Finds the member to show, preferring the one passed in the route; the query is skipped if that
 * is there or if no id is given.
 */
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { UserPublicProfileQuery } from '@/data/types';
import { USER_PUBLIC_PROFILE } from '@/data/user/userDocuments';
import { cleanUserV2 } from '@/data/user/userMapper';
import { useParams } from '@/navigation/hooks';

const mapMember = ({ data }: { data?: UserPublicProfileQuery }) => cleanUserV2(data?.userPublicProfile);

/** The member from the route, or loaded by the id there. */
export function useMemberProfile() {
  const { user, id = '' } = useParams<'MemberProfileScreen'>();
  const { mappedData, loading, refetch } = useMappedQueryV2(mapMember, USER_PUBLIC_PROFILE, {
    name: 'USER_PUBLIC_PROFILE',
    variables: { id },
    skip: !!user || !id,
    isQuiet: true,
  });
  // A retry that fails is swallowed here, which avoids an unhandled rejection.
  return { user: user ?? mappedData ?? undefined, loading, retry: () => void refetch().catch(() => {}) };
}
