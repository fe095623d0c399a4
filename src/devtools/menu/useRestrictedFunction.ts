/*
 * Opens an action sheet of debugging tools and runs the handler that belongs to the chosen name.
 * The component that calls the hook supplies services, navigation and store actions, and the
 * returned function starts the flow. "More Actions..." sends control round again with the longer
 * list. State that decides a label or a toggle is read from the store at that moment, not at
 * render.
 */
import * as Clipboard from 'expo-clipboard';
import { useStore } from 'react-redux';
import { useUser } from '@/data/user/currentUser';
import { useToast } from '@/design/ToastProvider';
import { useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useMergeNavigation } from '@/navigation/hooks';
import { BHModalsEnum, ModalStackEnum } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { useAppServices } from '@/services/appServices';
import type { DeviceStorage } from '@/services/types';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { usePersistedAction } from '@/store/persisted/persisted';
import type { RootState } from '@/store/root';
import { usePreparePerformanceRun } from '../performanceTesting';
import { readAutoTest, setAutoTestStorageDataDog } from '../unlock/autoTest';
import { setupForExpiredRefreshToken, setupForMissingRefreshToken, writeExpiredAuthToken } from './authTests';
import { moreOptions, options, type DebugMenuAction } from './options';
import { useResets } from './useResets';
import { STACK_KEY, useSwitchStack } from './useSwitchStack';

/** Any response will do: it is only rated. */
const responseId = 14531089;

const SHEET_CLOSE_MS = 50; // a second sheet doesn't open while the first one closes

