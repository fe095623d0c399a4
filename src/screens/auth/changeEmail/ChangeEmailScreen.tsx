/*
 * Lays out the form for changing the e-mail address, with the current address above the field for
 * the new one. State and saving live in useChangeEmail; the screen only connects them to the
 * field. The keyboard's go key calls the same onSave as the header's button.
 */
import { StyleSheet } from 'react-native';
import { AuthInput } from '@/design/AuthInput';
import { FormScreen } from '@/design/FormScreen';
import { Label, RequiredLabel } from '@/design/RequiredLabel';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { RequiredNote } from '@/design/RequiredNote';
import { useChangeEmail } from './ChangeEmailHooks';

export function ChangeEmailScreen() {
  const { old, email, setEmail, errorMessage, onSave } = useChangeEmail();
  // The visible caption is hidden from screen readers because the address below it carries the
  // caption in its own label. For the new address, the field's hint says what to enter and that it
  // is required.
  return (
    <FormScreen style={styles.screen}>
      <Label aria-hidden style={styles.label}>
        Current email address
      </Label>
      <Text size={3} aria-label={`Current email address is, ${old}`} style={styles.old}>
        {old}
      </Text>
      <RequiredLabel isRequired accessible={false} style={styles.label}>
        New email address
      </RequiredLabel>
      <AuthInput
        type="email"
        accessibilityHint="Enter new email address, required"
        returnKeyType="go"
        value={email}
        onChangeText={setEmail}
        errorMessage={errorMessage}
        onSubmitEditing={onSave}
      />
      <RequiredNote style={styles.note} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: theme.sizeSpacer5 },
  label: { fontSize: theme.componentTextFontSize3 },
  note: { marginTop: theme.sizeSpacer4 },
  old: { marginBottom: theme.sizeSpacer5, color: theme.colorStaticSlate },
});
