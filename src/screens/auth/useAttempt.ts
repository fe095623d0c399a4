import { useOneAtATime } from '@/base/useOneAtATime';
import { useASelector } from '@/store/useASelector';

/** One attempt to get in at a time. One that succeeds lasts until the app itself has opened. */
export function useAttempt() {
  const isIn = useASelector(({ auth }) => 'credentials' in auth.state);
  const { busy, run } = useOneAtATime();
  return { busy: busy || isIn, attempt: async (work: () => Promise<unknown>) => (isIn ? undefined : run(work)) };
}
