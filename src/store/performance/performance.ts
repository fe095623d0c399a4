import type { PayloadAction } from '@reduxjs/toolkit';
import { makeSlice } from '../slice';

export type PerformanceStatus = 'loading' | 'stopped' | 'failed' | 'success' | 'orphaned';

export type PerformanceLogEntry = {
  id: string;
  query: string;
  screen: string;
  /** While loading, the start in milliseconds since 1970; then the duration in seconds. */
  seconds: number;
  startDate: string;
  status: PerformanceStatus;
};

/** How long queries take, by query name: loads begun in this run, and one entry for each. */
type PerformanceLogState = Record<string, { called: number; log: Record<string, PerformanceLogEntry> }>;

type Load = { id: string; query: string };

const initialState: PerformanceLogState = {};

export const {
  actions: performanceActions,
  reducer: performanceReducer,
  useAction: usePerformanceAction,
} = makeSlice({
  name: '@performance',
  initialState,
  reducers: {
    loading(state, { payload: { id, query, screen } }: PayloadAction<Load & { screen: string }>) {
      if (query === 'N/A') return;
      const now = new Date();
      const entry = (state[query] ??= { called: 0, log: {} });
      entry.called += 1;
      entry.log[id] = { id, query, screen, seconds: +now, startDate: now.toISOString(), status: 'loading' };
    },
    stop(state, { payload: { id, query, status } }: PayloadAction<Load & { status: PerformanceStatus }>) {
      const entry = state[query]?.log[id];
      if (entry) entry.status = status;
    },
    completed(state, { payload: { id, query, status } }: PayloadAction<Load & { status?: PerformanceStatus }>) {
      const entry = state[query]?.log[id];
      if (!entry) return;
      entry.seconds = Math.round((Date.now() - entry.seconds) / 10) / 100;
      entry.status = status ?? entry.status;
    },
  },
});
