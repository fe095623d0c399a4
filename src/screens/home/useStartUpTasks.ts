import { useEffect, useState } from 'react';
import { useBlockingSpinner } from '@/design/spinner/useSpinner';
import { useAppVersion } from '@/navigation/prompts';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';

/** What waits for the first feed of a signed-in member. `loading`: of that feed. */
export function useStartUpTasks(loading: boolean) {
  const [hasLoaded, setHasLoaded] = useState(!loading);
  if (!loading && !hasLoaded) setHasLoaded(true);
  useAppVersion(loading);
  useBlockingSpinner(!hasLoaded, 'new home hooks');

  const reportFullyDrawn = useLifecycleAction('reportFullyDrawn');
  useEffect(() => reportFullyDrawn(), [reportFullyDrawn]);
}
