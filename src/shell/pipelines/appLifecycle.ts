import { KivoStartTimeModule } from '@/platform/startTime';
import { advertisingId, requestTracking, trackingStatus } from '@/platform/tracking';
import { appEvents } from '@/services/appEvents';
import { removeCredentials } from '@/services/credentials';
import { purgeCache } from '@/services/graphql/persist';
import { TimeSinceLaunchCase } from '@/services/monitoring';
import { appLifecycleActions, PROMPT_FOR_RATING_AT, SESSIONS_KEY } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { notificationActions } from '@/store/notification/notification';
import { onEach, onLatest } from '@/store/pipelines';
import type { AppPipeline } from '@/store/root';
import { tryEach } from './tryEach';

const checkPermissions: AppPipeline = onLatest(appLifecycleActions.appLaunched, async () => [
  appLifecycleActions.setTrackingStatus(await trackingStatus()),
  notificationActions.checkPermissions(),
]);

const noteOpening: AppPipeline = onLatest(appLifecycleActions.appLaunched, () => [
  appLifecycleActions.setLastOpened(Date.now()),
]);

const askToTrack: AppPipeline = onLatest(appLifecycleActions.requestTracking, async () => {
  const ask = async () => {
    const known = await trackingStatus();
    return known === 'not-determined' ? requestTracking() : known;
  };
  const status = await ask().catch(() => 'unavailable' as const);
  return appLifecycleActions.setTrackingStatus(status === 'not-determined' ? 'unavailable' : status);
});

/** Reads the status from the system, since the store says "unavailable" after a failed request too. */
const startAppEvents: AppPipeline = onLatest(appLifecycleActions.setTrackingStatus, async () => {
  const status = await trackingStatus();
  if (status !== 'authorized' && status !== 'unavailable') return;
  const id = await advertisingId();
  if (id) appEvents.start(id);
});

const reportFullyDrawn: AppPipeline = onLatest(appLifecycleActions.reportFullyDrawn, (_, state) => {
  if (state().appLifecycle.fullyDrawnReported) return;
  KivoStartTimeModule.reportFullyDrawn();
  return [
    appLifecycleActions.setReportedFullyDrawn(true),
    appLifecycleActions.reportTimeSinceLaunch({
      timeSinceLaunchCase: TimeSinceLaunchCase.reportFullyDrawn,
      timeSinceLaunch: KivoStartTimeModule.getTimeSinceLaunch(),
    }),
  ];
});

const reportTimeSinceLaunch: AppPipeline = onEach(
  appLifecycleActions.reportTimeSinceLaunch,
  ({ payload: { timeSinceLaunchCase, ...attributes } }, _, { datadog }) =>
    datadog.addAction('CUSTOM', timeSinceLaunchCase, attributes),
);

const cleanUpAfterReset: AppPipeline = onLatest(
  appLifecycleActions.reset,
  async (_, __, { asyncStorage, client, datadog, secureStorage }) => {
    void datadog.setUser({});
    await tryEach(
      () => client.clearStore(),
      () => purgeCache(asyncStorage),
      () => removeCredentials(secureStorage),
      () => asyncStorage.removeItem(SESSIONS_KEY),
      () => asyncStorage.removeItem(PROMPT_FOR_RATING_AT),
    );
    return authActions.replaceState({ type: 'auth_state_not_signed_in' });
  },
);

export const appLifecycleEpics = [
  checkPermissions,
  noteOpening,
  askToTrack,
  startAppEvents,
  reportFullyDrawn,
  reportTimeSinceLaunch,
  cleanUpAfterReset,
];
