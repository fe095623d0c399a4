import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { ViewToken } from '@/platform/List';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';

type Total = number | null | undefined;

type Seen<Row> = { changed: ViewToken<Row>[]; viewableItems: ViewToken<Row>[] };

/**
 * Returns a constant function for a list's `onViewableItemsChanged`, which calls `tell` for each row that becomes
 * visible.
 */
function useSeen<Row>(tell: (row: Row) => void, noteFirst?: (index: number) => void) {
  const latest = useRef(tell);
  useLayoutEffect(() => {
    latest.current = tell;
  });
  return useCallback(
    ({ changed, viewableItems }: Seen<Row>) => {
      for (const { item, isViewable } of changed) if (isViewable) latest.current(item);
      noteFirst?.(viewableItems[0]?.index ?? 0);
    },
    [noteFirst],
  );
}

export function usePostImpressions(total: Total) {
  const { record } = useRecord();
  const setSearchState = useLifecycleAction('setSearchState');
  const noteFirst = useCallback((row: number) => setSearchState({ row }), [setSearchState]);
  const tell = (post: SimplifiedPost) =>
    record({
      event_type: MirravelEvents.SearchImpression,
      page_screenname: 'search_results',
      unit_name: 'search_result_post',
      post_id: post.id,
      num_results: total ?? 0,
    });
  return useSeen(tell, noteFirst);
}

export function useGroupImpressions(total: Total) {
  const { record } = useRecord();
  return useSeen((group: MinimalGroup) =>
    record({
      event_type: MirravelEvents.Impression,
      event_name: 'navigation',
      page_screenname: 'search_results',
      unit_name: 'search_result_group',
      unit_location: 'inline',
      group_id: group.id,
      num_results: total ?? 0,
    }),
  );
}

/** All topics are in one row, so they are recorded together. */
export function useTopicImpressions(topics: SimplifiedTopic[], total: Total) {
  const { record } = useRecord();
  const tell = useEffectEvent(() => {
    for (const { id } of topics)
      record({
        event_type: MirravelEvents.Impression,
        event_name: 'navigation',
        page_screenname: 'search_results',
        unit_name: 'search_result_topics',
        unit_location: 'inline',
        topic_id: id,
        num_results: total ?? 0,
      });
  });
  useEffect(() => tell(), [topics]);
}
