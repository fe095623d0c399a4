import { useMemo } from 'react';
import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { cleanArray, listOf } from '@/base/mapper';
import { useOneAtATime } from '@/base/useOneAtATime';
import { SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import {
  cleanSimplifiedHomeV2,
  type HomeEntry,
  type HomeSection,
  type SectionName,
} from '@/data/feed/simplifiedHomeMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { useWatchPage } from '@/data/query/useQueryCare';
import type { SimplifiedFeedQuery } from '@/data/types';
import { feedMapper, feedOrError, type FeedSection } from '@/feed/feedMapper';
import { loadingItem, mapperSections } from './simplifiedSections';
import { useFurtherEntries, type PagedSection } from './useFurtherEntries';
import { useStartUpTasks } from './useStartUpTasks';

const mapperSimplified = ({ data }: { data?: SimplifiedFeedQuery }) =>
  cleanArray(cleanSimplifiedHomeV2, data?.simplifiedFeed?.sections);

/** Includes entries that the mapper refused. */
const countSent = (data: SimplifiedFeedQuery | undefined, name: SectionName) =>
  listOf(data?.simplifiedFeed?.sections).flatMap((part) => (part?.section === name && part.items) || []).length;

/** A section's entries without duplicates: a further page may repeat entries of the feed. */
function join(sections: HomeSection[], name: SectionName, further: HomeEntry[] = []) {
  const first = sections.flatMap(({ section, items }) => (section === name ? items : []));
  const known = new Set<string>();
  return [...first, ...further].filter(({ id }) => !id || (!known.has(id) && known.add(id)));
}

function usePagedSection(name: PagedSection, sections: HomeSection[], data: SimplifiedFeedQuery | undefined) {
  const { entries, busy, isOver, load, drop } = useFurtherEntries(name, countSent(data, name));
  const items = useMemo(
    () => mapperSections(name, join(sections, name, entries), { load, busy, isOver }),
    [name, sections, entries, load, busy, isOver],
  );
  return { items, drop };
}

/** In their order on the page. */
const sectionNames: SectionName[] = ['EXPERT', 'COMMUNITY', 'RESOURCES', 'TIPS', 'INTRODUCTION'];

const makeFeed = (sections: FeedSection, error?: unknown) =>
  feedMapper([feedOrError('new_home_feed_error', sections, error)], 'primary', { offset: 1, noDividers: true });

const NOTHING_LOADS = { load: () => {}, busy: false, isOver: false };

/** The feed while it loads, and while nothing can be added to it yet. */
export function mapFirstFeed(data: SimplifiedFeedQuery | undefined) {
  if (!data) return makeFeed([loadingItem]);
  const sections = getArrayWithNoDevReasons(mapperSimplified({ data }));
  return makeFeed(sectionNames.map((name) => mapperSections(name, join(sections, name), NOTHING_LOADS)));
}

/** The feed for most members. It has five sections, most of which can load more. */
export function useSimplifiedHomeFeed() {
  const {
    client,
    data,
    mappedData: sections,
    loading,
    error,
    refetch,
  } = useMappedQueryArrayV2(mapperSimplified, SIMPLIFIED_FEED, { name: 'SimplifiedFeed', isQuiet: true });
  const experts = usePagedSection('EXPERT', sections, data);
  const community = usePagedSection('COMMUNITY', sections, data);
  const resources = usePagedSection('RESOURCES', sections, data);
  const introductions = usePagedSection('INTRODUCTION', sections, data);
  const tips = useMemo(() => mapperSections('TIPS', join(sections, 'TIPS')), [sections]);

  const isFirstLoad = loading && !data;
  const homeFeed = useMemo(() => {
    const sectionItems = [experts.items, community.items, resources.items, tips, introductions.items];
    return makeFeed(isFirstLoad ? [loadingItem] : sectionItems, error);
  }, [isFirstLoad, error, experts.items, community.items, resources.items, tips, introductions.items]);

  const watchPage = useWatchPage();
  const { busy, run } = useOneAtATime();
  const refresh = () => {
    if (!data) return void refetch().catch(() => {}); // the feed shows the error
    // Not through the query above, whose error would replace the feed on the screen.
    const ask = async () => {
      await watchPage(client.query({ query: SIMPLIFIED_FEED, fetchPolicy: 'network-only' }));
      for (const { drop } of [experts, community, resources, introductions]) drop();
    };
    run(ask).catch(() => {}); // `watchPage` has shown a toast
  };

  useStartUpTasks(loading);
  return { feed: homeFeed, list: { isRefreshing: busy, refresh } }; // the feed shows all other states itself
}
