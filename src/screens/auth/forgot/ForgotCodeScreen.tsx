/*
 * Shows a field for a one-time code and a link that asks for the reset e-mail again. The typed
 * code stays in this component's state, while the address comes from the route that opened the
 * screen. The resend link runs sendResetLink for that address under the spinner.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AuthInput } from '@/design/AuthInput';
import { RequiredLabel } from '@/design/RequiredLabel';
import { useSpinner } from '@/design/spinner/useSpinner';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { showAlert } from '@/platform/alert';
import { useAppServices } from '@/services/appServices';
import { sendResetLink } from '../identity';
import { ForgotButton, ForgotStep } from './ForgotParts';

/** For reset codes, which the identity provider doesn't send yet: only the story browser opens it. */
export function ForgotCodeScreen() {
  const [code, setCode] = useState('');
  // The route may have been opened without params, and the cast checks nothing at run time. The
  // two defaults keep the destructuring from throwing and make a missing address an empty string.
  const { email = '' } = (useRoute().params ?? {}) as { email?: string };
  const { auth0 } = useAppServices();
  const { spinUntilDone } = useSpinner();
  return (
    <ForgotStep title="We’ve got you covered." text="Paste the six-digit code you received in your email below.">
      <RequiredLabel>One-time code</RequiredLabel>
      <AuthInput type="code" autoComplete="one-time-code" value={code} onChangeText={setCode} />
      <ForgotButton buttonText="Submit" buttonSize="Small" onPress={() => showAlert('Not implemented #005')} />
      <Text size={2} style={styles.resend}>
        Didn’t get an email?{' '}
        <TextLink size={2} onPress={() => spinUntilDone(() => sendResetLink(auth0, email))}>
          Resend link.
        </TextLink>
      </Text>
    </ForgotStep>
  );
}

const styles = StyleSheet.create({ resend: { marginTop: 20 } });
