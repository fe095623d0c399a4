import { useEffect, useState } from 'react';
import { StatsigExperimentsEnum, StatsigExpKeyEnum, useStatsigExperiment } from '@/analytics/gates';
import { cleanArray } from '@/base/mapper';
import { cleanArticleV2, type SimplifiedArticle } from '@/data/article/articleMapper';
import { GROUP_PINNED_ITEMS } from '@/data/group/groupDocuments';
import { cleanSimplifiedPostV2, type SimplifiedPost } from '@/data/post/postMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import type { GroupPinnedItemsQuery } from '@/data/types';

export type PinnedItem = SimplifiedPost | SimplifiedArticle;

const mapItems = ({ data }: { data?: GroupPinnedItemsQuery }) =>
  cleanArray(
    (item) => (item?.__typename === 'Post' ? cleanSimplifiedPostV2(item) : cleanArticleV2(item)),
    data?.group?.pinned_items,
  );

/** How long the group's posts, once loaded, wait for what stands above them. */
const MAX_WAIT_MS = 5000;

/**
 * Posts and articles that the group's hosts have pinned. They stand above the group's posts, so they show together with
 * these or, if they come later, at the next visit.
 */
export function usePinnedResources(groupId: string, hasPosts: boolean) {
  const { PinnedResources } = StatsigExperimentsEnum;
  const { result: isOn } = useStatsigExperiment(PinnedResources, StatsigExpKeyEnum.PinnedResourcesShow, false);
  const { mappedData: items, loading } = useMappedQueryArrayV2(mapItems, GROUP_PINNED_ITEMS, {
    name: 'GROUP_PINNED_ITEMS',
    variables: { id: groupId },
    skip: !isOn,
    isQuiet: true, // the group can do without
  });
  // Settled once, when the first posts show: later, such as after joining, they stay where they are.
  const [isLeftOut, setIsLeftOut] = useState(hasPosts && loading ? true : undefined);
  const isDue = hasPosts && isLeftOut === undefined;
  if (isDue && !loading) setIsLeftOut(!items.length);
  const isAwaited = isDue && loading;
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setIsLeftOut(true), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isAwaited]);
  return { pinned: isLeftOut ? [] : items, isAwaited };
}
