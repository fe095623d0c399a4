import { useCallback, useMemo } from 'react';
import type { ListReading } from '@/data/query/usePagedList';
import { theme, type ColorToken } from '@/design/theme';
import type { ListRef } from '@/platform/List';
import { drawFeedItem, isDrawn } from './drawings';
import { sharedFeedKeyExtractor, type SharedFeedItem } from './feedItems';
import { PagedList, type PagedListProps } from './PagedList';
import { useSharedFeedHooks } from './useSharedFeedHooks';
import { useSharedFeedImpressions } from './useSharedFeedImpressions';

export type FeedListRef = ListRef<SharedFeedItem>;

type Props = Omit<PagedListProps<SharedFeedItem>, 'list' | 'draw' | 'keyOf'> & {
  feed: SharedFeedItem[];
  /** The result of `usePagedList`, or the part of it that the feed doesn't show itself. */
  list?: ListReading;
  feedListBackgroundColor?: ColorToken;
};

/** Draws any feed. Other props go to the list component. */
export function SharedFeedList({
  feed,
  list,
  feedListBackgroundColor = 'colorBackgroundPageCreamLite',
  ...rest
}: Props) {
  const actions = useSharedFeedHooks();
  const onRefresh = list?.refresh;
  const tools = useMemo(() => ({ ...actions, onRefresh }), [actions, onRefresh]);
  const draw = useCallback((item: SharedFeedItem) => drawFeedItem(item, tools), [tools]);
  const rows = useMemo(() => feed.filter(isDrawn), [feed]);
  return (
    <PagedList
      none="There is nothing here yet."
      refreshTint="colorStaticScarletTint"
      onViewableItemsChanged={useSharedFeedImpressions()}
      {...rest}
      list={{ state: rows.length ? 'over' : 'empty', ...list, rows }}
      draw={draw}
      keyOf={sharedFeedKeyExtractor}
      style={{ backgroundColor: theme[feedListBackgroundColor] }}
    />
  );
}
