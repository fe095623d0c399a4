import {
  postNavBar,
  profileNavBar,
  requestNavBar,
  stickyNavBarDefault,
  stickyNavBarTertiary,
  under,
} from '@/headers/factories';
import type { PlacedScreens } from '../screens';

/** Screens that each tab has in its own stack, so that opening one doesn't change the tab. */
export const SharedStackScreens = {
  GroupMembersScreen: { options: under(stickyNavBarTertiary) },
  AllGroupsScreen: { options: under(stickyNavBarDefault) },
  GroupScreen: { options: under(stickyNavBarDefault) },
  GroupInfoScreen: { options: under(stickyNavBarTertiary) },
  OtherProfile: {},
  PostScreen: { options: under(postNavBar) },
  RepliesScreen: { options: under(postNavBar) },
  TopicScreen: { options: under(stickyNavBarDefault) },
  ResourcesGuideScreen: { options: under(stickyNavBarDefault) },
  NotificationsScreen: { options: under(stickyNavBarDefault) },
  TipPostScreen: { options: under(stickyNavBarDefault) },
  PollScreen: { options: under(stickyNavBarDefault) },
  RequestJoinScreen: { options: { header: requestNavBar, headerShown: true } },
  NotificationSettingsScreen: {
    options: { header: profileNavBar, headerShown: true, headerTitle: 'Notifications settings' },
  },
  SharedYourGroupsScreen: { options: under(stickyNavBarDefault) },
  CuratedConversationsScreen: {
    options: under(stickyNavBarDefault),
  },
} satisfies PlacedScreens;
