import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { sha256 } from '@/platform/digest';
import { settings } from '@/services/settings';
import { useRestrictedFunction } from '../menu/useRestrictedFunction';
import { useTestingIsUnlocked } from './useTestingIsUnlocked';

const PAUSE = 500; // ms, in which the dialog goes

async function isMenuPassword(typed: string) {
  const { debugPasswordHash } = settings;
  if (!debugPasswordHash) return false;
  return (await sha256(typed.trim().toLowerCase())) === debugPasswordHash;
}

/** What a screen needs to lead testers to their menu: the taps on some part of it, and the dialog for the password. */
export function useDebugMenu() {
  const { debugTap, setTestingIsUnlocked } = useTestingIsUnlocked();
  const restrictedFunction = useRestrictedFunction();
  const [showPasswordDialog, setShowPasswordDialog] = useState(false);
  const [password, setPassword] = useState('');
  const close = () => {
    setPassword('');
    setShowPasswordDialog(false);
  };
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
      setTimeout(restrictedFunction, PAUSE);
    },
  };
}
