import { NetworkStatus } from '@apollo/client';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StatsigEvents, useStatsigLogEffect } from '@/analytics/logEvent';
import { USER_NOTIFICATIONS_QUERY } from '@/data/notification/notificationDocuments';
import { cleanNotificationAndConvertToFeedV2 } from '@/data/notification/notificationMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { CACHE_AND_NETWORK } from '@/data/query/queryHandlers';
import type { UserNotificationsQuery } from '@/data/types';
import { useUser } from '@/data/user/currentUser';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { isRouteBuilt } from '@/navigation/builtRoutes';
import { useMergeNavigation } from '@/navigation/hooks';
import { setBadgeCountAsync } from '@/platform/notifications';

const PAGE = 30;

const readList = ({ data }: { data?: UserNotificationsQuery }) =>
  cleanNotificationAndConvertToFeedV2(data?.userNotifications?.items);

function useNavbar() {
  const { goBack, navigate } = useMergeNavigation();
  useStickyNavbar({
    titleAlign: 'center',
    titleFontSize: 3,
    navbarBackgroundColor: 'colorBackgroundHighPeachTint',
    rightIcon: 'search',
    rightEndIcon: 'settings',
    onBackPress: goBack,
    onRightPress: isRouteBuilt('SearchScreen') ? () => navigate('SearchScreen') : undefined,
    onRightEndPress: () => navigate('NotificationSettingsScreen'),
  });
}

export function useNotifications() {
  const userId = useUser().user?.id;
  const { data, mappedData, loading, networkStatus, error, client, refetch, fetchMore } = useMappedQueryArrayV2(
    readList,
    USER_NOTIFICATIONS_QUERY,
    {
      name: 'UserNotifications',
      variables: { limit: PAGE, skip: 0 },
      fetchPolicy: CACHE_AND_NETWORK,
      // The server counts them as seen once it was asked.
      onCompleted: () =>
        client.cache.modify({
          id: client.cache.identify({ __typename: 'User', id: userId }),
          fields: { unseen_notifications_count: () => 0 },
        }),
    },
  );
  useNavbar();
  useFocusEffect(useCallback(() => void setBadgeCountAsync(0).catch(() => {}), []));
  useStatsigLogEffect(StatsigEvents.ViewedNotificationsCenter);

  const asked = useRef(0);
  const onEndReached = () => {
    const held = data?.userNotifications?.items?.length ?? 0;
    if (held <= asked.current) return; // it is on its way, or has brought nothing new: then it was the last
    asked.current = held;
    fetchMore({ variables: { limit: PAGE, skip: held } }).catch(() => {
      asked.current = 0; // the hook has told the user, who may scroll here again
    });
  };
  const isLoadingMore = networkStatus === NetworkStatus.fetchMore;
  return {
    notifications: mappedData,
    loading: loading && !isLoadingMore,
    isLoadingMore,
    error,
    refetch: () => {
      asked.current = 0;
      refetch().catch(() => {}); // `error` tells
    },
    onEndReached,
  };
}
