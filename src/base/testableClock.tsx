import { useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';
import { createContainer } from './createContainer';

/** One "now" for all screens that show times. A fixed one stands still, so that pictures come out alike. */
export const testableNowContainer = createContainer((fixed?: Date) => {
  const [now, setNow] = useState(() => fixed ?? new Date());
  const refresh = useCallback(
    // Every card of a list asks for the time: they share one reading.
    (pause = 0) => setNow((held) => fixed ?? (Date.now() - held.getTime() < pause / 2 ? held : new Date())),
    [fixed],
  );
  return useMemo(() => ({ now, refresh }), [now, refresh]);
});

export const TestableNowProvider = ({ value, children }: { value?: { now: Date }; children?: ReactNode }) => (
  <testableNowContainer.Provider initialState={value?.now}>{children}</testableNowContainer.Provider>
);

const PAUSES = { once: undefined, minute: 60_000, hour: 3_600_000 }; // ms

/** The shared "now". While the caller is mounted, `mode` moves it on, for everybody. */
export function useTestableNow(mode: keyof typeof PAUSES = 'once') {
  const { now, refresh } = testableNowContainer.useContainer();
  const pause = PAUSES[mode];
  useEffect(() => {
    if (!pause) return;
    const timer = setInterval(refresh, pause, pause);
    return () => clearInterval(timer);
  }, [pause, refresh]);
  return { now };
}
