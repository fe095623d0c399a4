import { useCallback, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { createContainer } from '@/base/createContainer';
import type { RootState } from '@/store/root';

/** "prepare" removes the running app, "enabled" starts a new one on stand-in services. Only a restart leads back. */
export const PerformanceState = { Normal: 'normal', Prepare: 'prepare', Enabled: 'enabled' } as const;
export type PerformanceState = (typeof PerformanceState)[keyof typeof PerformanceState];

export const PerformanceTestingContainer = createContainer(() => {
  const [isPerformanceTesting, setIsPerformanceTesting] = useState<PerformanceState>(PerformanceState.Normal);
  return useMemo(() => ({ isPerformanceTesting, setIsPerformanceTesting }), [isPerformanceTesting]);
});
export const usePerformanceTestingWrapper = PerformanceTestingContainer.useContainer;

/** Opens the start page of a performance run. For testers only, since any web page may link to it. */
export function usePreparePerformanceRun() {
  const { setIsPerformanceTesting } = usePerformanceTestingWrapper();
  const store = useStore<RootState>();
  return useCallback(() => {
    if (store.getState().appLifecycle.testingIsUnlocked) setIsPerformanceTesting(PerformanceState.Prepare);
  }, [store, setIsPerformanceTesting]);
}
