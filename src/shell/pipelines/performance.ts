import { filter, map, merge, mergeMap, take, timer } from 'rxjs';
import { performanceActions, type PerformanceStatus } from '@/store/performance/performance';
import type { AppPipeline } from '@/store/root';

const TIMEOUT_MS = 20_000;

/** Ends the timing of a load when it stops, or after the timeout. */
const timeLoads: AppPipeline = (actions) =>
  actions.pipe(
    filter(performanceActions.loading.match),
    mergeMap(({ payload: { id, query } }) => {
      const stopped = actions.pipe(
        filter(performanceActions.stop.match),
        filter(({ payload }) => payload.id === id),
        map(({ payload }): PerformanceStatus => (payload.status === 'stopped' ? 'success' : payload.status)),
      );
      const givenUp = timer(TIMEOUT_MS).pipe(map((): PerformanceStatus => 'orphaned'));
      return merge(stopped, givenUp).pipe(
        take(1),
        map((status) => performanceActions.completed({ id, query, status })),
      );
    }),
  );

export const performanceEpics = [timeLoads];
