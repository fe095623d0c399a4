import { useUser } from '@/data/user/currentUser';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useSearchFromHome } from '@/navigation/hooks';
import type { MenuItem } from '../menu/Menu';

const makeItems = (unread: number): MenuItem[] => [
  {
    text: 'Notifications',
    icon: 'union',
    route: 'NotificationsScreen',
    notificationNumber: unread,
    accessibilityLabel: unread ? `${unread}  Notifications` : undefined,
  },
  { text: 'Saved', icon: 'bookmark', route: 'SavedContentScreen' },
  { text: 'Your groups', icon: 'group', route: 'YourGroupsScreen' },
  { text: 'Your activity', icon: 'activity', route: 'YourActivityScreen' },
  { text: 'Your profile', icon: 'profile_tab', route: 'YourProfileScreen' },
  { text: 'Help center', icon: 'question_mark_outline', page: '/joriva-app-help-center' },
  { text: 'Settings', icon: 'settings', width: 22, height: 22, route: 'SettingsScreen' },
];

export function useProfile() {
  const { user } = useUser();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({ title: 'Profile', titleFontSize: 8, height: 100, onRightEndPress: onSearchIconPressed });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ titleFontSize: 3, bold: true, titleAlign: 'left' });
  return { user, items: makeItems(user?.unread ?? 0), scroll: { onScroll, scrollEventThrottle } };
}
