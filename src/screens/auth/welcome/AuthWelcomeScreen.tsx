import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/design/Button';
import { HiddenTitle } from '@/design/HiddenTitle';
import { SpokenText } from '@/design/Spoken';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { WelcomeBackground } from '@/design/WelcomeBackground';
import { DebugPasswordModal } from '@/devtools/unlock/DebugPasswordModal';
import { Picture } from '@/platform/Picture';
import { useAuthWelcome, useTracking } from './AuthWelcomeHooks';

export function AuthWelcomeScreen() {
  useTracking();
  return <AuthWelcomScreenComponent {...useAuthWelcome()} />;
}

export const AuthWelcomScreenComponent = ({
  debugStorybookTap,
  onSignUp,
  onLogin,
  wasForcedOut,
  ...dialog
}: ReturnType<typeof useAuthWelcome>) => (
  <SafeAreaView style={styles.container}>
    <WelcomeBackground />
    <HiddenTitle>Joriva by Mirravel</HiddenTitle>
    <Pressable accessible={false} tabIndex={-1} onPress={debugStorybookTap}>
      <Picture source={require('@assets/images/joriva_lockup.png')} style={styles.logo} />
    </Pressable>
    <Text size={4} alignment="center" style={styles.byline}>
      A community for parents of children with learning, attention and behavior challenges.
    </Text>
    {wasForcedOut && (
      <SpokenText size={3} bold alignment="center" style={styles.notice}>
        You were signed out to keep your account safe. Please log in again.
      </SpokenText>
    )}
    <Button buttonText="Sign up" buttonType="Shadow" onPress={onSignUp} style={styles.signUp} />
    <Touchable role="button" onPress={onLogin} style={styles.login}>
      <Text size={4} bold alignment="center">
        Login
      </Text>
    </Touchable>
    <DebugPasswordModal {...dialog} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingBottom: theme.sizeSpacer6,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  logo: { width: 220, height: 112, marginBottom: 25 },
  byline: { marginHorizontal: theme.sizeSpacer4, marginBottom: 20, lineHeight: theme.lineHeightDefault6 },
  notice: { marginHorizontal: theme.sizeSpacer4, marginBottom: theme.sizeSpacer3 },
  signUp: { marginVertical: theme.sizeSpacer3 },
  login: { paddingVertical: theme.sizeSpacer3, paddingHorizontal: theme.sizeSpacer4 },
});
