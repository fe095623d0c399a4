import { useCallback, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { createContainer } from '@/base/createContainer';
import type { RootState } from '@/store/root';

/** "prepare" takes the running app away, "enabled" starts a new one on stand-in services: nothing leads back. */
export const PerformanceState = { Normal: 'normal', Prepare: 'prepare', Enabled: 'enabled' } as const;
export type PerformanceState = (typeof PerformanceState)[keyof typeof PerformanceState];

export const PerformanceTestingContainer = createContainer(() => {
  const [isPerformanceTesting, setIsPerformanceTesting] = useState<PerformanceState>(PerformanceState.Normal);
  return useMemo(() => ({ isPerformanceTesting, setIsPerformanceTesting }), [isPerformanceTesting]);
});
export const usePerformanceTestingWrapper = PerformanceTestingContainer.useContainer;

/** Takes the app to the start page of a performance run. Only for testers: any web page may hold a link that asks for it. */
export function usePreparePerformanceRun() {
  const { setIsPerformanceTesting } = usePerformanceTestingWrapper();
  const store = useStore<RootState>();
  return useCallback(() => {
    if (store.getState().appLifecycle.testingIsUnlocked) setIsPerformanceTesting(PerformanceState.Prepare);
  }, [store, setIsPerformanceTesting]);
}
