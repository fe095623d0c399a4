import { NotificationsAlertScreen } from './NotificationsAlertScreen';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';
import { NotificationsScreen } from './NotificationsScreen';
import { TurnOnNotificationsModal } from './TurnOnNotificationsModal';

export const notificationsScreens = {
  NotificationsAlertScreen: () => NotificationsAlertScreen,
  NotificationsScreen: () => NotificationsScreen,
  NotificationSettingsScreen: () => NotificationSettingsScreen,
  TurnOnNotificationsModal: () => TurnOnNotificationsModal,
};
