import { useIsFocused } from '@react-navigation/native';
import {
  startTransition,
  useCallback,
  useEffect,
  useMemo,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ListReading } from '@/data/query/usePagedList';
import { QuietContext } from '@/data/query/useQueryCare';
import { Button } from '@/design/Button';
import { NothingHere } from '@/design/NothingHere';
import { theme, type ColorToken } from '@/design/theme';
import { Padding, usePaddingHeight } from '@/headers/Padding';
import { FlatList } from '@/platform/ScrollView';
import { afterInteractions } from '@/platform/afterInteractions';
import { DRAWN_AHEAD, List, type ListProps, type ListRef } from '@/platform/List';
import { RefreshControl } from '@/platform/RefreshControl';
import { Fallible } from './Fallible';

type Managed = 'data' | 'renderItem' | 'keyExtractor' | 'onEndReached' | 'refreshControl' | 'refreshing' | 'onRefresh';
type Slots = 'ListHeaderComponent' | 'ListFooterComponent' | 'ListEmptyComponent';

export type PagedListProps<Row> = Omit<ListProps<Row>, Managed | Slots> & {
  ref?: Ref<ListRef<Row>>;
  /** The result of `usePagedList`. */
  list: ListReading & { rows: readonly Row[] };
  /** Define it outside of the component: a new function redraws all rows. */
  draw: (row: Row) => ReactNode;
  /** For rows without an `id`. */
  keyOf?: (row: Row, index: number) => string;
  /** Scrolls with the rows. */
  header?: ReactElement;
  /** Set if the header leaves room for the bar itself. */
  isHeaderPadded?: boolean;
  /** Shown below the rows, also if there are none. */
  footer?: ReactElement;
  /** Shown if there are no rows. */
  none?: string | ReactElement;
  failed?: string;
  loading?: ReactElement;
  /** For lists with the newest row last: the text of the button at the top, which loads older rows. */
  older?: string;
  /** Uses a FlatList, since FlashList only estimates where its end is. */
  isEndExact?: boolean;
  /** Another page is shown in its place. The hidden list would take its top for its end, and load on and on. */
  isHidden?: boolean;
  refreshTint?: ColorToken;
};

/** About a screenful at once: the list measures the page after each part that it draws. */
const FIRST_DRAWING = { initialDrawBatchSize: 5 };
/**
 * A FlatList tells its end when it is scrolled there or grows, but only after it has counted the rows of its first
 * drawing. If these were all rows, a quick reader would be there too early, and nothing more would load.
 */
const FLAT_LIST = { initialNumToRender: 1, onEndReachedThreshold: 0.5 };
const idOf = (row: unknown) => (row as { id: string }).id;
/** Whether a row stands for a part of a feed that is still to come. */
const isPlaceholder = (row: unknown) => (row as { type?: string }).type === 'loading';

/**
 * A list that another screen covers can't scroll, and so can't keep the visible rows in their place when new ones come
 * above them: these wait until it is seen again. Those of further pages come below, and don't wait; nor do any while
 * parts of a feed still load.
 */
function useSeenRows<Row>(rows: readonly Row[], keyOf: (row: Row, index: number) => string) {
  const isFocused = useIsFocused();
  const [seen, setSeen] = useState<Set<string>>();
  if (!isFocused && !seen && rows.length && !rows.some(isPlaceholder)) setSeen(new Set(rows.map(keyOf)));
  useEffect(() => (isFocused ? afterInteractions(() => setSeen(undefined)) : undefined), [isFocused]);
  return useMemo(() => {
    if (!seen) return rows;
    const isSeen = rows.map((row, index) => seen.has(keyOf(row, index)));
    const last = isSeen.lastIndexOf(true);
    return rows.filter((_, index) => isSeen[index] || index > last);
  }, [rows, seen, keyOf]);
}

/** Draws any list from `usePagedList`. Other props go to the list component. */
export function PagedList<Row>({
  list,
  draw,
  keyOf = idOf,
  header,
  isHeaderPadded = false,
  footer,
  none,
  failed,
  loading = <Loading />,
  older,
  isEndExact = false,
  isHidden = false,
  refreshTint = 'colorStaticScarlet',
  style,
  ...rest
}: PagedListProps<Row>) {
  const barHeight = usePaddingHeight();
  const [isShown, setIsShown] = useState(false);
  const renderItem = useCallback(
    // The key keeps a recycled row from showing another row's state.
    ({ item, index }: { item: Row; index: number }) => <Fallible key={keyOf(item, index)}>{draw(item)}</Fallible>,
    [draw, keyOf],
  );
  const Rows = (isEndExact ? FlatList : List) as typeof List;
  const { state, isRefreshing = false, refresh, loadMore } = list;
  const rows = useSeenRows(list.rows, keyOf);
  const further = <Further state={state} title={older} loadMore={loadMore} />;
  return (
    <QuietContext value>
      <Rows
        // What can't be seen yet waits until the rest shows. Of itself the list would draw further ahead by the room that
        // the bar takes above the first row. It doubles this distance, so half of that room is taken off.
        drawDistance={isShown ? DRAWN_AHEAD : -barHeight / 2}
        overrideProps={FIRST_DRAWING}
        onLoad={() => afterInteractions(() => startTransition(() => setIsShown(true)))}
        {...(isEndExact && !older && FLAT_LIST)}
        maxItemsInRecyclePool={3} // the last rows to leave, for those who turn back: no other row is reused
        keyboardShouldPersistTaps="handled"
        {...rest}
        data={rows}
        renderItem={renderItem}
        keyExtractor={keyOf}
        onEndReached={older || isHidden ? undefined : loadMore}
        ListHeaderComponent={
          <>
            {!isHeaderPadded && <Padding />}
            <Fallible instead={isHeaderPadded && <Padding />}>{header}</Fallible>
            {older && further}
          </>
        }
        ListFooterComponent={
          <>
            {state === 'loading' && loading}
            {state === 'failed' && <NothingHere text={failed} onRetry={refresh} />}
            {state === 'empty' && (typeof none === 'string' ? <NothingHere text={none} /> : none)}
            {!older && further}
            {footer}
          </>
        }
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            tintColor={theme[refreshTint]}
            progressViewOffset={barHeight}
          />
        }
        style={{ flex: 1, ...style }}
      />
    </QuietContext>
  );
}

const Loading = () => (
  <ActivityIndicator aria-label="Loading" color={theme.colorStaticScarlet} style={styles.loading} />
);

type FurtherProps = Pick<ListReading, 'state' | 'loadMore'> & { title?: string };

/** Further pages load by themselves, unless one has failed or the list has a button for them. */
function Further({ state, title, loadMore }: FurtherProps) {
  const isLoading = state === 'loadingMore';
  if (isLoading && !title) return <Loading />;
  if (!isLoading && state !== 'stopped' && !(title && state === 'more')) return null;
  return (
    <View style={styles.further}>
      <Button
        buttonText={title ?? 'Load more'}
        buttonSize="Small"
        buttonBackgroundColor="colorStaticScarletTint"
        loading={isLoading}
        onPress={loadMore}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { padding: theme.sizeSpacer4 },
  further: { alignItems: 'center', paddingTop: theme.sizeSpacer4 },
});
