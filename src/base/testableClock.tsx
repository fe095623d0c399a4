import { useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';
import { createContainer } from './createContainer';

/** One "now" for all times on the screens. Screenshots fix it, so that they don't vary. */
const testableNowContainer = createContainer((fixed?: Date) => {
  const [now, setNow] = useState(() => fixed ?? new Date());
  const refresh = useCallback(
    // All cards of a list ask at the same time: let them share one update.
    (pause = 0) => setNow((held) => fixed ?? (Date.now() - held.getTime() < pause / 2 ? held : new Date())),
    [fixed],
  );
  return useMemo(() => ({ now, refresh }), [now, refresh]);
});

export const TestableNowProvider = ({ value, children }: { value?: { now: Date }; children?: ReactNode }) => (
  <testableNowContainer.Provider initialState={value?.now}>{children}</testableNowContainer.Provider>
);

const REFRESH_MS = { once: undefined, minute: 60_000, hour: 3_600_000 };

/** The shared "now". `mode` says how often it is updated, for everybody, while the caller is mounted. */
export function useTestableNow(mode: keyof typeof REFRESH_MS = 'once') {
  const { now, refresh } = testableNowContainer.useContainer();
  const pause = REFRESH_MS[mode];
  useEffect(() => {
    if (!pause) return;
    refresh(pause); // nobody may have asked for hours
    const timer = setInterval(refresh, pause, pause);
    return () => clearInterval(timer);
  }, [pause, refresh]);
  return { now };
}
