type Startup = { startTime?: number; initializeRuntimeStart?: number };

/**
 * Measures the time until the first usable screen. On phones `performance.now()` counts from when the phone was
 * switched on.
 */
export const KivoStartTimeModule = {
  /** Marks the moment in profiles. */
  reportFullyDrawn: () => void performance.mark('fullyDrawn'),
  /** In milliseconds. */
  getTimeSinceLaunch() {
    const { rnStartupTiming } = performance as Performance & { rnStartupTiming?: Startup };
    return performance.now() - (rnStartupTiming?.startTime || rnStartupTiming?.initializeRuntimeStart || 0);
  },
};
