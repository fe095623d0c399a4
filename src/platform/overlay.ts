import { useEffect, useEffectEvent, useRef } from 'react';
import { catchSecondTap } from './DoubleTapCatcher';
import { isWriting } from './writing';

/** What closes each open overlay. */
const open = new Set<() => void>();
let front: string | undefined;

/** Whether the member is amid something that a question of the app itself would close: it has to wait. */
export const isBusy = () => isWriting() || open.size > 0;

/** Tells which route the member sees. Overlays go with the screen that they lay above. */
export function setFront(key: string) {
  if (key === front) return;
  front = key;
  catchSecondTap();
  const closing = [...open];
  open.clear();
  closing.forEach((close) => close());
}

/** How long a `Modal` takes to slide away. */
const CLOSES_MS = 600;

/**
 * Closes the overlays that lie above another one, one by one. Of two `Modal`s that close at once, iPhones keep the lower
 * one: it can't be seen any more, but takes all touches.
 */
export async function closeUpperOverlays() {
  for (const close of [...open].slice(1).reverse()) {
    open.delete(close);
    close();
    await new Promise((resolve) => setTimeout(resolve, CLOSES_MS));
  }
}

/** For an overlay that is no component. Gives what to call when it has closed by itself. */
export function openOverlay(close: () => void) {
  const entry = () => close();
  open.add(entry);
  catchSecondTap();
  return () => {
    open.delete(entry);
    catchSecondTap();
  };
}

/** For all that opens above a screen, such as a `Modal`: closes it when the screen goes, and keeps double taps from it. */
export function useOverlay(isOpen: boolean, close: () => void) {
  const leave = useEffectEvent(close);
  useEffect(() => (isOpen ? openOverlay(() => leave()) : undefined), [isOpen]);
}

/** For a button that a press turns into another one: a double tap presses only the first. `shown` tells them apart. */
export function useCatchSecondTap(shown: unknown) {
  const last = useRef(shown);
  useEffect(() => {
    if (shown !== last.current) catchSecondTap();
    last.current = shown;
  }, [shown]);
}
