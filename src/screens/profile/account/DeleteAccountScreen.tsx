/*
 * Explains what deleting an account means and offers the button that starts it. The hook sets the
 * navigation bar and handles the press, including the confirmation, so the screen only draws the
 * text and passes on busy and onPress.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { ARE_YOU_SURE, useDeleteAccount } from './DeleteAccountHooks';

/**
 * Each paragraph is also its own React key, so no two may be the same.
 */
const explanation = [
  'Once you request to have your account deleted, you cannot cancel the request.',
  'Please note that it will take up to two weeks to disable your account and delete your personal information. During that time, your account will still be active and your profile and contributions will still be available on the app.',
  'We will send you a confirmation email once we have completed the request.',
];

export function DeleteAccountScreen() {
  // While busy is true the button is disabled, which keeps a second press from starting another
  // request.
  const { busy, onPress } = useDeleteAccount();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Padding />
      <Text role="heading" size={3} bold style={styles.title}>
        {ARE_YOU_SURE}
      </Text>
      {explanation.map((paragraph) => (
        <Text key={paragraph} size={3} style={styles.text}>
          {paragraph}
        </Text>
      ))}
      <Button
        buttonText="Delete account"
        buttonType="Shadow"
        buttonDisabled={busy}
        onPress={onPress}
        style={styles.button}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { gap: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer5, paddingBottom: theme.sizeSpacer6 },
  title: { marginTop: theme.sizeSpacer4 },
  text: { color: theme.colorStaticSlate },
  button: { alignSelf: 'center', marginTop: theme.sizeSpacer4 },
});
