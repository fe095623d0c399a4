import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { announce } from '@/platform/accessibility';
import { AppServicesContainer } from '@/services/appServices';
import type { DeviceStorage } from '@/services/types';
import { useIsReducedMotionEnabled } from './useIsReducedMotionEnabled';

type ToastPosition = 'bottom' | 'top';
export type ShowToast = (message: string, duration?: number, position?: ToastPosition) => void;

type Toast = { title: string; duration: number; position: ToastPosition };

/** Shows one toast at a time, until its time is up or it is pressed; the others wait. */
export function useToastState() {
  const storage = AppServicesContainer.useOptionalContainer()?.services.asyncStorage;
  const isStill = useIsReducedMotionEnabled();
  const [toasts, setToasts] = useState<Toast[]>([]);
  const toast = toasts[0];
  /** 0: in place, 1: off the screen. */
  const [away] = useState(() => new Animated.Value(1));
  const shown = useRef<Toast>(undefined);
  const leaving = useRef<Toast>(undefined);

  const show = useCallback(
    async (title: string, duration = 5000, position: ToastPosition = 'bottom') => {
      if (await arePopupsOff(storage)) return;
      setToasts((all) => {
        const last = all.at(-1);
        if (last?.title === title && last !== leaving.current) return all;
        // Move a message that already waits to the end, so that the last toast tells the latest state.
        const before = all.filter((other, index) => index === 0 || other.title !== title);
        return [...before, { title, duration, position }];
      });
    },
    [storage],
  );

  const slide = useCallback(
    (toValue: 0 | 1, then: () => void) => {
      if (!isStill)
        return Animated.spring(away, { toValue, useNativeDriver: Platform.OS !== 'web' }).start(
          ({ finished }) => finished && then(),
        );
      away.setValue(toValue);
      then();
    },
    [away, isStill],
  );
  const dismiss = useCallback(() => {
    const toast = shown.current;
    leaving.current = toast;
    slide(1, () => setToasts((all) => all.filter((other) => other !== toast)));
  }, [slide]);
  /** For a message that is no longer true, whether it shows or still waits. */
  const takeBack = useCallback(
    (title: string) => {
      if (shown.current?.title === title) dismiss();
      setToasts((all) => (all.length > 1 ? all.filter((other, index) => !index || other.title !== title) : all));
    },
    [dismiss],
  );

  const present = useEffectEvent(({ title, duration }: Toast, then: (timer: ReturnType<typeof setTimeout>) => void) => {
    if (Platform.OS === 'ios') announce(title); // Android and browsers read the toast's live region
    slide(0, () => then(setTimeout(dismiss, duration)));
  });
  useEffect(() => {
    shown.current = toast;
    if (!toast) return;
    let timer: ReturnType<typeof setTimeout>;
    present(toast, (started) => (timer = started));
    return () => clearTimeout(timer);
  }, [toast]);

  return { toast, away, show, dismiss, takeBack };
}

/** Runs that compare screenshots set this key, to any value. */
const arePopupsOff = async (storage?: DeviceStorage) => {
  try {
    return !!storage && (await storage.getItem('disable_popups')) !== null;
  } catch {
    return false;
  }
};
