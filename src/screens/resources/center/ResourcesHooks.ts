/*
 * Supplies the data, the navigation and the scroll behavior behind the resource center.
 * useResources serves the page as a whole: it loads the guides, sets up the bar, passes a linked
 * topic on to the guide's own screen and tells which sections to show. useSection then loads one
 * of those sections by its slug. Both hand the error and refetch of their query to useRetry, which
 * asks again when the screen regains focus.
 */
import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useWindowDimensions, type ScrollView } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { StatsigEvents, useStatsigLogEffect } from '@/analytics/logEvent';
import { useRecord } from '@/analytics/record';
import { useMappedQueryArrayV2, useMappedQueryV2 } from '@/data/query/mappedQuery';
import { cleanResourceSectionV2 } from '@/data/resource/printableMapper';
import { PRINTABLE_DOWNLOADS, RESOURCE_CENTER_LTDS } from '@/data/resource/resourceDocuments';
import { cleanMinimalLTDsV2 } from '@/data/resource/resourceMapper';
import type { PrintableDownloadsQuery, ResourceCenterLTDsQuery } from '@/data/types';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useParams, useSearchFromHome } from '@/navigation/hooks';
import { makePlaceholder, useShownSections } from './sections';

const readGuides = ({ data }: { data?: ResourceCenterLTDsQuery }) => cleanMinimalLTDsV2(data?.ltds?.items);
const readSection = ({ data }: { data?: PrintableDownloadsQuery }) =>
  cleanResourceSectionV2(data?.rcPrintableDownloads);

/** Repeats a failed query when the user returns to the screen. */
function useRetry(error: unknown, refetch: () => Promise<unknown>) {
  const navigation = useNavigation();
  // The listener below is added once per navigation object, yet it must see the latest error and
  // refetch. A plain closure would keep those of the render that added it, when nothing had failed
  // yet.
  const retry = useEffectEvent(() => {
    if (error) refetch().catch(() => {}); // the query's `error` shows it
  });
  // addListener returns the function that unsubscribes, and the effect returns it in turn as its
  // cleanup.
  useEffect(() => navigation.addListener('focus', () => retry()), [navigation]);
}

function useResourcesBar() {
  const { onSearchIconPressed } = useSearchFromHome();
  const { width } = useWindowDimensions();
  useStickyNavbar({
    title: 'Resource Center',
    titleFontSize: width < 360 ? 7 : 8,
    height: 100,
    onRightEndPress: onSearchIconPressed,
  });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ titleFontSize: 3, bold: true, titleAlign: 'left' });
  return { onScroll, scrollEventThrottle };
}

export function useResources() {
  const { navigate, setParams } = useMergeNavigation();
  const { topicId } = useParams<'ResourcesScreen'>();
  useEffect(() => {
    // Clearing the param below changes topicId, so the effect runs a second time and has to stop
    // here.
    if (!topicId) return;
    setParams({ topicId: undefined }); // so that a link can open the same guide again
    navigate('ResourceGuideScreen', { id: topicId });
  }, [topicId, navigate, setParams]);

  const { mappedData, loading, error, refetch } = useMappedQueryArrayV2(readGuides, RESOURCE_CENTER_LTDS, {
    name: 'ResourceCenterLTDs',
    isQuiet: true,
  });
  useRetry(error, refetch);
  useStatsigLogEffect(StatsigEvents.ViewResource);
  const { record } = useRecord();
  const ref = useRef<ScrollView>(null);
  useScrollToTop(ref);
  return {
    ref,
    scrolling: useResourcesBar(),
    ltds: mappedData,
    loading,
    error,
    // A press handler can't await this, so the rejection is swallowed here; the failure reaches
    // the page through error.
    refetch: () => void refetch().catch(() => {}),
    sections: useShownSections(),
    onBehaviorCoach() {
      record({ event_type: MirravelEvents.TipsClick });
      navigate('BehaviorCoachScreen');
    },
  };
}

/** The title and texts of a section of printables; a placeholder if it can't be loaded. */
export function useSection(slug: string) {
  const { navigate } = useMergeNavigation();
  const { mappedData, loading, error, refetch } = useMappedQueryV2(readSection, PRINTABLE_DOWNLOADS, {
    name: 'PrintableDownloads',
    variables: { limit: 1, section: slug },
  });
  useRetry(error, refetch);
  // A missing result means two things. While loading, section stays undefined and the caller shows
  // a spinner; after that, a slug such as 'pta' gets a placeholder titled 'pta', so the block
  // never waits forever.
  const section = mappedData ?? (loading ? undefined : makePlaceholder(slug));
  return { section, onPress: () => navigate('PrintableDownloadsScreen', { slug }) };
}
