import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Button } from './Button';
import { CenteredModal } from './CenteredModal';
import { ModalCard } from './ModalCard';
import { Text } from './Text';

type Props = { title: string; text: string; buttonText: string };

/** A modal route that only says something. Its button closes it. */
export function NoticeModal({ title, text, buttonText }: Props) {
  const { goBack } = useNavigation();
  return (
    <CenteredModal>
      <ModalCard isPadded color="colorBackgroundLowCreamLite" aria-label={title}>
        <Text role="heading" size={7} bold style={styles.title}>
          {title}
        </Text>
        <Text size={3} style={styles.text}>
          {text}
        </Text>
        <Button
          buttonText={buttonText}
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
