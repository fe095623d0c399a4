import { Platform, StyleSheet, View } from 'react-native';
import { AuthInput } from '@/design/AuthInput';
import { Button } from '@/design/Button';
import { FormScreen } from '@/design/FormScreen';
import { RequiredLabel } from '@/design/RequiredLabel';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { PasswordField } from '../PasswordField';
import { SocialButtons } from '../social/SocialButtons';
import { useSignInWithPassword, useSocialSignIn } from './EmailSignInHooks';

export function EmailSignInScreen() {
  const { error, emailErrorMessage, busy, valid, toForgot, ...form } = useSignInWithPassword();
  const social = useSocialSignIn();
  return (
    <FormScreen style={styles.screen}>
      <Text role="heading" size={7} bold style={styles.header}>
        Welcome back.
      </Text>
      <RequiredLabel accessible={false} style={styles.label}>
        Email
      </RequiredLabel>
      <AuthInput
        type="email"
        autoComplete="username"
        placeholder="name@example.com"
        value={form.username}
        onChangeText={form.setUsername}
        readOnly={busy}
        errorMessage={[error, emailErrorMessage].filter(Boolean).join(' ')}
        inputRef={form.emailFieldRef}
        onSubmitEditing={form.emailOnSubmitEditing}
      />
      <View style={styles.row}>
        <RequiredLabel accessible={false} style={styles.label}>
          Password
        </RequiredLabel>
        <Touchable
          role="button"
          aria-hidden={Platform.OS !== 'web'}
          hitSlop={6}
          onPress={toForgot}
          style={styles.forgot}
        >
          <Text size={1} underline>
            Forgot password?
          </Text>
        </Touchable>
      </View>
      <PasswordField
        action={{
          name: 'forgotPassword',
          label: 'Forgot Password? Navigate to another page to reset your password',
          onPress: toForgot,
        }}
        autoComplete="current-password"
        placeholder="8 or more characters"
        returnKeyType="go"
        value={form.password}
        onChangeText={form.setPassword}
        readOnly={busy}
        errorMessage={error}
        inputRef={form.passwordFieldRef}
        onSubmitEditing={form.signInWithPassword}
      />
      <Button
        buttonText="Sign in"
        buttonType="Shadow"
        buttonSize="Small"
        buttonDisabled={!valid}
        loading={busy}
        accessibilityHint={valid && !busy ? 'Sign in' : 'Please enter email and password.'}
        onPress={form.signInWithPassword}
        style={styles.button}
      />
      <View style={styles.others}>
        <Text size={4} alignment="center" style={styles.othersTitle}>
          Or choose an option below
        </Text>
        <SocialButtons authenticate={social.authenticate} disabled={busy || social.busy} />
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  screen: { paddingTop: theme.sizeSpacer1, paddingHorizontal: theme.sizeSpacer5 },
  header: { marginBottom: theme.sizeSpacer4 },
  label: { marginVertical: theme.sizeSpacer3 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  forgot: { paddingVertical: theme.sizeSpacer2 },
  button: { alignSelf: 'flex-start', marginTop: theme.sizeSpacer4, marginLeft: theme.sizeSpacer1 },
  others: {
    flex: 1,
    justifyContent: 'flex-end',
    marginTop: theme.sizeSpacer5,
    marginBottom: theme.sizeSpacer5,
    paddingHorizontal: theme.sizeSpacer1,
  },
  othersTitle: { marginBottom: theme.sizeSpacer2 },
});
