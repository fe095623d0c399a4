/*
 * Gathers the logged queries from the store into one sorted list, and copies a single entry to the
 * clipboard as JSON.
 */
import * as Clipboard from 'expo-clipboard';
import { useMemo } from 'react';
import type { PerformanceLogEntry, PerformanceStatus } from '@/store/performance/performance';
import { useASelector } from '@/store/useASelector';

const shown: PerformanceStatus[] = ['success', 'failed'];

/** The queries of this run, the slowest first. */
export function usePerformanceLog() {
  const performance = useASelector((state) => state.performance);
  // The filter builds a new array, so sorting in place leaves the store untouched. The work is
  // repeated only when the performance state changes.
  const flattened = useMemo(
    () =>
      Object.values(performance)
        .flatMap(({ log }) => Object.values(log))
        .filter(({ status }) => shown.includes(status))
        .sort((a, b) => b.seconds - a.seconds),
    [performance],
  );
  return { flattened };
}

export const useItem = (entry: PerformanceLogEntry) => ({
  onPress: () => void Clipboard.setStringAsync(JSON.stringify(entry)),
});
