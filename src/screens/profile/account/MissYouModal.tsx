/*
 * Tells the member that the deletion has been requested and how long it may take, then signs them
 * out on OK. DeleteAccountHooks opens it after a successful request; until the button is pressed,
 * this component leaves the session as it is.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { CenteredModal } from '@/design/CenteredModal';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useAuthAction } from '@/store/auth/auth';

/**
 * Serves as both the visible heading and the card's accessibility label, so the two can't drift
 * apart.
 */
const TITLE = 'We’ll miss you.';

/** Shown when the server has accepted the deletion. Its button signs out. */
export function MissYouModal() {
  // The button passes a reason to this action, which tells this sign-out from others.
  const logout = useAuthAction('logout');
  // The content scrolls, so the button stays within reach on a small screen or with large text.
  return (
    <CenteredModal>
      <ModalCard aria-label={TITLE}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text role="heading" size={7} bold>
            {TITLE}
          </Text>
          <Text size={3}>
            Please note that it may take{' '}
            <Text size={3} bold>
              up to two weeks{' '}
            </Text>
            to delete your account. During that time, your profile and posts can still be seen on the app. But we’re
            moving as fast as we can and will send you a final email as soon as we complete your request.
          </Text>
          <Button
            buttonText="OK"
            buttonType="Shadow"
            buttonBackgroundColor="colorBackgroundHighPeachTint"
            onPress={() => logout('user-initiated-delete-account')}
            style={styles.button}
          />
        </ScrollView>
      </ModalCard>
    </CenteredModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: theme.sizeSpacer4, padding: theme.sizeSpacer5 },
  button: { alignSelf: 'center', marginTop: theme.sizeSpacer3 },
});
