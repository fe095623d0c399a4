import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BHQuestionKey } from '@/base/enums';
import { BHProgressBar } from '@/cards/exercise/BHProgressBar';
import { modules, type ModuleKey } from '@/cards/exercise/useModuleData';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { BHLogNavbarComponent } from '@/headers/BHLogNavbar';
import { useBHImpression } from './useExercisePage';

type Props = {
  surveyKey: ModuleKey;
  /** The page's name in analytics, after the exercise's. */
  page: string;
  question_id?: BHQuestionKey | BHQuestionKey[];
  /** More for analytics. */
  facts?: object;
  /** The log's name, and how far the member has come in it. */
  progress?: { headerText: string; currentStep: number; numSteps: number };
  /** "": the answer itself leads on. */
  buttonText?: string;
  /** What is missing must be answered first. */
  isAnswered?: boolean;
  onPress?: () => void;
  onBackPress?: () => void;
  children: ReactNode;
};

/** A page of a log, below the bar that leads back and on. */
export function LogPage({
  surveyKey,
  page,
  question_id,
  facts,
  progress,
  buttonText = 'Next',
  isAnswered = true,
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

/** What a page asks, with what helps to answer it. */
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
