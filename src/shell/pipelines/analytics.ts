import { appEvents } from '@/services/appEvents';
import { platformAnalytics } from '@/services/platformAnalytics';
import { statsig } from '@/services/statsig';
import { analyticsActions } from '@/store/analytics/analytics';
import { onEach } from '@/store/pipelines';
import type { AppPipeline } from '@/store/root';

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
  onEach(analyticsActions.statsigEvent, ({ payload: { event_name, value, metadata } }, state) => {
    if (state().appLifecycle.isStatsigInited) statsig.logEvent(event_name, value, metadata);
  }),
  onEach(analyticsActions.recordMilestone, async ({ payload }, _, { appScenario }) => {
    if (appScenario !== 'real') return;
    platformAnalytics.log(payload);
    await appEvents.log(payload, { fb_currency: 'USD' });
  }),
];
