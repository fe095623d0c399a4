import { StyleSheet, View } from 'react-native';
import { BodyF3, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import { BHLikertSelector } from '../parts/BHLikertSelector';
import { Choices } from '../shared/Choices';
import { Divider } from '../shared/ExercisePage';
import { LogIntro } from '../shared/LogIntro';
import { LogPage, Question } from '../shared/LogPage';
import { useOpenLog } from '../shared/makeLog';
import { NotesField } from '../shared/NotesField';
import { OutburstLogContainer } from './outburstLog';
import { pauseSteps } from './steps';

const MAX_NOTES = 250;

const progress = (currentStep: number) => ({ headerText: 'Outburst log', currentStep, numSteps: 3 });

export function OutburstLogIntro() {
  const log = OutburstLogContainer.useContainer();
  const { answers, change } = log;
  const { navigate } = useMergeNavigation();
  useOpenLog(log);
  return (
    <LogPage
      surveyKey="MANAGING_OUTBURSTS"
      page="log_1"
      question_id={['MO_DATE_OF_OUTBURST', 'MO_TIME_OF_OUTBURST']}
      onPress={() => navigate('LogAnOutburstPageOne')}
    >
      <LogIntro
        title="Outburst log"
        picture="manage_outbursts_main"
        prompt="Think about the last time your child had an outburst."
        text="Using the P.A.U.S.E method, we’ll help you reflect on how you reacted and give you tips for how to respond in the future so you can track progress over time."
        time={{
          question: 'When did the outburst happen?',
          selected: answers.selectedTime,
          onSelect: (selectedTime) => change({ selectedTime }),
        }}
      />
    </LogPage>
  );
}

export function OutburstLogOneComponent() {
  const { answers, change } = OutburstLogContainer.useContainer();
  const { navigate } = useMergeNavigation();
  return (
    <LogPage
      surveyKey="MANAGING_OUTBURSTS"
      page="log_2"
      question_id={['MO_INTENSITY_OF_OUTBURST']}
      progress={progress(1)}
      isAnswered={!!answers.selectedIntensity}
      onPress={() => navigate('LogAnOutburstPageTwo')}
    >
      <Question title="Intensity of outburst" />
      <BHLikertSelector
        leftText="mild"
        rightText="intense"
        selected={answers.selectedIntensity}
        onChange={(selectedIntensity) => change({ selectedIntensity })}
      />
    </LogPage>
  );
}

const steps = pauseSteps.map(({ value, number, name }) => ({
  value,
  text: (
    <>
      Step {number}: <BodyF3 bold>{name}</BodyF3>
    </>
  ),
}));

export function OutburstLogTwoComponent() {
  const { answers, change } = OutburstLogContainer.useContainer();
  const { navigate } = useMergeNavigation();
  return (
    <LogPage
      surveyKey="MANAGING_OUTBURSTS"
      page="log_3"
      question_id="MO_WHICH_STEPS_WORKED_WELL"
      progress={progress(2)}
      onPress={() => navigate('LogAnOutburstPageThree')}
    >
      <Question title="Which steps worked well for you?" />
      <Choices options={steps} choice={answers.selectedSteps} onChange={(selectedSteps) => change({ selectedSteps })} />
    </LogPage>
  );
}

export function OutburstLogThreeComponent() {
  const { answers, change, responseId, onSurveyComplete } = OutburstLogContainer.useContainer();
  const { selectedFeeling, inputText } = answers;
  const { navigate } = useMergeNavigation();
  const finish = () => {
    onSurveyComplete();
    navigate('TodaysSummary', { responseId });
  };
  return (
    <LogPage
      surveyKey="MANAGING_OUTBURSTS"
      page="log_4"
      question_id={['MO_HOW_DID_YOU_FEEL', 'MO_YOUR_NOTES']}
      progress={progress(3)}
      buttonText="Done"
      isAnswered={!!selectedFeeling && inputText.length <= MAX_NOTES}
      onPress={finish}
    >
      <Question title="How do you feel about the way you managed this outburst?" />
      <BHLikertSelector
        leftText="great"
        rightText="not my best moment"
        selected={selectedFeeling}
        onChange={(feeling) => change({ selectedFeeling: feeling })}
      />
      <Divider />
      <View style={styles.notes}>
        <View style={styles.title}>
          <HeaderF5>Notes</HeaderF5>
          <BodyF3>(optional)</BodyF3>
        </View>
        <NotesField
          label="Notes"
          placeholder="Use this space to add any details you want to recall later, such as how long the outburst lasted."
          value={inputText}
          onChangeText={(text) => change({ inputText: text })}
          limit={MAX_NOTES}
          height={218}
        />
      </View>
    </LogPage>
  );
}

const styles = StyleSheet.create({
  notes: { gap: theme.sizeSpacer3, paddingHorizontal: 32 },
  title: { flexDirection: 'row', alignItems: 'baseline', gap: theme.sizeSpacer2 },
});
