import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView } from '@/platform/WebView';
import { settings } from '@/services/settings';
import { useASelector } from '@/store/useASelector';
import { signOutScript } from './ownSite';

/**
 * After a sign-out, ends the member's session on the organisation's site too: all web views share their cookies, and
 * the next member's first page would still carry them.
 */
export function WebSignOut() {
  const hasSignedOut = useASelector(({ auth }) => auth.wasForcedOut !== undefined);
  const [isDone, setIsDone] = useState(false);
  if (!hasSignedOut || isDone || !settings.siteDomain) return null;
  return (
    <View aria-hidden style={styles.hidden}>
      <WebView
        incognito={Platform.OS !== 'ios'} // there it would get cookies of its own; elsewhere it clears the shared ones
        source={{ html: '<title>Signed out</title>', baseUrl: `https://${settings.siteDomain}/` }}
        injectedJavaScript={signOutScript}
        onLoad={() => setIsDone(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 1, height: 1, opacity: 0 } });
