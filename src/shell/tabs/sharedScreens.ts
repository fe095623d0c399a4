import type { StackNavigationOptions } from '@react-navigation/stack';
import { postNavBar, profileNavBar, stickyNavBarDefault } from '@/headers/factories';
import { later } from '../lazyScreen';
import { PlainPage } from '../rootStack/PlainPage';
import type { TabScreen, TabScreens } from './tabStack';

/** A bar that lies over its screen. */
export const under = (header: StackNavigationOptions['header']) => ({
  header,
  headerShown: true,
  headerTransparent: true,
});

/** Its feature is still to come. */
export const toCome: TabScreen = { getComponent: () => PlainPage };

/** What the home, community and profile tabs each open on their own stack: the user stays in the tab. */
export const SharedStackScreens = {
  GroupMembersScreen: toCome,
  AllGroupsScreen: toCome,
  GroupScreen: toCome,
  GroupInfoScreen: toCome,
  OtherProfile: toCome,
  PostScreen: { getComponent: later('PostScreen'), options: under(postNavBar) },
  RepliesScreen: toCome,
  TopicScreen: toCome,
  ResourcesGuideScreen: toCome,
  NotificationsScreen: { getComponent: later('NotificationsScreen'), options: under(stickyNavBarDefault) },
  TipPostScreen: toCome,
  PollScreen: toCome,
  RequestJoinScreen: toCome,
  NotificationSettingsScreen: {
    getComponent: later('NotificationSettingsScreen'),
    options: { header: profileNavBar, headerShown: true, headerTitle: 'Notifications settings' },
  },
  SharedYourGroupsScreen: toCome,
  CuratedConversationsScreen: {
    getComponent: later('CuratedConversationScreen'),
    options: under(stickyNavBarDefault),
  },
} satisfies TabScreens;
