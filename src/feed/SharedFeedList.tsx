import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { Fragment, useCallback, useMemo, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { QuietContext } from '@/data/query/useQueryCare';
import { Text } from '@/design/Text';
import { theme, type ColorToken } from '@/design/theme';
import { Padding, usePaddingHeight } from '@/headers/Padding';
import { RefreshControl } from '@/platform/RefreshControl';
import { drawFeedItem, isDrawn } from './drawings';
import { sharedFeedKeyExtractor, type SharedFeedItem } from './feedItems';
import { useSharedFeedHooks } from './useSharedFeedHooks';
import { useSharedFeedImpressions } from './useSharedFeedImpressions';

export type FeedListRef = FlashListRef<SharedFeedItem>;

type Props = Omit<FlashListProps<SharedFeedItem>, 'data' | 'renderItem' | 'refreshing'> & {
  ref?: Ref<FeedListRef>;
  feed: SharedFeedItem[];
  refreshing: boolean;
  feedListBackgroundColor?: ColorToken;
};

const typeOf = ({ type }: SharedFeedItem) => type;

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
      <View style={[styles.container, { backgroundColor: theme[feedListBackgroundColor] }]}>
        <FlashList
          {...rest}
          data={useMemo(() => feed.filter(isDrawn), [feed])}
          renderItem={draw}
          keyExtractor={sharedFeedKeyExtractor}
          getItemType={typeOf}
          maxItemsInRecyclePool={0} // the keys above make each row anew: none may show another item's state
          ListHeaderComponent={Padding}
          ListEmptyComponent={refreshing ? null : Nothing}
          onViewableItemsChanged={useSharedFeedImpressions()}
          refreshControl={
            <RefreshControl
              refreshing={refreshing}
              onRefresh={onRefresh ?? undefined}
              tintColor={theme.colorStaticScarletTint}
              progressViewOffset={progressViewOffset ?? barHeight}
              style={styles.container}
            />
          }
        />
      </View>
    </QuietContext>
  );
}

const Nothing = () => (
  <Text role="status" size={3} alignment="center" style={styles.nothing}>
    There is nothing here yet.
  </Text>
);

const styles = StyleSheet.create({ container: { flex: 1 }, nothing: { margin: theme.sizeSpacer5 } });
