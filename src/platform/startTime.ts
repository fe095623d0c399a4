type Startup = { startTime?: number; initializeRuntimeStart?: number };

/** When the first usable screen was drawn. On phones this clock counts from the phone's boot. */
export const KivoStartTimeModule = {
  /** Marks the moment in the profiler's timeline. */
  reportFullyDrawn: () => void performance.mark('fullyDrawn'),
  /** In milliseconds. */
  getTimeSinceLaunch() {
    const { rnStartupTiming } = performance as Performance & { rnStartupTiming?: Startup };
    return performance.now() - (rnStartupTiming?.startTime || rnStartupTiming?.initializeRuntimeStart || 0);
  },
};
