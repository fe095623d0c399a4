import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { announce } from '@/platform/accessibility';
import { AppServicesContainer } from '@/services/appServices';
import type { DeviceStorage } from '@/services/types';
import { useIsReducedMotionEnabled } from './useIsReducedMotionEnabled';

export type ToastPosition = 'bottom' | 'top';
export type ShowToast = (message: string, duration?: number, position?: ToastPosition) => void;

type Toast = { title: string; duration: number; position: ToastPosition };

/** The app's toasts: one shows at a time, until its time is up or it is pressed away; the others wait for their turn. */
export function useToastState() {
  const storage = AppServicesContainer.useOptionalContainer()?.services.asyncStorage;
  const isStill = useIsReducedMotionEnabled();
  const [toasts, setToasts] = useState<Toast[]>([]);
  const toast = toasts[0];
  /** 0 in its place, 1 off the screen. */
  const [away] = useState(() => new Animated.Value(1));
  const leaving = useRef<Toast>(undefined);

  const show = useCallback(
    async (title: string, duration = 5000, position: ToastPosition = 'bottom') => {
      if (await arePopupsOff(storage)) return;
      setToasts((all) => {
        const last = all.at(-1);
        if (last?.title === title && last !== leaving.current) return all;
        // The same message may wait already. It belongs to the end now: the last toast tells how things stand.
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
    leaving.current = toast;
    slide(1, () => setToasts((all) => all.filter((other) => other !== toast)));
  }, [slide, toast]);

  const present = useEffectEvent(({ title, duration }: Toast, then: (timer: ReturnType<typeof setTimeout>) => void) => {
    if (Platform.OS === 'ios') announce(title); // the others read the live region
    slide(0, () => then(setTimeout(dismiss, duration)));
  });
  useEffect(() => {
    if (!toast) return;
    let timer: ReturnType<typeof setTimeout>;
    present(toast, (started) => (timer = started));
    return () => clearTimeout(timer);
  }, [toast]);

  return { toast, away, show, dismiss };
}

/** Runs that compare pictures leave any value under this key. */
const arePopupsOff = async (storage?: DeviceStorage) => {
  try {
    return !!storage && (await storage.getItem('disable_popups')) !== null;
  } catch {
    return false;
  }
};
