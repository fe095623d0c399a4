import { WebviewScreen } from '@/cards/webview/WebviewScreen';
import { FeedbackModal } from '@/screens/app/feedback/FeedbackModal';
import { RatingModal } from '@/screens/app/rating/RatingModal';
import { TrackingScreen } from '@/screens/app/tracking/TrackingScreen';
import { UpdateModal } from '@/screens/app/update/UpdateModal';
import { AuthStack } from '@/screens/auth/AuthStack';
import { ChangeEmailScreen } from '@/screens/auth/changeEmail/ChangeEmailScreen';
import { ChangePasswordScreen } from '@/screens/auth/changePassword/ChangePasswordScreen';
import { CuratedConversationScreen } from '@/screens/home/trending/CuratedConversationScreen';
import { NotificationsAlertScreen } from '@/screens/notifications/NotificationsAlertScreen';
import { NotificationSettingsScreen } from '@/screens/notifications/NotificationSettingsScreen';
import { NotificationsScreen } from '@/screens/notifications/NotificationsScreen';
import { TurnOnNotificationsModal } from '@/screens/notifications/TurnOnNotificationsModal';
import { PostScreen } from '@/screens/posts/post/PostScreen';

/**
 * The screens that a member's first one comes before. Each runs when it opens.
 * Browsers load them as one file: whatever two such files shared would load at the start.
 */
export const laterScreens = {
  AuthStack: () => AuthStack,
  ChangeEmailScreen: () => ChangeEmailScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
  CuratedConversationScreen: () => CuratedConversationScreen,
  FeedbackModal: () => FeedbackModal,
  NotificationsAlertScreen: () => NotificationsAlertScreen,
  NotificationsScreen: () => NotificationsScreen,
  NotificationSettingsScreen: () => NotificationSettingsScreen,
  PostScreen: () => PostScreen,
  RatingModal: () => RatingModal,
  TrackingScreen: () => TrackingScreen,
  TurnOnNotificationsModal: () => TurnOnNotificationsModal,
  UpdateModal: () => UpdateModal,
  WebviewScreen: () => WebviewScreen,
};
