import { useEffect } from 'react';
import { Linking, Platform } from 'react-native';
import { useUser } from '@/data/user/currentUser';
import { useNotificationAction } from '@/store/notification/notification';
import { useASelector } from '@/store/useASelector';

const PACKAGE = 'org.mirravel.community';

/** The app's page in the system's settings, where pushes are allowed again once the system asks no more. */
const openSystemSettings: () => Promise<unknown> = Platform.select({
  ios: () => Linking.openURL(`App-Prefs:NOTIFICATIONS_ID&path=${PACKAGE}`),
  android: () =>
    Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: PACKAGE },
    ]),
  default: async () => {}, // browsers keep theirs beside the address
});

/** Whether the system lets the app send pushes, and the ways to change that. It is asked anew whenever the app comes back. */
export function useNotificationPermission() {
  const { user } = useUser();
  const permission = useASelector(({ notification }) => notification.hasPermission);
  const background = useASelector(({ appLifecycle }) => appLifecycle.background);
  const checkPermissions = useNotificationAction('checkPermissions');
  const registerOnce = useNotificationAction('registerOnce');

  const isUnknown = permission === 'dontknow';
  useEffect(() => checkPermissions(), [isUnknown, background, checkPermissions]);

  return {
    /** The server knows of this device. */
    isRegistered: useASelector(({ notification }) => notification.tokens.length > 0),
    isAllowed: permission === 'granted' || permission === 'limited',
    isBlocked: permission === 'blocked',
    register: () => user && registerOnce({ userId: user.id }),
    openSystemSettings: () => void openSystemSettings().catch(Linking.openSettings),
  };
}
