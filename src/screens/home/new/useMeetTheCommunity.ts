import { useMemo } from 'react';
import { build, cleanArray, required } from '@/base/mapper';
import { SPECIAL_GROUP } from '@/data/group/groupDocuments';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import type { SpecialGroupQuery } from '@/data/types';
import type { SharedFeedItem } from '@/feed/feedItems';

const readId = build('SpecialGroup', ({ id }: { id: string }) => required(id, 'id'));
const readIds = ({ data }: { data?: SpecialGroupQuery }) => cleanArray(readId, data?.specialGroup?.posts?.items);

/** New members' introductions. */
export function useMeetTheCommunity() {
  const { mappedData: postsIds, refetch } = useMappedQueryArrayV2(readIds, SPECIAL_GROUP, {
    name: 'SpecialGroup -- meet the community',
    variables: { type: 'MEET_THE_COMMUNITY' },
    isQuiet: true,
  });
  const meetTheCommunityNoGradient = useMemo((): SharedFeedItem[] => {
    if (!postsIds.length) return [];
    return [
      {
        type: 'meet_the_community_no_gradient',
        id: 'meet_the_community_carousel',
        postsIds,
        backgroundColor: 'primary',
        paddingBelow: 'sizeSpacer5',
      },
    ];
  }, [postsIds]);
  return { meetTheCommunityNoGradient, refetch };
}
