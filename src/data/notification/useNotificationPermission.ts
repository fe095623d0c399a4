import { useEffect } from 'react';
import { Linking, Platform } from 'react-native';
import { useUser } from '@/data/user/currentUser';
import { useNotificationAction } from '@/store/notification/notification';
import { useASelector } from '@/store/useASelector';

/** Once the system no longer shows its prompt, pushes can only be allowed in its settings. */
const openSystemSettings: () => Promise<unknown> = Platform.select({
  ios: () => Linking.openSettings(),
  android: () =>
    Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: 'org.mirravel.community' },
    ]),
  default: async () => {}, // a page can't open the browser's settings
});

/** Whether the system allows pushes, and how to change that. Checked again whenever the app comes to the foreground. */
export function useNotificationPermission() {
  const { user } = useUser();
  const permission = useASelector(({ notification }) => notification.hasPermission);
  const background = useASelector(({ appLifecycle }) => appLifecycle.background);
  const checkPermissions = useNotificationAction('checkPermissions');
  const registerOnce = useNotificationAction('registerOnce');

  const isUnknown = permission === 'dontknow';
  useEffect(() => checkPermissions(), [isUnknown, background, checkPermissions]);

  return {
    /** The server has a push token of this device. */
    isRegistered: useASelector(({ notification }) => notification.tokens.length > 0),
    isAllowed: permission === 'granted' || permission === 'limited',
    isBlocked: permission === 'blocked',
    register: () => user && registerOnce({ userId: user.id }),
    openSystemSettings: () => void openSystemSettings().catch(Linking.openSettings),
  };
}
