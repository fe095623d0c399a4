import { useEffect, useRef } from 'react';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useASelector } from '@/store/useASelector';

/** The identity provider has accepted the member. The app opens when their record has loaded. */
export const useIsIn = () => useASelector(({ auth }) => 'credentials' in auth.state);

/** Allows one sign-in or sign-up at a time. After a successful one, none until the app has opened. */
export function useAttempt() {
  const isIn = useIsIn();
  const { busy, run } = useOneAtATime();
  return { busy: busy || isIn, attempt: async (work: () => Promise<unknown>) => (isIn ? undefined : run(work)) };
}

/** Whether the form was closed. Later answers must then be ignored: somebody else may have signed in. */
export function useIsClosed() {
  const isClosed = useRef(false);
  useEffect(() => () => void (isClosed.current = true), []);
  return isClosed;
}
