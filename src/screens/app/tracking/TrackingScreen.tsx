import { Image, StyleSheet } from 'react-native';
import { Assets } from '@/design/assets';
import { Button } from '@/design/Button';
import { CenteredModal } from '@/design/CenteredModal';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useTracking } from './TrackingHooks';

/** Explains the system's tracking prompt before it opens. After a refusal, says where to change it. */
export function TrackingScreen() {
  const { subtitle, body, dismiss, onPress } = useTracking();
  return (
    <CenteredModal>
      <ModalCard aria-label={subtitle} color="colorBackgroundLowCreamLite" isPadded>
        <Image source={Assets.jorivaLogo()} alt="" resizeMode="contain" style={styles.logo} />
        <Text size={8} bold role="heading" alignment="center" style={styles.title}>
          Joriva
        </Text>
        <Text size={4} bold style={styles.subtitle}>
          {subtitle}
        </Text>
        <Text size={3} style={styles.body}>
          {body}
        </Text>
        <Button
          buttonText={dismiss ? 'Dismiss' : 'Continue'}
          buttonType="Shadow"
          onPress={onPress}
          style={styles.button}
        />
      </ModalCard>
    </CenteredModal>
  );
}

const styles = StyleSheet.create({
  logo: { width: 40, height: 40, alignSelf: 'center' },
  title: { maxWidth: 350, alignSelf: 'center', marginBottom: theme.sizeSpacer3 },
  subtitle: { marginBottom: theme.sizeSpacer2 },
  body: { marginBottom: theme.sizeSpacer5 },
  button: { alignSelf: 'center' },
});
