import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { NotificationListItem } from '@/data/notification/notificationMapper';
import { QuietContext } from '@/data/query/useQueryCare';
import { NothingHere } from '@/design/NothingHere';
import { ProfileTop } from '@/design/ProfileTop';
import { theme } from '@/design/theme';
import { Padding, usePaddingHeight } from '@/headers/Padding';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { List } from '@/platform/List';
import { RefreshControl } from '@/platform/RefreshControl';
import { NotificationItem } from './NotificationItem';
import { useNotifications } from './NotificationsHooks';

const FAILED = 'We’re having trouble loading your notifications right now.';
const NONE = 'No notifications yet. When somebody answers you, you’ll see it here.';

/** What other members did around the user. */
export function NotificationsScreen() {
  const { notifications, loading, isLoadingMore, error, refetch, onEndReached } = useNotifications();
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ title: 'Notifications' });
  const height = usePaddingHeight();
  const loadEmpty = loading && !notifications.length;
  return (
    <QuietContext value>
      <List
        style={styles.list}
        data={notifications}
        keyExtractor={keyOf}
        renderItem={({ item }) => <NotificationItem key={keyOf(item)} item={item} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={Header}
        ListFooterComponent={isLoadingMore ? Loading : Gap}
        ListEmptyComponent={
          loadEmpty ? <Loading /> : <NothingHere text={error ? FAILED : NONE} onRetry={error && refetch} />
        }
        onEndReached={onEndReached}
        onScroll={onScroll}
        scrollEventThrottle={scrollEventThrottle}
        refreshControl={
          <RefreshControl
            refreshing={loading && !loadEmpty}
            onRefresh={refetch}
            tintColor={theme.colorStaticScarlet}
            progressViewOffset={height}
            style={styles.refresh}
          />
        }
      />
    </QuietContext>
  );
}

const keyOf = (item: NotificationListItem) => (item.type === 'divider' ? item.title : item.id);

const Gap = () => <View style={styles.gap} />;

const Header = () => (
  <>
    <Padding />
    <ProfileTop title="Notifications" />
    <Gap />
  </>
);

const Loading = () => <ActivityIndicator aria-label="Loading" color={theme.colorStaticScarlet} />;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  refresh: { flex: 1, zIndex: 10_000 },
  gap: { height: theme.sizeSpacer4 },
});
