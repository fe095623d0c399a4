import { useStatsig } from '@/analytics/gates';
import { PromptsProvider } from '@/screens/app/PromptsProvider';
import { useRenewReminders } from '../push/useRenewReminders';
import { ErrorBoundary } from './ErrorBoundary';
import { RootStack } from './RootStack';
import { useCountSession } from './useCountSession';

/** A component of its own, so that its state changes redraw nothing else. */
function Session() {
  useCountSession();
  useStatsig();
  useRenewReminders();
  return null;
}

/** The one screen of the outermost stack: everything the user sees is drawn beneath it. */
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
