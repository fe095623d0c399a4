import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { renewReminders } from '@/cards/exercise/reminders';
import { afterInteractions } from '@/platform/afterInteractions';
import { useASelector } from '@/store/useASelector';

/** For Android: renews the reminders at the start, and when the time zone has changed. */
export function useRenewReminders() {
  const background = useASelector(({ appLifecycle }) => appLifecycle.background);
  const lastOffset = useRef<number>(undefined);
  useEffect(() => {
    const offset = new Date().getTimezoneOffset();
    if (Platform.OS !== 'android' || offset === lastOffset.current) return;
    lastOffset.current = offset;
    afterInteractions(() => void renewReminders().catch(() => {})); // if it fails, the next start tries again
  }, [background]);
}
