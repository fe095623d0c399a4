/*
 * Shows the form that asks for the address to send a reset link to. The state and the request are
 * in useForgot; this only places them.
 */
import { AuthInput } from '@/design/AuthInput';
import { RequiredLabel } from '@/design/RequiredLabel';
import { useForgot } from './ForgotHooks';
import { ForgotButton, ForgotStep } from './ForgotParts';

/**
 * The go key and the button share one handler, so both get the same check of the address. The
 * button also shows when a request is running.
 */
export function ForgotScreen() {
  const { email, setEmail, errorMessage, emailFieldRef, onPress, disabled, busy } = useForgot();
  return (
    <ForgotStep
      title="Reset your password."
      text="Enter your email below and we’ll send you a link where you can reset your password."
    >
      <RequiredLabel isRequired accessible={false}>
        Email
      </RequiredLabel>
      <AuthInput
        type="email"
        autoComplete="username"
        returnKeyType="go"
        value={email}
        onChangeText={setEmail}
        errorMessage={errorMessage}
        inputRef={emailFieldRef}
        onSubmitEditing={onPress}
      />
      <ForgotButton buttonText="Submit" buttonSize="Small" buttonDisabled={disabled} loading={busy} onPress={onPress} />
    </ForgotStep>
  );
}
