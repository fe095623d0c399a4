import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView } from '@/platform/WebView';
import { settings } from '@/services/settings';
import { useASelector } from '@/store/useASelector';
import { signOutScript } from './ownSite';

/**
 * Ends the member's session on the organisation's site after a sign-out. All web views share their cookies, which would
 * otherwise sign the next member in as this one.
 */
export function WebSignOut() {
  const hasSignedOut = useASelector(({ auth }) => auth.wasForcedOut !== undefined);
  const [isDone, setIsDone] = useState(false);
  if (!hasSignedOut || isDone || !settings.siteDomain) return null;
  return (
    <View aria-hidden style={styles.hidden}>
      <WebView
        incognito={Platform.OS !== 'ios'} // clears the shared cookies on Android, but uses separate ones on iOS
        source={{ html: '<title>Signed out</title>', baseUrl: `https://${settings.siteDomain}/` }}
        injectedJavaScript={signOutScript}
        onLoad={() => setIsDone(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 1, height: 1, opacity: 0 } });
