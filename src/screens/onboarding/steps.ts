import { CommonActions, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { DemographicRole } from '@/base/enums';
import { useMergeNavigation } from '@/navigation/hooks';
import { OnboardingStackEnum as Steps } from '@/navigation/routes';
import type { NewOnboardingState } from '@/store/newOnboarding/newOnboarding';
import type { RootState } from '@/store/root';

const { EDUCATOR, HERE_FOR_ME, PARENT_OR_CAREGIVER } = DemographicRole;

/** The progress bar's value. */
const page = (pageIndex: number, pages = 8) => ({ pageIndex, pages });

type Step = {
  name: (typeof Steps)[keyof typeof Steps];
  progress?: ReturnType<typeof page>;
  /** Skips the step unless this is true. */
  isFor?: (answers: NewOnboardingState) => boolean;
  params?: (answers: NewOnboardingState) => object;
};

/** All steps after the welcome, in order. */
const steps: Step[] = [
  { name: Steps.OnboardingProfileScreen, progress: page(1, 4) },
  { name: Steps.IdentificationScreen, progress: page(1, 7) },
  { name: Steps.TellUs, progress: page(2), isFor: ({ role }) => role !== EDUCATOR },
  { name: Steps.StudentChallenges, progress: page(2), isFor: ({ role }) => role === EDUCATOR },
  {
    name: Steps.ChallengesMeOrChild,
    progress: page(3),
    isFor: ({ role }) => role !== EDUCATOR,
    params: ({ role }) => ({ isMeOrChild: role === HERE_FOR_ME ? 'me' : 'child' }),
  },
  { name: Steps.IEPFiveOhFour, progress: page(4), isFor: ({ role }) => role === PARENT_OR_CAREGIVER },
  { name: Steps.TopicsSelectionScreen, progress: page(5) },
  { name: Steps.IntroductionOnboardingScreen, progress: page(6) },
  {
    name: Steps.IntroductionPreviewOnboardingScreen,
    progress: page(7),
    isFor: ({ introduction }) => !!introduction?.trim(),
  },
  { name: Steps.ConnectedNotifications, progress: page(6) },
  { name: Steps.CommunityGuidelinesScreen },
  { name: Steps.FindingConnectionsScreen },
  { name: Steps.SuccessfulConnectionsScreen },
];

/** Opens a step anew, above those that lead to it. */
export function reopenStep(name: Step['name'], answers: NewOnboardingState) {
  const routes = steps
    .slice(1, steps.findIndex((step) => step.name === name) + 1) // without the name and picture, which are saved
    .filter(({ isFor }) => !isFor || isFor(answers))
    .map((step) => ({ name: step.name, params: step.params?.(answers) }));
  return CommonActions.reset({ index: routes.length - 1, routes });
}

/** The screen's progress, and `goOn`, which opens the next step for the answers so far. */
export function useStep() {
  const { name } = useRoute();
  const { getState } = useStore<RootState>();
  const { navigate } = useMergeNavigation();
  const here = steps.findIndex((step) => step.name === name);

  const goOn = useCallback(
    (params?: object) => {
      const answers = getState().newOnboarding;
      const next = steps.slice(here + 1).find(({ isFor }) => !isFor || isFor(answers));
      if (next) navigate(next.name, { ...next.params?.(answers), ...params });
    },
    [getState, here, navigate],
  );
  return { progress: steps[here]?.progress ?? page(0), goOn };
}
