import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { CenteredModal } from '@/design/CenteredModal';
import { ModalCard } from '@/design/ModalCard';
import { BodyF3, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { site } from '@/services/settings';
import { BHLink } from '../parts/textParts';
import { useFeatureIntro } from './useFeatureIntro';

export function DisclaimerModal() {
  const { onPressDisclaimer } = useFeatureIntro();
  return (
    <CenteredModal>
      <ModalCard aria-label="Disclaimer" color="colorBackgroundLiteCreamLite">
        <ScrollView contentContainerStyle={styles.content}>
          <HeaderF5 style={styles.title}>Disclaimer:</HeaderF5>
          <BodyF3>
            Joriva is for informational purposes only and does not provide or replace medical or professional advice,
            crisis support, diagnosis, or treatment. If you believe your child is in danger or may endanger others,
            contact your health care provider, call 911, or take your child to the nearest emergency room. Do not delay
            seeking medical or professional advice because of information provided in the Joriva app. Please review the{' '}
            <BHLink link={`${site}/terms-of-use`}>Terms of Use</BHLink> to learn more.
          </BodyF3>
        </ScrollView>
        <Button buttonText="Got it" onPress={onPressDisclaimer} style={styles.button} />
      </ModalCard>
    </CenteredModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: theme.sizeSpacer4, padding: 32, paddingBottom: 0 },
  title: { textAlign: 'left' },
  button: { marginTop: theme.sizeSpacer4, marginHorizontal: 32, marginBottom: 32 },
});
