import { useRef } from 'react';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';

/** The tap after these opens the dialog or the menu. */
const IGNORED_TAPS = { locked: 10, unlocked: 1 };

export function useTestingIsUnlocked() {
  const testingIsUnlocked = useASelector((state) => state.appLifecycle.testingIsUnlocked);
  const setTestingIsUnlocked = useLifecycleAction('setTestingIsUnlocked');
  const taps = useRef(0);
  return {
    testingIsUnlocked,
    setTestingIsUnlocked,
    lockTestMode: () => setTestingIsUnlocked(false),
    debugTap: (openMenu: () => void, showDialog: (show: boolean) => void) => {
      taps.current += 1;
      if (taps.current <= IGNORED_TAPS[testingIsUnlocked ? 'unlocked' : 'locked']) return;
      taps.current = 0;
      if (testingIsUnlocked) openMenu();
      else showDialog(true);
    },
  };
}
