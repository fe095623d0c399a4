import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { CenteredModal } from '@/design/CenteredModal';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';

const TITLE = 'We won’t send you notifications.';

export function NotificationsAlertScreen() {
  const { goBack } = useNavigation();
  return (
    <CenteredModal>
      <ModalCard aria-label={TITLE} color="colorBackgroundLowCreamLite" isPadded>
        <Text size={7} bold role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Text size={3} style={styles.text}>
          If you decide you want to receive updates from us later on, you can turn on notifications in the Settings menu
          at any time.
        </Text>
        <Button
          buttonText="Got it"
          buttonType="Shadow"
          buttonBackgroundColor="colorBackgroundLowCreamLite"
          onPress={goBack}
          style={styles.button}
        />
      </ModalCard>
    </CenteredModal>
  );
}

const styles = StyleSheet.create({
  title: { lineHeight: 36, marginBottom: 20 },
  text: { lineHeight: 26, marginBottom: 25 },
  button: { alignSelf: 'center' },
});
