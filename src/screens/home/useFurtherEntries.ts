import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { optional } from '@/base/mapper';
import { HOME_FEED_POSTS, HOME_FEED_RESOURCES } from '@/data/feed/feedDocuments';
import { cleanSimplifiedHomeV2, type SectionName } from '@/data/feed/simplifiedHomeMapper';
import { listSource, usePagedList } from '@/data/query/usePagedList';
import type { HomeFeedPostsQuery, HomeFeedResourcesQuery } from '@/data/types';
import type { MoreButton } from './simplifiedSections';

type Answer = Partial<Omit<HomeFeedPostsQuery & HomeFeedResourcesQuery, '__typename'>>;
type Variables = { filter?: string; skip?: number; limit?: number };

function makeSource(section: SectionName, field: 'homeFeedPosts' | 'homeFeedResources', args: { filter?: string }) {
  const document = field === 'homeFeedPosts' ? HOME_FEED_POSTS : HOME_FEED_RESOURCES;
  const list = listSource({
    name: field,
    document: document as TypedDocumentNode<Answer, Variables>,
    page: (data) => data[field],
    map: (items) => optional(cleanSimplifiedHomeV2({ section, items }))?.items ?? [],
    endsAt: 'shortPage',
  });
  return { list, field, args };
}

const sources = {
  EXPERT: makeSource('EXPERT', 'homeFeedPosts', { filter: 'EXPERT' }),
  COMMUNITY: makeSource('COMMUNITY', 'homeFeedPosts', { filter: 'COMMUNITY' }),
  INTRODUCTION: makeSource('INTRODUCTION', 'homeFeedPosts', { filter: 'INTRODUCTION' }),
  RESOURCES: makeSource('RESOURCES', 'homeFeedResources', {}),
} satisfies Partial<Record<SectionName, unknown>>;
export type PagedSection = keyof typeof sources;

/**
 * The entries after those in the feed, loaded a few at a time. `first`: how many entries of the section the feed has
 * sent.
 */
export function useFurtherEntries(section: PagedSection, first: number) {
  const { list, field, args } = sources[section];
  const { cache } = useApolloClient();
  const { record } = useRecord();
  const { rows, state, loadMore, forget } = usePagedList(
    list,
    { ...args, limit: 3 },
    { before: first, fetchPolicy: 'cache-only' },
  );
  const load = useCallback(
    async (button?: MoreButton) => {
      const hasCome = await loadMore();
      if (hasCome && button)
        record({
          event_type: MirravelEvents.Click,
          unit_name: button.kind,
          unit_location: 'inline',
          button_name: button.eventName,
        });
    },
    [loadMore, record],
  );
  const drop = useCallback(() => {
    cache.evict({ id: 'ROOT_QUERY', fieldName: field, args });
    forget();
  }, [cache, field, args, forget]);
  const isOver = state === 'over' || state === 'empty';
  return { entries: rows, busy: state === 'loadingMore', isOver, load, drop };
}
