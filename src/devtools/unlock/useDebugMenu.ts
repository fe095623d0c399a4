import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { sha256 } from '@/platform/digest';
import { useOverlay } from '@/platform/overlay';
import { settings } from '@/services/settings';
import { useRestrictedFunction } from '../menu/useRestrictedFunction';
import { useTestingIsUnlocked } from './useTestingIsUnlocked';

const DIALOG_CLOSE_MS = 500;

async function isMenuPassword(typed: string) {
  const { debugPasswordHash } = settings;
  if (!debugPasswordHash) return false;
  return (await sha256(typed.trim().toLowerCase())) === debugPasswordHash;
}

/** Counts the taps that lead to the testers' menu, and asks for its password. */
export function useDebugMenu() {
  const { debugTap, setTestingIsUnlocked } = useTestingIsUnlocked();
  const restrictedFunction = useRestrictedFunction();
  const [showPasswordDialog, setShowPasswordDialog] = useState(false);
  const [password, setPassword] = useState('');
  const close = () => {
    setPassword('');
    setShowPasswordDialog(false);
  };
  useOverlay(showPasswordDialog, close);
  return {
    onPressOverride: () => debugTap(restrictedFunction, setShowPasswordDialog),
    showPasswordDialog,
    password,
    setPassword,
    onPressCancel: close,
    onPressVerify: async () => {
      if (!(await isMenuPassword(password)))
        return showAlert('Debug Features', 'Invalid password. Access to restricted features denied.');
      setTestingIsUnlocked(true);
      close();
      setTimeout(restrictedFunction, DIALOG_CLOSE_MS);
    },
  };
}
