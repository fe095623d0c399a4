import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { StatsigGates, useGate } from '@/analytics/gates';
import { useUser } from '@/data/user/currentUser';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useNavigate } from '@/navigation/navigate';
import { OnboardingStackEnum, RootSNEnum, SharedStackEnum } from '@/navigation/routes';
import { isBusy } from '@/platform/overlay';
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

/** Testers can set this key in the device storage to see the exercises. */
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

const POPUP_DELAY_MS = 60_000; // lets members first do what they came for
const POPUP_RETRY_MS = 1000; // while they are typing or on another screen

/** Whether to point to the exercises: once, in the second session, unless the member has found them. */
export function useBHPopUp() {
  const { asyncStorage } = useAppServices();
  const { user } = useUser();
  const isOn = useGate(StatsigGates.BehavioralHealth);
  const sessions = useASelector(({ appLifecycle }) => appLifecycle.sessions);
  const { seenBHTab, seenExercisesPopUp } = useASelector(({ persisted }) => persisted);
  const isInFront = useIsFocused();
  const [isOpen, setIsVisible] = useState(false);
  const isDue = isOn && sessions === 2 && !seenBHTab && !seenExercisesPopUp && !!user?.is_onboarding_complete;

  const look = useEffectEvent(async (wait: () => void) => {
    if ((await asyncStorage.getItem('disable_popups')) !== null || !isDue) return;
    if (isInFront && !isBusy()) setIsVisible(true);
    else wait();
  });
  useEffect(() => {
    if (!isDue) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = (time: number) => {
      timer = setTimeout(() => void look(() => wait(POPUP_RETRY_MS)).catch(() => {}), time);
    };
    wait(POPUP_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDue]);
  return { isVisible: isOpen && !seenBHTab, setIsVisible };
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

export const useOverridesActive = () =>
  useASelector(({ analytics: { overrideGate, overrideExperiment } }) =>
    [...Object.values(overrideGate), ...Object.values(overrideExperiment)].some((override) => override !== null),
  );

const SMALL_WINDOW_HEIGHT = 500;

/** Whether the keyboard takes room from a small window. This happens in browsers; elsewhere it covers the tab bar. */
export function useIsSqueezed() {
  const { height } = useWindowDimensions();
  // Depends on the height only: pressing "Post" takes the focus from the field, and the button must not move then.
  return useMemo(() => height < SMALL_WINDOW_HEIGHT && isWriting(), [height]);
}
