/*
 * Turns stored overrides into a choice of default, on or off, and a pressed choice back into a
 * store action. useItem serves gates and experiments alike: with an eKey the title names an
 * experiment, without one a gate. The store is read as true, false or nothing, but written with
 * the words.
 */
import { StatsigExperimentsEnum, StatsigExpKeyEnum, StatsigGates } from '@/analytics/gates';
import { useAnalyticsAction, type Override } from '@/store/analytics/analytics';
import { useASelector } from '@/store/useASelector';

export const GATES = Object.values(StatsigGates);

const { PinnedResources, Polls, QuickTips, NewMeetTheCommunity } = StatsigExperimentsEnum;
/** Each with the parameter that the app reads. */
export const EXPERIMENTS = [
  { title: PinnedResources, eKey: StatsigExpKeyEnum.PinnedResourcesShow },
  { title: Polls, eKey: StatsigExpKeyEnum.PollsShow },
  { title: QuickTips, eKey: StatsigExpKeyEnum.QuickTipsShow },
  { title: NewMeetTheCommunity, eKey: StatsigExpKeyEnum.NewMeetTheCommunityShow },
];

/**
 * False is a forced off, while null and undefined mean no override, so these two have to be tested
 * first.
 */
const choiceOf = (value: boolean | null | undefined): Override => {
  if (value == null) return 'default';
  return value ? 'on' : 'off';
};

/** A tester's override for a gate or an experiment's parameter, and how to change it. */
export function useItem({ title, eKey }: { title: string; eKey?: string }) {
  const selected = useASelector(({ analytics: { overrideGate, overrideExperiment } }) =>
    choiceOf(eKey ? overrideExperiment[title]?.[eKey] : overrideGate[title]),
  );
  const overrideGate = useAnalyticsAction('overrideGate');
  const overrideExperiment = useAnalyticsAction('overrideExperiment');
  // Works in two steps, so that a row can bind the value while rendering and the store action runs
  // only on the press.
  const onPress = (value: Override) => () =>
    eKey ? overrideExperiment({ experiment_name: title, key: eKey, value }) : overrideGate({ gate_name: title, value });
  return { onPress, selected };
}
