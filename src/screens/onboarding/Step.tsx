import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthTop } from '@/design/AuthTop';
import { FormScreen } from '@/design/FormScreen';
import { SignUpFooter } from '@/design/SignUpFooter';
import { theme } from '@/design/theme';
import { useStep } from './steps';

type Props = {
  title: string;
  text?: string;
  accessibilityHint?: string;
  /** Whether all required answers are given. */
  valid?: boolean;
  buttonText?: string;
  onNext: () => void;
  children: ReactNode;
};

/** The frame of a step with questions: the title, and below them the progress and the button to the next step. */
export function Step({ title, text, accessibilityHint, valid = true, buttonText, onNext, children }: Props) {
  const { progress } = useStep();
  return (
    <FormScreen
      color="colorBackgroundHighPeachTint"
      footer={
        <View style={styles.footer}>
          <SignUpFooter {...progress} nextButtonEnabled={valid} buttonText={buttonText} onPress={onNext} />
        </View>
      }
    >
      <AuthTop title={title} titleFontSize={6} titleLineHeight={31} accessibilityHint={accessibilityHint} text={text} />
      <View style={styles.content}>{children}</View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: theme.sizeSpacer3, paddingHorizontal: theme.sizeSpacer5, paddingBottom: theme.sizeSpacer5 },
  footer: { paddingHorizontal: theme.sizeSpacer5 },
});
