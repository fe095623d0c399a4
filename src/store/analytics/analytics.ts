import type { PayloadAction } from '@reduxjs/toolkit';
import { appLifecycleActions } from '../appLifecycle/appLifecycle';
import { makeSlice, signal } from '../slice';

export type Override = 'on' | 'off' | 'default';

type AnalyticsState = {
  /** The value last read of each gate, and of each experiment's parameter. */
  defaults: Record<string, unknown>;
  /** Chosen on the testers' override screen. */
  overrideExperiment: Record<string, Record<string, boolean> | null>;
  overrideGate: Record<string, boolean | null>;
};

const initialState: AnalyticsState = { defaults: {}, overrideExperiment: {}, overrideGate: {} };

export const {
  actions: analyticsActions,
  reducer: analyticsReducer,
  useAction: useAnalyticsAction,
} = makeSlice({
  name: '@analytics',
  initialState,
  reducers: {
    recordEvent: signal<{ event_type: string; [attribute: string]: unknown }>(),
    recordRouteChange: signal<string>(),
    setGlobalAttribute: signal<{ key: string; value: unknown }>(),
    statsigEvent: signal<{ event_name: string; value?: string; metadata?: Record<string, string | undefined> }>(),
    /** A step that the services for advertising count. */
    recordMilestone: signal<'fb_mobile_complete_registration' | 'fb_mobile_tutorial_completion'>(),
    setEmail: signal<string>(),

    setStatsigExperiment(
      { defaults },
      { payload }: PayloadAction<{ experiment_name: string; key: string; value: unknown }>,
    ) {
      defaults[`${payload.experiment_name}_${payload.key}`] = payload.value;
    },
    setFeatureGate({ defaults }, { payload }: PayloadAction<{ gate_name: string; value: boolean }>) {
      defaults[payload.gate_name] = payload.value;
    },
    overrideExperiment(
      { overrideExperiment },
      {
        payload: { experiment_name, key, value },
      }: PayloadAction<{ experiment_name: string; key: string; value: Override }>,
    ) {
      overrideExperiment[experiment_name] = value === 'default' ? null : { [key]: value === 'on' };
    },
    overrideGate(
      { overrideGate },
      { payload: { gate_name, value } }: PayloadAction<{ gate_name: string; value: Override }>,
    ) {
      overrideGate[gate_name] = value === 'default' ? null : value === 'on';
    },
  },
  extraReducers: (builder) => builder.addCase(appLifecycleActions.reset, () => initialState),
});
