import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SpokenText } from '@/design/Spoken';
import { useBlockingSpinner } from '@/design/spinner/useSpinner';
import { theme } from '@/design/theme';
import { useASelector } from '@/store/useASelector';
import { SimpleFallback } from '../SimpleFallback';

const USER_TIMEOUT_MS = 2500; // then the app opens with the stored user of the last run

/** Shown until it is known whether the user is signed in. Says so if the device is offline. */
export function Splash() {
  const online = useASelector((state) => state.appLifecycle.online);
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), USER_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, []);

  const isStuck = isLong && !online;
  useBlockingSpinner(!isStuck, 'Root Splash');
  if (!isStuck) return <SimpleFallback />; // visible if the spinner gives up before the requests do
  return (
    <SafeAreaView style={styles.page}>
      <SpokenText size={3} style={styles.text}>
        Your device appears to be offline, please connect to the internet to continue.
      </SpokenText>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    padding: theme.sizeSpacer5,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  text: { textAlign: 'center' },
});
