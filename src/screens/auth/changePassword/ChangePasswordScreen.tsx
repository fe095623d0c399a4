/*
 * Lays out the form for changing a password: the current one, the new one twice, and the list of
 * rules, which follows the new password as it is typed. useChangePassword holds the texts and does
 * the saving, while the keyboard's submit key leads from field to field.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScreen } from '@/design/FormScreen';
import { RequiredLabel } from '@/design/RequiredLabel';
import { theme } from '@/design/theme';
import { PasswordField } from '../PasswordField';
import { PasswordRules } from '../PasswordRules';
import { RequiredNote } from '@/design/RequiredNote';
import { useChangePassword } from './ChangePasswordHooks';

/**
 * A mismatch is passed to both new password fields. Submitting the last field then goes back to
 * the new password instead of saving; once the two agree, it saves.
 */
export function ChangePasswordScreen() {
  const { state, onChangeText, confirmErrorMessage, renewRef, confirmRef, toRenew, toConfirm, onSave } =
    useChangePassword();
  return (
    <FormScreen style={styles.screen}>
      <Field
        title="Current password"
        name="Old Password"
        placeholder="Enter password"
        autoComplete="current-password"
        value={state.old}
        onChangeText={onChangeText('old')}
        onSubmitEditing={toRenew}
      />
      <Field
        title="New password"
        name="New Password"
        placeholder="Enter new password"
        accessibilityHint="New password"
        autoComplete="new-password"
        value={state.renew}
        onChangeText={onChangeText('renew')}
        errorMessage={confirmErrorMessage}
        inputRef={renewRef}
        onSubmitEditing={toConfirm}
      />
      <Field
        title="Re-enter new password"
        name="Re enter new password"
        accessibilityHint="Re-enter new password"
        autoComplete="new-password"
        returnKeyType="go"
        value={state.confirm}
        onChangeText={onChangeText('confirm')}
        errorMessage={confirmErrorMessage}
        inputRef={confirmRef}
        onSubmitEditing={confirmErrorMessage ? toRenew : onSave}
      />
      <PasswordRules title="Your password must:" password={state.renew} />
      <RequiredNote style={styles.note} />
    </FormScreen>
  );
}

/**
 * Passes the error message on as the note too, so that on phones it becomes part of the element's
 * label, as in "New Password, Secured text field. Passwords do not match. Please enter matching
 * passwords." The note comes after the spread, so one given by a caller is replaced.
 */
const Field = ({ title, ...rest }: ComponentProps<typeof PasswordField> & { title: string }) => (
  <View style={styles.field}>
    <RequiredLabel isRequired accessible={false}>
      {title}
    </RequiredLabel>
    <PasswordField {...rest} note={rest.errorMessage ?? ''} />
  </View>
);

const styles = StyleSheet.create({
  screen: { padding: theme.sizeSpacer5 },
  field: { marginBottom: theme.sizeSpacer4 },
  note: { marginTop: theme.sizeSpacer4 },
});
