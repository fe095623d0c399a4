import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { CenteredModal } from '@/design/CenteredModal';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';
import { useParams } from '@/navigation/hooks';

const THANKS = 'Thanks for letting us know.';

export function ReportConfirmScreen() {
  const { goBack } = useNavigation();
  const msg = useParams<'ReportConfirmScreen'>().type === 'GROUP' ? 'group' : 'post';
  return (
    <CenteredModal>
      <ModalCard isPadded color="colorBackgroundLowCreamLite" aria-label={THANKS}>
        <Text role="heading" size={7} bold style={styles.title}>
          {THANKS}
        </Text>
        <Text size={3} style={styles.text}>
          {`We’ll review this ${msg} and take necessary action so that the community stays safe for everyone.`}
        </Text>
        <Button
          buttonText="Sounds good"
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
