import { useStatsig } from '@/analytics/gates';
import { useUser } from '@/data/user/currentUser';
import { PromptsProvider } from '@/screens/app/PromptsProvider';
import { useRenewReminders } from '../push/useRenewReminders';
import { ErrorBoundary } from './ErrorBoundary';
import { RootStack } from './RootStack';
import { useCountSession } from './useCountSession';

/** Separate, so that its state changes don't redraw the app. */
function Session() {
  useCountSession();
  useStatsig(useUser().user?.email);
  useRenewReminders();
  return null;
}

/** The only screen of the outermost stack: the whole app is inside it. */
export function StatSig() {
  return (
    <ErrorBoundary>
      <Session />
      <PromptsProvider>
        <RootStack />
      </PromptsProvider>
    </ErrorBoundary>
  );
}
