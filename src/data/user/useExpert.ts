/*
 * Fetches an expert's public profile by id and hands it out cleaned, with the loading state and
 * error of the same request.
 */
import { useMappedQueryV2 } from '../query/mappedQuery';
import type { ExpertSimplifiedQuery } from '../types';
import { EXPERT_SIMPLIFIED } from './userDocuments';
import { cleanSimplifiedUserV2 } from './userMapper';

/**
 * Until data arrives, undefined is passed on and nothing is cleaned.
 */
const mapExpert = ({ data }: { data?: ExpertSimplifiedQuery }) => data && cleanSimplifiedUserV2(data.userPublicProfile);

/** An expert's public profile, with their group. */
export function useExpert(id: string) {
  const options = { name: 'useExpert', variables: { id } };
  const { mappedData: expert, loading, error } = useMappedQueryV2(mapExpert, EXPERT_SIMPLIFIED, options);
  return { expert, loading, error };
}
