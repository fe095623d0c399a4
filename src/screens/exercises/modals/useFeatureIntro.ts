import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useMergeNavigation } from '@/navigation/hooks';
import { inExercises, step, type Step } from '@/navigation/places';
import { resetTo } from '@/navigation/resetTo';
import { usePersistedAction } from '@/store/persisted/persisted';

/** The buttons of the introduction and the disclaimer. */
export function useFeatureIntro() {
  const container = useContext(NavigationContainerRefContext);
  const { goBack } = useMergeNavigation();
  const setSeenFeatureIntro = usePersistedAction('setSeenFeatureIntro');
  const setAcceptedBHDisclaimer = usePersistedAction('setAcceptedBHDisclaimer');

  /** Opens screens of the exercises, with the disclaimer on top. */
  const open = (...screens: Step[]) => {
    setSeenFeatureIntro(true);
    const disclaimer = step('BehavioralHealthModals', { modal: 'DisclaimerModal' });
    resetTo(container!, [...inExercises(...screens), disclaimer]);
  };
  return {
    onPressClose: () => {
      setSeenFeatureIntro(true);
      goBack();
    },
    onPressBehaviorTracker: () => open(step('BehaviorTracker')),
    onPressExercises: () => open(),
    onPressDisclaimer: () => {
      setAcceptedBHDisclaimer(true);
      goBack();
    },
  };
}
