import { StyleSheet, View } from 'react-native';
import type { NotificationListItem } from '@/data/notification/notificationMapper';
import { ProfileTop } from '@/design/ProfileTop';
import { theme } from '@/design/theme';
import { PagedList } from '@/feed/PagedList';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { NotificationItem } from './NotificationItem';
import { useNotifications } from './NotificationsHooks';

export function NotificationsScreen() {
  const list = useNotifications();
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ title: 'Notifications' });
  return (
    <PagedList
      list={list}
      draw={drawItem}
      keyOf={keyOf}
      header={<ProfileTop title="Notifications" />}
      none="No notifications yet. When somebody answers you, you’ll see it here."
      failed="We’re having trouble loading your notifications right now."
      ItemSeparatorComponent={Gap}
      onScroll={onScroll}
      scrollEventThrottle={scrollEventThrottle}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const keyOf = (item: NotificationListItem) => (item.type === 'divider' ? item.title : item.id);
const drawItem = (item: NotificationListItem) => <NotificationItem item={item} />;

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { paddingBottom: theme.sizeSpacer4 },
  gap: { height: theme.sizeSpacer4 },
});
