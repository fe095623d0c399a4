import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { MirravelEvents, type AnalyticsEvent } from '@/analytics/events';
import { afterInteractions } from '@/platform/afterInteractions';
import type { ViewToken } from '@/platform/List';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import type { SharedFeedItem } from './feedItems';
import { kindOf } from './kindOf';

type Impression = Extract<AnalyticsEvent, { event_type: 'impression' }>;
function readImpression(item: SharedFeedItem, cache: ApolloCache): Impression | undefined {
  const facts = kindOf(item).impression?.(item, cache);
  return facts && { event_type: MirravelEvents.Impression, site_section: 'home_screen', ...facts };
}

/** For a feed's `onViewableItemsChanged`: records the items that become visible. */
export function useSharedFeedImpressions() {
  const { cache } = useApolloClient();
  const recordEvent = useAnalyticsAction('recordEvent');
  return useCallback(
    ({ changed }: { changed: ViewToken<SharedFeedItem>[] }) => {
      const seen = changed.filter(({ isViewable }) => isViewable);
      const record = () =>
        seen.forEach(({ item }) => {
          const impression = readImpression(item, cache);
          if (impression) recordEvent(impression);
        });
      afterInteractions(record); // not while the page scrolls
    },
    [cache, recordEvent],
  );
}
