import { useEffect, useEffectEvent, useRef } from 'react';
import { useMergeNavigation } from '@/navigation/hooks';
import { ModalStackEnum } from '@/navigation/routes';
import { useNotificationPermission } from '@/data/notification/useNotificationPermission';
import { ALL_OFF, ALL_ON, usePreferences, type Preferences } from './usePreferences';

export function useNotificationSettings() {
  const { navigate, isFocused } = useMergeNavigation();
  const { preferences, save } = usePreferences();
  const { isAllowed, isBlocked, register, openSystemSettings } = useNotificationPermission();

  /** Set while the member is in the system's settings, to allow notifications. */
  const isAsked = useRef(false);
  const turnOn = () => {
    isAsked.current = isBlocked;
    if (isBlocked) return openSystemSettings();
    register();
    void save(ALL_ON);
  };
  const onAllowed = useEffectEvent(() => isAsked.current && turnOn());
  useEffect(() => {
    if (isAllowed) onAllowed();
  }, [isAllowed]);

  const turnOff = async () => {
    isAsked.current = false;
    if ((await save(ALL_OFF)) && isFocused()) navigate(ModalStackEnum.NotificationsAlertScreen);
  };

  return {
    preferences,
    pushToggleEnabled: preferences.push && isAllowed,
    onPushChange: (isOn: boolean) => void (isOn ? turnOn() : turnOff()),
    onChange: (key: keyof Preferences) => (isOn: boolean) => {
      isAsked.current = false;
      void save({ ...preferences, [key]: isOn });
    },
  };
}
