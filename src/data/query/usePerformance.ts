import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { uuid } from '@/base/uuid';
import { usePerformanceAction, type PerformanceStatus } from '@/store/performance/performance';
import { useASelector } from '@/store/useASelector';

/**
 * Times a query for the testers' performance log, while that is on. Of several requests, the oldest counts as ended
 * first.
 */
export function usePerformance<Data, Failure>(
  query: string,
  callersOnError?: (error: Failure) => void,
  callersOnCompleted?: (data: Data) => void,
) {
  const screen = useRoute().name;
  const isOn = useASelector((state) => state.appLifecycle.performanceLog);
  const loading = usePerformanceAction('loading');
  const stop = usePerformanceAction('stop');
  const [open] = useState<{ id: string; query: string }[]>(() => []);

  const onStart = useCallback(() => {
    if (!isOn || !query) return;
    const load = { id: uuid(), query };
    open.push(load);
    loading({ ...load, screen });
  }, [isOn, loading, open, query, screen]);

  const end = (status: PerformanceStatus) => {
    const load = open.shift();
    if (load) stop({ ...load, status });
  };
  useEffect(() => () => open.splice(0).forEach((load) => stop({ ...load, status: 'orphaned' })), [open, stop]);

  return {
    onStart,
    onCompleted: (data: Data) => {
      callersOnCompleted?.(data);
      end('stopped');
    },
    onError: (error: Failure) => {
      callersOnError?.(error);
      end('failed');
    },
  };
}
