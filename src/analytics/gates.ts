import { useEffect, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { useAppServices } from '@/services/appServices';
import { statsig } from '@/services/statsig';
import type { CloudConfiguration } from '@/services/types';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';
import { useASelector } from '@/store/useASelector';

export const StatsigGates = {
  ForceUpdateDialog: 'forced_update_dialog',
  C1DefaultEngagement: 'c1_default_engagement',
  C1AMostEngagedLastMonth: 'c1a_most_engaged_last_month',
  FeatureLinkPreview: 'feature_link_preview',
  FacebookEmailCapture: 'facebook_email_capture',
  PrivateGroups: 'private_groups',
  BackToSchool: 'back_to_school',
  ParentTeacherConference: 'parent_teacher_conference',
  TurnOffToolTips: 'turn_off_tool_tips',
  BehavioralHealth: 'behavioral_health',
  SeasonalResource3and4: 'seasonal_resource_3_and_4',
  BHRatings: 'bh_ratings',
  SeasonalResource3: 'seasonal_resource_3',
  SeasonalResource4: 'seasonal_resource_4',
  SimplifiedHome: 'simplified_home',
} as const;
type Gate = (typeof StatsigGates)[keyof typeof StatsigGates];

export const StatsigExperimentsEnum = {
  PinnedResources: 'pinned_resources',
  Polls: 'polls',
  QuickTips: 'quick_tips',
  NewMeetTheCommunity: 'meet_the_community_update',
} as const;
type Experiment = (typeof StatsigExperimentsEnum)[keyof typeof StatsigExperimentsEnum];

export const StatsigExpKeyEnum = {
  QuickTipsShow: 'show_quick_tips',
  PinnedResourcesShow: 'show_pinned_resources',
  PollsShow: 'show_polls',
  NewMeetTheCommunityShow: 'use_new_meet_the_community',
} as const;
type ExperimentKey = (typeof StatsigExpKeyEnum)[keyof typeof StatsigExpKeyEnum];

/**
 * Read once for each member and kept until the next start: the home screen must not change while somebody reads it,
 * even if the values arrive late.
 */
let isHomeSimplified: boolean | undefined;
const readGate = (gate: Gate) =>
  gate === StatsigGates.SimplifiedHome ? (isHomeSimplified ??= statsig.checkGate(gate)) : statsig.checkGate(gate);

/** Which members' experiments the app takes part in. */
export const tierOf = ({ stack }: CloudConfiguration) => (stack === 'prod' ? 'production' : 'staging');

/** How much the experiments know of the member. */
export const initedBy = ({ email }: { email: string }) => (email ? 'user_id_and_email' : 'user_id_only');

/** Keeps the experiment client with the signed-in member. One place runs it, for the whole app. */
export function useStatsig(email: string | undefined) {
  const { appScenario, cloudConfiguration } = useAppServices();
  const id = useASelector(({ auth }) => auth.signedInUserId);
  const setInited = useLifecycleAction('setStatsigInited');
  const isReal = appScenario === 'real';
  const tier = tierOf(cloudConfiguration);

  // Read nothing until the client has the new member's values.
  useEffect(
    () => () => {
      setInited(false);
      isHomeSimplified = undefined;
    },
    [id, setInited],
  );

  useEffect(() => {
    if (!id || email === undefined) return;
    let isCurrent = true;
    const start = isReal ? statsig.setUser({ userID: id, email }, tier) : Promise.resolve();
    void start.then(() => isCurrent && setInited(initedBy({ email })));
    return () => {
      isCurrent = false;
    };
  }, [id, email, isReal, tier, setInited]);
}

/** The result of `read` once the client runs; `keep` gets it whenever it changes. */
function useAnswer(name: string, read: () => unknown, keep: (value: boolean) => void) {
  const isReady = useASelector(({ appLifecycle }) => Boolean(appLifecycle.isStatsigInited));
  const store = useStore<RootState>();
  const found = useSyncExternalStore(statsig.subscribe, () => (isReady ? read() : undefined));
  const answer = typeof found === 'boolean' ? found : undefined;
  useEffect(() => {
    if (answer !== undefined && answer !== store.getState().analytics.defaults[name]) keep(answer);
  });
  return { answer, isReady };
}

/** Whether a feature is on for the member; a tester's override wins. */
export function useGate(gate: Gate): boolean {
  const override = useASelector(({ analytics }) => analytics.overrideGate[gate]);
  const setFeatureGate = useAnalyticsAction('setFeatureGate');
  const { answer = false } = useAnswer(
    gate,
    () => override ?? readGate(gate),
    (value) => setFeatureGate({ gate_name: gate, value }),
  );
  return answer;
}

/** A parameter of the member's variant. `isAGuess`: the client isn't running yet, so this is the default. */
export function useStatsigExperiment(experiment: Experiment, key: ExperimentKey, defaultValue: boolean) {
  const override = useASelector(({ analytics }) => analytics.overrideExperiment[experiment]?.[key]);
  const setExperiment = useAnalyticsAction('setStatsigExperiment');
  const { answer = defaultValue, isReady } = useAnswer(
    `${experiment}_${key}`,
    () => override ?? statsig.getParameter(experiment, key),
    (value) => setExperiment({ experiment_name: experiment, key, value }),
  );
  return { result: answer, isAGuess: !isReady };
}
