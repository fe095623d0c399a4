import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BHMulitpleChoiceAnswer } from '@/base/enums';
import { italics } from '@/design/Text';
import { BodyF2, BodyF3 } from '@/design/textStyles';
import { useParams } from '@/navigation/hooks';
import { BHMultiChoice } from '../parts/BHMultiChoice';
import { LogIntro } from '../shared/LogIntro';
import { LogPage, Question } from '../shared/LogPage';
import { useOpenAboveHome } from '../shared/stack';
import { questionOf, useQuestionScreens, useSurveySteps } from '../shared/useSurveySteps';
import { bhQuizQuestionMap } from './quiz';

export function BehaviorLogIntro() {
  const { responseId } = useParams<'BehaviorLogIntro'>();
  const { open } = useQuestionScreens();
  const { send, busy } = useSurveySteps('DECODING_BEHAVIOR', responseId);
  const start = () =>
    send({ THINK_ABOUT_A_BEHAVIOR_TEXT: '' }, (next) =>
      open('BehaviorLogDynamic', questionOf(next) ?? 'WHAT_WAS_THE_ANTECEDENT', next.response_id, { pageNumber: 2 }),
    );
  return (
    <LogPage surveyKey="DECODING_BEHAVIOR" page="log_1" isBusy={busy} onPress={() => void start()}>
      <LogIntro
        title="Behavior quiz"
        picture="challenging_behavior_main"
        prompt="Think about the last time your child displayed a challenging behavior."
        text="Using the ABC method, we’ll help you identify what your child is trying to communicate and the best way to respond."
      />
    </LogPage>
  );
}

export function BehaviorLogDynamicComponent() {
  const { questionKey = 'WHAT_WAS_THE_ANTECEDENT', responseId, pageNumber = 3 } = useParams<'BehaviorLogDynamic'>();
  const { headerText = '', bodyText, answers = [] } = bhQuizQuestionMap[questionKey] ?? {};
  const [selected, setSelected] = useState<BHMulitpleChoiceAnswer>();
  const openAboveHome = useOpenAboveHome();
  const { open, returnTo } = useQuestionScreens();
  const { send, revert, busy } = useSurveySteps('DECODING_BEHAVIOR', responseId);

  const submit = () =>
    send({ [questionKey]: selected }, (next) => {
      if (next.completed) return openAboveHome('BehaviorOutcome', { responseId });
      const pageNumber = next.current_page?.page_number ?? 3;
      open('BehaviorLogDynamic', questionOf(next), next.response_id, { pageNumber });
      setSelected(undefined);
    });
  return (
    <LogPage
      surveyKey="DECODING_BEHAVIOR"
      page={`log_${pageNumber}`}
      question_id={questionKey}
      progress={{ headerText: 'Behavior quiz', currentStep: pageNumber - 1, numSteps: 2 }}
      isAnswered={!!selected}
      isBusy={busy}
      onPress={() => void submit()}
      onBackPress={() => void revert(questionKey, (previous) => returnTo(questionOf(previous)))}
    >
      <Question title={headerText}>
        <BodyF3>{bodyText}</BodyF3>
        <BodyF2 style={styles.hint}>More than one answer might apply, but try to choose the one that fits best.</BodyF2>
      </Question>
      <View style={styles.answers}>
        <BodyF3 bold>My child:</BodyF3>
        <BHMultiChoice answers={answers} selectedQuestionValue={selected} onPress={setSelected} />
      </View>
    </LogPage>
  );
}

const styles = StyleSheet.create({
  hint: italics,
  answers: { gap: 20, paddingHorizontal: 32 },
});
