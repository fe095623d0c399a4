import { postNavBar, profileNavBar, stickyNavBarDefault, under } from '@/headers/factories';
import type { PlacedScreens } from '../screens';

/** What the home, community and profile tabs each open on their own stack: the user stays in the tab. */
export const SharedStackScreens = {
  GroupMembersScreen: {},
  AllGroupsScreen: {},
  GroupScreen: {},
  GroupInfoScreen: {},
  OtherProfile: {},
  PostScreen: { options: under(postNavBar) },
  RepliesScreen: {},
  TopicScreen: {},
  ResourcesGuideScreen: {},
  NotificationsScreen: { options: under(stickyNavBarDefault) },
  TipPostScreen: {},
  PollScreen: {},
  RequestJoinScreen: {},
  NotificationSettingsScreen: {
    options: { header: profileNavBar, headerShown: true, headerTitle: 'Notifications settings' },
  },
  SharedYourGroupsScreen: {},
  CuratedConversationsScreen: {
    options: under(stickyNavBarDefault),
  },
} satisfies PlacedScreens;
