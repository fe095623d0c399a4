/*
 * Stacks a starred label above an input. `title` goes to the label alone and the other props to
 * the input, which has to name itself to screen readers because the label is hidden from them.
 */
import { StyleSheet, View } from 'react-native';
import { AuthInput, type AuthInputProps } from './AuthInput';
import { RequiredLabel } from './RequiredLabel';
import { theme } from './theme';

/** A field with its label and the star of required ones. */
export const RequiredField = ({ title, ...rest }: AuthInputProps & { title: string }) => (
  <View style={styles.field}>
    <RequiredLabel isRequired accessible={false} style={styles.label}>
      {title}
    </RequiredLabel>
    <AuthInput {...rest} />
  </View>
);

const styles = StyleSheet.create({
  field: { marginBottom: theme.sizeSpacer3 },
  label: { marginBottom: theme.sizeSpacer2 },
});
