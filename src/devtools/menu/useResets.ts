/*
 * Resets things in two ways. Experiments are part of the user's record and go through an update to
 * the server, while the feature intro is reset on the device, in the store and the storage. Both
 * ask for a restart afterwards.
 */
import { useToast } from '@/design/ToastProvider';
import { useUpdateUser, useUser } from '@/data/user/currentUser';
import type { UserInput } from '@/data/types';
import { showAlert } from '@/platform/alert';
import { useAppServices } from '@/services/appServices';
import { SESSIONS_KEY, useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { usePersistedAction } from '@/store/persisted/persisted';

const noProgress = {
  post_created: false,
  comment_created: false,
  reaction_created: false,
  resource_center_viewed: false,
  core_progress_viewed: false,
};

/** Lets testers see again what the app shows only once. */
export function useResets() {
  const { asyncStorage } = useAppServices();
  const { user } = useUser();
  const updateUser = useUpdateUser();
  const showToast = useToast();
  const setSessions = useLifecycleAction('setSessions');
  const setSeenExercisesPopUp = usePersistedAction('setSeenExercisesPopUp');
  const setSeenFeatureIntro = usePersistedAction('setSeenFeatureIntro');
  const setAcceptedBHDisclaimer = usePersistedAction('setAcceptedBHDisclaimer');
  const setSeenBHTab = usePersistedAction('setSeenBHTab');
  const setHabitBuilderPressed = usePersistedAction('setHabitBuilderPressed');

  // Returns a handler instead of running at once, so that it can be given to an alert button.
  const reset = (what: string, changes: UserInput) => async () => {
    // Without a loaded user there is no id to update, so the press does nothing.
    if (!user) return;
    // A rejected update becomes undefined, so the alert appears only when data came back.
    const done = await updateUser({ variables: { id: user.id, user: changes } }).catch(() => undefined);
    if (done?.data) showAlert('User updated', `${what} was reset.  Please relaunch app to see`);
  };
  return {
    resetExperiments: () =>
      showAlert('Reset Experiment', 'Which experiment do you want to reset?', [
        { text: 'M7', onPress: reset('Progress', { core_action_progress: noProgress }) },
        {
          text: 'Private Location-Based Group Modal',
          onPress: reset('dismissed_location_group_recommendation_modal', {
            dismissed_location_group_recommendation_modal: false,
          }),
        },
        { text: 'Cancel', style: 'cancel' },
      ]),

    async resetFeatureIntro() {
      setSeenExercisesPopUp(false);
      setSeenFeatureIntro(false);
      setAcceptedBHDisclaimer(false);
      setSeenBHTab(false);
      // Written before the store changes: if the write fails, the count in the store stays and no
      // toast promises a reset. The storage holds text, hence '0' here and 0 below.
      await asyncStorage.setItem(SESSIONS_KEY, '0');
      setSessions(0);
      setHabitBuilderPressed(false);
      showToast('Restart to see feature intro');
    },
  };
}
