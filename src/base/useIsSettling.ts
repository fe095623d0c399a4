import { useEffect, useState } from 'react';

/** The second tap of a double tap comes within this time. */
export const DOUBLE_TAP_MS = 300;

/**
 * Whether `shown` has only just changed. A control that a press turns into another one ignores presses meanwhile, so
 * that a double tap on "Join" doesn't also press the "Post" that has taken its place.
 */
export function useIsSettling(shown: unknown) {
  const [settled, setSettled] = useState(shown);
  const isSettling = settled !== shown;
  useEffect(() => {
    if (!isSettling) return;
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [isSettling, shown]);
  return isSettling;
}
