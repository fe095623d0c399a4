import { Fragment, useCallback, useMemo, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { QuietContext } from '@/data/query/useQueryCare';
import { NothingHere } from '@/design/NothingHere';
import { theme, type ColorToken } from '@/design/theme';
import { Padding, usePaddingHeight } from '@/headers/Padding';
import { List, type ListProps, type ListRef } from '@/platform/List';
import { RefreshControl } from '@/platform/RefreshControl';
import { drawFeedItem, isDrawn } from './drawings';
import { sharedFeedKeyExtractor, type SharedFeedItem } from './feedItems';
import { useSharedFeedHooks } from './useSharedFeedHooks';
import { useSharedFeedImpressions } from './useSharedFeedImpressions';

export type FeedListRef = ListRef<SharedFeedItem>;

type Props = Omit<ListProps<SharedFeedItem>, 'data' | 'renderItem' | 'refreshing'> & {
  ref?: Ref<FeedListRef>;
  feed: SharedFeedItem[];
  refreshing: boolean;
  feedListBackgroundColor?: ColorToken;
};

/** Draws any feed. Other props go to the list. */
export function SharedFeedList({
  feed,
  feedListBackgroundColor = 'colorBackgroundPageCreamLite',
  refreshing,
  onRefresh,
  progressViewOffset,
  ...rest
}: Props) {
  const barHeight = usePaddingHeight();
  const actions = useSharedFeedHooks();
  const tools = useMemo(() => ({ ...actions, onRefresh: onRefresh ?? undefined }), [actions, onRefresh]);
  const draw = useCallback(
    ({ item, index }: { item: SharedFeedItem; index: number }) => (
      <Fragment key={sharedFeedKeyExtractor(item, index)}>{drawFeedItem(item, tools)}</Fragment>
    ),
    [tools],
  );
  return (
    <QuietContext value>
      <List
        {...rest}
        data={useMemo(() => feed.filter(isDrawn), [feed])}
        renderItem={draw}
        keyExtractor={sharedFeedKeyExtractor}
        maxItemsInRecyclePool={3} // the last rows to leave, for those who turn back: no other row is reused
        ListHeaderComponent={Padding}
        ListEmptyComponent={refreshing ? null : Nothing}
        onViewableItemsChanged={useSharedFeedImpressions()}
        refreshControl={
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefresh ?? undefined}
            tintColor={theme.colorStaticScarletTint}
            progressViewOffset={progressViewOffset ?? barHeight}
            style={styles.fill}
          />
        }
        style={{ backgroundColor: theme[feedListBackgroundColor] }}
      />
    </QuietContext>
  );
}

const Nothing = () => <NothingHere text="There is nothing here yet." />;

const styles = StyleSheet.create({ fill: { flex: 1 } });
