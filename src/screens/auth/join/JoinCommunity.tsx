/*
 * Shows the first of two sign-up steps: a choice between the social accounts and e-mail, with the
 * legal text below. useJoinCommunity supplies the handlers and says whether a sign-up is running.
 */
import { StyleSheet, View } from 'react-native';
import { FormScreen } from '@/design/FormScreen';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { AuthButton, SocialButtons } from '../social/SocialButtons';
import { FinePrint } from './FinePrint';
import { useJoinCommunity } from './JoinCommunityHooks';

export function JoinCommunity() {
  // One flag disables the social buttons and the e-mail button together, so a second way can't be
  // chosen while a sign-up runs.
  const { authenticate, toEmail, isSignupRunning } = useJoinCommunity();
  return (
    <FormScreen style={styles.screen}>
      <Text role="heading" accessibilityHint="Sign up step one of two" size={7} bold style={styles.header}>
        Join Joriva
      </Text>
      <View style={styles.body}>
        <SocialButtons isSignUp authenticate={authenticate} disabled={isSignupRunning} />
        <AuthButton
          buttonText="Sign in with Email"
          iconName="social_email"
          accessibilityHint="Tap to sign up via email"
          disabled={isSignupRunning}
          onPress={toEmail}
        />
        <View style={styles.spacer} />
        <FinePrint />
      </View>
    </FormScreen>
  );
}

/**
 * The spacer takes up the free height of the body, which pushes the legal text to the bottom.
 */
const styles = StyleSheet.create({
  screen: { paddingTop: theme.sizeSpacer1, paddingHorizontal: theme.sizeSpacer5 },
  header: { marginBottom: theme.sizeSpacer7 },
  body: { flex: 1, marginBottom: theme.sizeSpacer6, paddingHorizontal: theme.sizeSpacer1 },
  spacer: { flex: 1 },
});
