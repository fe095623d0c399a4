/*
 * Turns the list's changes of visibility into analytics events, one for each post that comes into
 * view.
 */
import { useCallback } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { GroupActivityItem } from '@/data/group/groupActivityMapper';
import { afterInteractions } from '@/platform/afterInteractions';
import type { ViewToken } from '@/platform/List';

/** For the list's `onViewableItemsChanged`: records the posts that become visible. */
export function useGroupPostImpressions() {
  const { record } = useRecord();
  // Stays the same function as long as `record` does, because React Native's lists don't accept a
  // handler that changes between renders.
  return useCallback(
    ({ changed }: { changed: ViewToken<GroupActivityItem>[] }) => {
      // An empty array drops the entry, so posts leaving the view and join summaries are filtered
      // out here.
      const posts = changed.flatMap(({ item, isViewable }) => (isViewable && item.type === 'post' ? item : []));
      const tell = () =>
        posts.forEach(({ id, group }) =>
          record({
            event_type: MirravelEvents.PostImpression,
            group_id: group.id,
            post_id: id,
            is_content: false,
            is_external: false,
          }),
        );
      afterInteractions(tell); // not while the page scrolls
    },
    [record],
  );
}
