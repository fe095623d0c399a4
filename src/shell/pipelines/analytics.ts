import { debounceTime, distinctUntilChanged, filter, map } from 'rxjs';
import { MirravelEvents } from '@/analytics/events';
import { statsig } from '@/services/statsig';
import { analyticsActions } from '@/store/analytics/analytics';
import { onEach } from '@/store/pipelines';
import type { AppPipeline } from '@/store/root';

/** Records the variant of the tooltip experiment, once its value has settled. */
const bucketTooltips: AppPipeline = (actions) =>
  actions.pipe(
    filter(analyticsActions.setStatsigExperiment.match),
    filter(({ payload }) => payload.experiment_name === 'm7_tooltips_key_actions' && payload.key === 'show_m7'),
    map(({ payload }) => payload.value),
    distinctUntilChanged(),
    debounceTime(5000),
    map((shown) =>
      analyticsActions.recordEvent({
        event_type: MirravelEvents.UserBucketed,
        experiment_name: 'm7_tooltip_progress',
        variant: shown ? 'variant_tooltip_progress_present' : 'control',
      }),
    ),
  );

export const analyticsEpics: AppPipeline[] = [
  onEach(analyticsActions.setEmail, ({ payload }, _, { analytics }) => analytics.addGlobalAttribute('email', payload)),
  onEach(analyticsActions.setGlobalAttribute, ({ payload: { key, value } }, _, { analytics }) =>
    analytics.addGlobalAttribute(key, value),
  ),
  onEach(analyticsActions.recordEvent, ({ payload: { event_type, ...attributes } }, _, { analytics }) =>
    analytics.record(event_type, attributes),
  ),
  onEach(analyticsActions.recordRouteChange, ({ payload }, _, { analytics }) =>
    analytics.navigationStateChanged(payload),
  ),
  onEach(analyticsActions.statsigEvent, ({ payload }, state) => {
    if (state().appLifecycle.isStatsigInited) statsig.logEvent(payload.event_name);
  }),
  bucketTooltips,
];
