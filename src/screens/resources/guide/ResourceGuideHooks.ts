/*
 * Loads one guide by its id, and puts its title and the way back into the bar of the page.
 */
import { cleanLTDV2 } from '@/data/resource/guideMapper';
import { RESOURCE_CENTER_FULL_LTD } from '@/data/resource/resourceDocuments';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { ResourceCenterFullLTDQuery } from '@/data/types';
import { useSearchState } from '@/headers/useSearchState';
import { useResourceBar } from '../parts/useResourceBar';

const readGuide = ({ data }: { data?: ResourceCenterFullLTDQuery }) => cleanLTDV2(data?.ltd);

export function useResourceGuide(id: string) {
  const { mappedData, loading, refetch } = useMappedQueryV2(readGuide, RESOURCE_CENTER_FULL_LTD, {
    name: 'ResourceCenterFullLTD',
    variables: { id },
    isQuiet: true,
  });
  // Turns null into undefined, so callers have a single case for "no guide".
  const ltd = mappedData ?? undefined;
  const { onBack } = useSearchState();
  // The bar has no title until the guide is here; one titled "Dyslexia" then gives "Dyslexia
  // guide".
  const scrolling = useResourceBar(ltd ? `${ltd.title} guide` : '', onBack);
  return { ltd, loading, refetch: () => void refetch().catch(() => {}), scrolling };
}
