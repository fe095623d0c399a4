import { useToast } from '@/design/ToastProvider';
import { useAppServices } from '@/services/appServices';
import type { CloudConfiguration } from '@/services/types';
import { useSignOut } from '@/store/auth/AuthHooks';

/** The device storage's key for the back-end stack, read at the start. */
export const STACK_KEY = 'graphql_environment';

const names = { qa: 'QA', prod: 'Prod' };

/** Signs out and lets the next start use another back-end stack, which has its own accounts. */
export function useSwitchStack() {
  const { asyncStorage } = useAppServices();
  const { signOut } = useSignOut();
  const showToast = useToast();
  return async (stack: CloudConfiguration['stack']) => {
    try {
      await asyncStorage.setItem(STACK_KEY, stack);
    } catch {
      return showToast(`Could not switch to ${names[stack]}`);
    }
    showToast(`Restart to use ${names[stack]}`);
    signOut();
  };
}
