import { useEffect, useRef } from 'react';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useASelector } from '@/store/useASelector';

/** The identity provider has let the member in; the app opens as soon as their record is there. */
export const useIsIn = () => useASelector(({ auth }) => 'credentials' in auth.state);

/** One attempt to get in at a time. One that succeeds lasts until the app itself has opened. */
export function useAttempt() {
  const isIn = useIsIn();
  const { busy, run } = useOneAtATime();
  return { busy: busy || isIn, attempt: async (work: () => Promise<unknown>) => (isIn ? undefined : run(work)) };
}

/** Whether the form is gone. What comes then changes nothing and says nothing: somebody else may have signed in. */
export function useHasLeft() {
  const hasLeft = useRef(false);
  useEffect(() => () => void (hasLeft.current = true), []);
  return hasLeft;
}
