import { useEffect, type ReactNode } from 'react';
import { Button, LogBox, StyleSheet, View } from 'react-native';
import {
  PerformanceState,
  PerformanceTestingContainer,
  usePerformanceTestingWrapper,
} from '@/devtools/performanceTesting';
import type { AppScenario } from '@/services/types';

/** `children` draws the app, or for a performance run the app in a scenario without a network. */
type Props = { children: (scenario?: AppScenario) => ReactNode };

/** Lets testers replace the running app by a new one on stand-in services. */
export const PerformanceTestingWrapper = (props: Props) => (
  <PerformanceTestingContainer.Provider initialState={undefined}>
    <PerformanceTestingWrapperInternal {...props} />
  </PerformanceTestingContainer.Provider>
);

function PerformanceTestingWrapperInternal({ children }: Props) {
  const { isPerformanceTesting: state, setIsPerformanceTesting } = usePerformanceTestingWrapper();
  useEffect(() => LogBox.ignoreAllLogs(state !== PerformanceState.Normal), [state]);
  if (state === PerformanceState.Normal) return children();
  if (state === PerformanceState.Enabled) return children('networkless-performance-testing');
  return (
    <View style={styles.page}>
      <Button
        title="Start"
        accessibilityLabel="Start"
        onPress={() => setIsPerformanceTesting(PerformanceState.Enabled)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
