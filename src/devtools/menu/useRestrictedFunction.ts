import { useToast } from '@/design/ToastProvider';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { usePreparePerformanceRun } from '../performanceTesting';

const cancel = makeMenuAction('Cancel', 'CANCEL' as const, false, true);

/** What the testers' menu offers, and behind its "More Actions...". */
const options = [
  makeMenuAction('Activate Performance Testing', 'ACTIVATE_PERFORMANCE_TESTING' as const),
  makeMenuAction('More Actions...', 'MORE_ACTIONS' as const),
  cancel,
];
const moreOptions = [makeMenuAction('Lock Test Mode', 'LOCK_TEST_MODE' as const), cancel];

type DebugMenuAction = (typeof options | typeof moreOptions)[number]['result'];

/** Opens the testers' menu. */
export function useRestrictedFunction() {
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const preparePerformanceRun = usePreparePerformanceRun();
  const setTestingIsUnlocked = useLifecycleAction('setTestingIsUnlocked');
  const showToast = useToast();

  const work: Record<DebugMenuAction, () => void> = {
    ACTIVATE_PERFORMANCE_TESTING: preparePerformanceRun,
    MORE_ACTIONS: () => void ask(true),
    LOCK_TEST_MODE: () => {
      setTestingIsUnlocked(false);
      showToast('Test mode locked');
    },
    CANCEL: () => {},
  };
  const ask = async (more: boolean) => {
    const actions = more ? moreOptions : options;
    const choice = await showSimpleActionSheet<DebugMenuAction>({ title: 'Debug Options', actions });
    if (choice) work[choice]();
  };
  return () => void ask(false);
}
