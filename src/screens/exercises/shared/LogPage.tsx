import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BHQuestionKey } from '@/base/enums';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { BHLogNavbarComponent } from '@/headers/BHLogNavbar';
import { BHProgressBar } from '../parts/BHProgressBar';
import { modules, type ModuleKey } from '../parts/useModuleData';
import { useBHImpression } from './useExercisePage';

type Props = {
  surveyKey: ModuleKey;
  /** The end of the screen's name in analytics, after the exercise's. */
  page: string;
  question_id?: BHQuestionKey | BHQuestionKey[];
  /** Further attributes for analytics. */
  facts?: object;
  /** The log's title and the current step. */
  progress?: { headerText: string; currentStep: number; numSteps: number };
  /** "" hides the button, if the answer itself opens the next page. */
  buttonText?: string;
  /** Whether all required answers are given; the button waits for it. */
  isAnswered?: boolean;
  /** The answer is on its way. */
  isBusy?: boolean;
  onPress?: () => void;
  onBackPress?: () => void;
  children: ReactNode;
};

/** A page of a log, with the bar above it. */
export function LogPage({
  surveyKey,
  page,
  question_id,
  facts,
  progress,
  buttonText = 'Next',
  isAnswered = true,
  isBusy,
  onPress,
  onBackPress,
  children,
}: Props) {
  useBHImpression(surveyKey, page, { question_id, ...facts });
  return (
    <MKeyboardAvoidingView style={styles.page}>
      <BHLogNavbarComponent
        titleText={modules[surveyKey].title}
        buttonText={buttonText}
        isButtonDisabled={!isAnswered}
        isBusy={isBusy}
        onPress={onPress}
        onBackPress={onBackPress}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {progress && (
          <View style={styles.progress}>
            <BHProgressBar {...progress} />
          </View>
        )}
        {children}
      </ScrollView>
    </MKeyboardAvoidingView>
  );
}

/** A question with its answers or explanations. */
export const Question = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.question}>
    <HeaderF5 style={styles.title}>{title}</HeaderF5>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundLiteCreamLite },
  content: { flexGrow: 1, paddingBottom: 52 },
  progress: { paddingTop: 32 },
  question: { gap: theme.sizeSpacer3, paddingTop: 32, paddingBottom: theme.sizeSpacer4, paddingHorizontal: 32 },
  title: { textAlign: 'left' },
});
