import { useState } from 'react';
import { useBlockingSpinner } from '@/design/spinner/useSpinner';
import { useAppVersion } from '@/navigation/prompts';

/** What has to wait for the member's first feed. `loading`: whether that still loads. */
export function useStartUpTasks(loading: boolean) {
  const [hasLoaded, setHasLoaded] = useState(!loading);
  if (!loading && !hasLoaded) setHasLoaded(true);
  useAppVersion(loading);
  useBlockingSpinner(!hasLoaded, 'new home hooks');
}
