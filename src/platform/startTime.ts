type Startup = { startTime?: number; initializeRuntimeStart?: number };

/** When the app has drawn its first usable screen. On phones the clock runs since the phone's own start. */
export const KivoStartTimeModule = {
  /** Marks the moment in the profiler's timeline. */
  reportFullyDrawn: () => void performance.mark('fullyDrawn'),
  /** In milliseconds. */
  getTimeSinceLaunch() {
    const { rnStartupTiming } = performance as Performance & { rnStartupTiming?: Startup };
    return performance.now() - (rnStartupTiming?.startTime || rnStartupTiming?.initializeRuntimeStart || 0);
  },
};
