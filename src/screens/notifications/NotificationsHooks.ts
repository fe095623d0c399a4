import { useApolloClient } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StatsigEvents, useStatsigLogEffect } from '@/analytics/logEvent';
import { USER_NOTIFICATIONS_QUERY } from '@/data/notification/notificationDocuments';
import { cleanNotificationAndConvertToFeedV2 } from '@/data/notification/notificationMapper';
import { useFreshList } from '@/data/query/useFreshList';
import { listSource } from '@/data/query/usePagedList';
import { useUser } from '@/data/user/currentUser';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';
import { setBadgeCountAsync } from '@/platform/notifications';

const notifications = listSource({
  name: 'UserNotifications',
  document: USER_NOTIFICATIONS_QUERY,
  page: (data) => data.userNotifications,
  map: cleanNotificationAndConvertToFeedV2,
});

function useNavbar() {
  const { goBack, navigate } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    titleAlign: 'center',
    titleFontSize: 3,
    navbarBackgroundColor: 'colorBackgroundHighPeachTint',
    rightIcon: 'search',
    rightEndIcon: 'settings',
    onBackPress: goBack,
    onRightPress: onSearchIconPressed,
    onRightEndPress: () => navigate('NotificationSettingsScreen'),
  });
}

/** The list. Loading it marks all notifications as seen on the server, so the cached count is reset too. */
export function useNotifications() {
  const userId = useUser().user?.id;
  const { cache } = useApolloClient();
  const list = useFreshList(notifications, { limit: 30 });
  const { data } = list;
  useEffect(() => {
    if (!data) return;
    const id = cache.identify({ __typename: 'User', id: userId });
    cache.modify({ id, fields: { unseen_notifications_count: () => 0 } });
  }, [cache, data, userId]);
  useNavbar();
  useFocusEffect(useCallback(() => void setBadgeCountAsync(0).catch(() => {}), []));
  useStatsigLogEffect(StatsigEvents.ViewedNotificationsCenter);
  return list;
}
