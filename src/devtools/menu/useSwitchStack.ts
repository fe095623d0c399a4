import { useToast } from '@/design/ToastProvider';
import { useAppServices } from '@/services/appServices';
import type { CloudConfiguration } from '@/services/types';
import { useSignOut } from '@/store/auth/AuthHooks';

/** Where the start of the app reads which back-end stack to use. */
export const STACK_KEY = 'graphql_environment';

const names = { qa: 'QA', prod: 'Prod' };

/** Lets the next start use another back-end stack, whose logins are others. */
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
