import { useEffect, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { StatsigGates, useGate } from '@/analytics/gates';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useNavigate } from '@/navigation/navigate';
import { OnboardingStackEnum, RootSNEnum, SharedStackEnum } from '@/navigation/routes';
import { isWriting } from '@/platform/writing';
import { useAppServices } from '@/services/appServices';
import { useASelector } from '@/store/useASelector';

type Destination = [name: string, params?: object];
const onboarding = { screen: OnboardingStackEnum.LandingScreen };

const testersMenu = [
  makeMenuAction<Destination>('Rating', [SharedStackEnum.RatingModal]),
  makeMenuAction<Destination>('Old Onboarding - welcome', [RootSNEnum.OldOnboardingStack, onboarding]),
  makeMenuAction<Destination>('New Onboarding - welcome', [RootSNEnum.NewOnboardingStack, onboarding]),
  makeMenuAction<Destination | undefined>('Cancel', undefined, false, true),
];

/** Testers have the exercises on any device where this key holds a text. */
const EXERCISES_KEY = 'exercises_override';

export function useIsBHEnabled() {
  const isOn = useGate(StatsigGates.BehavioralHealth);
  const { asyncStorage } = useAppServices();
  const [isForced, setIsForced] = useState(false);
  useEffect(() => {
    asyncStorage.getItem(EXERCISES_KEY).then(
      (text) => setIsForced(!!text),
      () => {},
    );
  }, [asyncStorage]);
  return isOn || isForced;
}

export function useDebugLongPress() {
  const { stack } = useAppServices().cloudConfiguration;
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const navigate = useNavigate();
  return async () => {
    if (stack !== 'qa') return;
    const destination = await showSimpleActionSheet({ title: 'Test Experiments.', actions: testersMenu });
    if (destination) navigate(...destination);
  };
}

/** Whether a tester has set a gate or an experiment by hand. */
export const useOverridesActive = () =>
  useASelector(({ analytics: { overrideGate, overrideExperiment } }) =>
    [...Object.values(overrideGate), ...Object.values(overrideExperiment)].some((override) => override !== null),
  );

const SMALL = 500;

/** Whether the keyboard has taken part of a small window, as in browsers. Elsewhere it lies over the tab bar. */
export function useIsSqueezed() {
  const { height } = useWindowDimensions();
  // Go by the window's size, not by focus: pressing "Post" blurs the field, and the button must not move meanwhile.
  return useMemo(() => height < SMALL && isWriting(), [height]);
}
