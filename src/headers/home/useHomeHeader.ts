import { useState } from 'react';
import { useUser } from '@/data/user/currentUser';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';
import { barHeight, useBarTop } from '../Padding';
import { useStickyNavbar } from '../useStickyNavbar';
import { HomeFeedTabs, tabIndexMap } from './homeFeedTabs';
import { homeHeights } from './HomeHeader';

const MAX_BADGE_COUNT = 100;

/** Fills the home screen's bar and holds the selected tab. `setIndex` gets the index of its page. */
export function useHomeHeader(withTabs: boolean, setIndex?: (index: number) => void): HomeFeedTabs {
  const { user } = useUser();
  const { navigate } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  const [selectedTab, setSelectedTab] = useState<HomeFeedTabs>(HomeFeedTabs.FOR_YOU);
  const onTabPress = (tab: HomeFeedTabs) => {
    setSelectedTab(tab);
    setIndex?.(tabIndexMap[tab]);
  };
  const name = user?.first_name || user?.last_name;
  const unread = user?.unread ?? 0;

  useStickyNavbar({
    title: name ? `Welcome back, ${name}` : 'Welcome back',
    titleFontSize: 5,
    bold: false,
    height: 100,
    badge: unread > MAX_BADGE_COUNT ? `${MAX_BADGE_COUNT}+` : String(unread),
    rightIcon: 'union',
    onRightPress: () => navigate(SharedStackEnum.NotificationsScreen),
    onRightEndPress: onSearchIconPressed,
    ...(withTabs && { selectedTab, onTabPress }),
  });
  // Sooner than the bar can tell it: the list would first draw more rows than there is room for.
  const height = useBarTop() + homeHeights.atTop + homeHeights.wave;
  barHeight.useTell(withTabs ? { height } : {});
  return selectedTab;
}
