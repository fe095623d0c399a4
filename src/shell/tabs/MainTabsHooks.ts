import { useEffect, useState } from 'react';
import { StatsigGates, useGate } from '@/analytics/gates';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useNavigate } from '@/navigation/navigate';
import { RootSNEnum, SharedStackEnum } from '@/navigation/routes';
import { useAppServices } from '@/services/appServices';
import { useASelector } from '@/store/useASelector';

type Destination = [name: string, params?: object];
const onboarding = { screen: 'OnboardingStackEnum_LandingScreen' };

const testersMenu = [
  makeMenuAction<Destination>('Rating', [SharedStackEnum.RatingModal]),
  makeMenuAction<Destination>('Old Onboarding - welcome', [RootSNEnum.OldOnboardingStack, onboarding]),
  makeMenuAction<Destination>('New Onboarding - welcome', [RootSNEnum.NewOnboardingStack, onboarding]),
  makeMenuAction<Destination | undefined>('Cancel', undefined, false, true),
];

/** Testers have the exercises on any device where this key holds a text. */
const EXERCISES_KEY = 'exercises_override';

function useIsBHEnabled() {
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

export function useMainTabs() {
  const { stack } = useAppServices().cloudConfiguration;
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const navigate = useNavigate();
  const onDebugLongPress = async () => {
    if (stack !== 'qa') return;
    const destination = await showSimpleActionSheet({ title: 'Test Experiments.', actions: testersMenu });
    if (destination) navigate(...destination);
  };
  return { isBHEnabled: useIsBHEnabled(), onDebugLongPress };
}

/** Whether a tester has set a gate or an experiment by hand. */
export const useOverridesActive = () =>
  useASelector(({ analytics: { overrideGate, overrideExperiment } }) =>
    [...Object.values(overrideGate), ...Object.values(overrideExperiment)].some((override) => override !== null),
  );
