import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { announce } from '@/platform/accessibility';
import { AppServicesContainer } from '@/services/appServices';
import type { DeviceStorage } from '@/services/types';
import { useIsReducedMotionEnabled } from './useIsReducedMotionEnabled';

export type ToastPosition = 'bottom' | 'top';
export type ShowToast = (message: string, duration?: number, position?: ToastPosition) => void;

/** The one toast of the app. It is open from the request until its time is up or it is pressed away. */
export function useToastState() {
  const storage = AppServicesContainer.useOptionalContainer()?.services.asyncStorage;
  const isStill = useIsReducedMotionEnabled();
  const [isOpen, setIsOpen] = useState(false);
  /** What is drawn: it stays until it has slid out. */
  const [toast, setToast] = useState<{ title: string; position: ToastPosition }>();
  /** 0 in its place, 1 off the screen. */
  const [away] = useState(() => new Animated.Value(1));
  const isBusy = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const setOpen = useCallback((open: boolean) => {
    isBusy.current = open;
    setIsOpen(open);
  }, []);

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
    clearTimeout(timer.current);
    setOpen(false);
    slide(1, () => setToast(undefined));
  }, [setOpen, slide]);

  const show = useCallback(
    async (title: string, duration = 5000, position: ToastPosition = 'bottom') => {
      if (isBusy.current) return;
      setOpen(true);
      if (await arePopupsOff(storage)) return setOpen(false);
      setToast({ title, position });
      if (Platform.OS === 'ios') announce(title); // the others read the live region
      slide(0, () => {
        timer.current = setTimeout(dismiss, duration);
      });
    },
    [storage, setOpen, slide, dismiss],
  );

  useEffect(() => () => clearTimeout(timer.current), []);
  return { toast, isOpen, away, show, dismiss };
}

/** Runs that compare pictures leave any value under this key. */
const arePopupsOff = async (storage?: DeviceStorage) => {
  try {
    return !!storage && (await storage.getItem('disable_popups')) !== null;
  } catch {
    return false;
  }
};
