import { useStatsig } from '@/analytics/gates';
import { PromptsProvider } from '@/screens/app/PromptsProvider';
import { ErrorBoundary } from './ErrorBoundary';
import { RootStack } from './RootStack';
import { useCountSession } from './useCountSession';

/** The one screen of the outermost stack: everything the user sees is drawn beneath it. */
export function StatSig() {
  useCountSession();
  useStatsig();
  return (
    <ErrorBoundary>
      <PromptsProvider>
        <RootStack />
      </PromptsProvider>
    </ErrorBoundary>
  );
}