/** Opens the testers' menu. */
export function useRestrictedFunction() {
  const { asyncStorage, datadog, secureStorage } = useAppServices();
  // Reads the store without subscribing to it, so changes to the state don't render the component
  // again just for the menu.
  const { getState } = useStore<RootState>();
  const { navigate } = useMergeNavigation();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const { user } = useUser();
  const showToast = useToast();
  const preparePerformanceRun = usePreparePerformanceRun();
  const switchStack = useSwitchStack();
  const { resetExperiments, resetFeatureIntro } = useResets();
  const setTestingIsUnlocked = useLifecycleAction('setTestingIsUnlocked');
  const setPerformanceLogEnabled = useLifecycleAction('setPerformanceLogEnabled');
  const setShowNewHomeFeedJourney = usePersistedAction('setShowNewHomeFeedJourney');
  const setTestSimulateOffline = usePersistedAction('setTestSimulateOffline');
  const setUserIsATester = usePersistedAction('setUserIsATester');

  // Builds a press handler around one of the credential setups. A failure ends up as a toast with
  // the error's message, such as 'No auth_credentials found' when nobody has signed in, so no
  // rejection is left unhandled.
  const testAuth = (prepare: (storage: DeviceStorage) => Promise<void>) => () =>
    void prepare(secureStorage).then(
      () => showToast('Restart to test'),
      (error: Error) => showToast(error.message),
    );

  // Keyed by every action name, so the lookup in ask always finds a handler. Entries may refer to
  // ask, which is defined further down, because they run only after a choice.
  const work: Record<DebugMenuAction, () => unknown> = {
    STORYBOOK: () => navigate(ModalStackEnum.Storybook),
    LAST_STORYBOOK: () => navigate(ModalStackEnum.Storybook, { lastStorybook: getState().persisted.lastStorybook }),
    SWITCH_TO_QA: () => switchStack('qa'),
    SWITCH_TO_PROD: () => switchStack('prod'),
    BEHAVIORAL_HEALTH: () =>
      navigate(ModalStackEnum.BehavioralHealthModals, { modal: BHModalsEnum.RatingModalAll, responseId }),
    I_AM_A_TESTER: () =>
      showAlert(
        'Set user to tester?',
        `This value is used to categorize metrics, current setting: ${getState().persisted.userIsATester}`,
        [{ text: 'Yes', onPress: () => setUserIsATester(true) }, { text: 'Close' }],
      ),
    async I_AM_A_ROBOT() {
      const becomeRobot = async () => {
        setAutoTestStorageDataDog(datadog);
        // Only a stored 'prod' triggers the switch. With nothing stored, getItem gives null and
        // the stack stays, even though the menu treats an unknown stack as production.
        if ((await asyncStorage.getItem(STACK_KEY)) === 'prod') await switchStack('qa');
      };
      // The alert waits for readAutoTest, because its text includes the current value.
      showAlert(
        'Are you a robot?',
        `This sets a Datadog session attribute catorigrorizing session as isAutoTest, current value: ${await readAutoTest()}`,
        [
          { text: 'Yes', onPress: becomeRobot },
          { text: 'No', onPress: () => setAutoTestStorageDataDog(datadog, 'clear') },
        ],
      );
    },
    ACTIVATE_PERFORMANCE_TESTING: preparePerformanceRun,
    async DISPLAY_ID() {
      showToast('Copied to clipboard');
      // Without a user the clipboard receives the text null.
      await Clipboard.setStringAsync(JSON.stringify(user?.id ?? null));
    },
    // Returns at once, so the first ask finishes before the timer opens the second sheet.
    MORE_ACTIONS: () => void setTimeout(() => void ask(true), SHEET_CLOSE_MS),

    PERFORMANCE_LOG: () =>
      showAlert('Performance Log', 'What?', [
        {
          text: 'Toggle Performance Log',
          // Reads the flag when the button is pressed, so the toggle flips the value in force
          // then, not the one from when the alert opened.
          onPress: () => setPerformanceLogEnabled(!getState().appLifecycle.performanceLog),
        },
        { text: 'View Log', onPress: () => navigate(ModalStackEnum.PerformanceLogScreen) },
        { text: 'Cancel', style: 'cancel' },
      ]),
    SHOW_NEW_HOME_FEED_JOURNEY: () => setShowNewHomeFeedJourney(true),
    HIDE_NEW_HOME_FEED_JOURNEY: () => setShowNewHomeFeedJourney(false),
    RESET_EXPERIMENTS: resetExperiments,
    RESET_FEATURE_INTRO: resetFeatureIntro,
    SIMULATE_OFFLINE: () => setTestSimulateOffline(true),
    STOP_SIMULATING_OFFLINE: () => setTestSimulateOffline(false),
    OVERRIDES: () => navigate(ModalStackEnum.StatsigOverrideScreen),
    AUTH_TESTING: () =>
      showAlert(
        'Auth Testing',
        'Make sure you are using QA and signed in.  Then trigger a test and restart. Which test do you want to do?',
        [
          { text: 'Test Refresh due to expired token', onPress: testAuth(writeExpiredAuthToken) },
          { text: 'Test expired refresh token', onPress: testAuth(setupForExpiredRefreshToken) },
          { text: 'Test missing refresh token', onPress: testAuth(setupForMissingRefreshToken) },
          { text: 'Cancel', style: 'cancel' },
        ],
      ),
    LOCK_TEST_MODE() {
      setTestingIsUnlocked(false);
      showToast('Test mode locked');
    },
    // Thrown outside of React, past the error boundary, so that the app really crashes and monitoring reports it.
    CRASH: () =>
      void setTimeout(() => {
        throw new Error('A tester has asked for this crash');
      }),
    CANCEL: () => {},
  };
  // Shows one sheet and runs one handler. For example, ask() offers the main list, 'MORE_ACTIONS'
  // starts the timer, and ask(true) then offers the second list.
  const ask = async (more = false) => {
    const { appLifecycle, persisted } = getState();
    // Before a cloud configuration is known the stack counts as 'prod', so the menu offers "Switch
    // to QA".
    const actions = more
      ? moreOptions(persisted)
      : options(appLifecycle.cloudConfiguration?.stack ?? 'prod', persisted);
    const choice = await showSimpleActionSheet({ title: 'Debug Options', actions });
    // A sheet closed without a choice gives undefined and ends here. Awaiting the handler makes
    // its rejection a rejection of ask.
    if (choice) await work[choice]();
  };
  // Calls ask without arguments, so that a press event passed by a button can't be taken for the
  // more flag.
  return () => void ask();
}
