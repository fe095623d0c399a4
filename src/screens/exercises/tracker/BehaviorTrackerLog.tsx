import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BodyF2 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import type { ParamsOf } from '@/navigation/routeParams';
import { useCatchSecondTap } from '@/platform/overlay';
import { createParams } from '../parts/useBehaviorTrackerLog';
import { LogIntro } from '../shared/LogIntro';
import { LogPage, Question } from '../shared/LogPage';
import { writeMoment } from '../shared/makeLog';
import { useSurveySteps } from '../shared/useSurveySteps';
import { enumToSvg, enumToText } from './answers';
import { BHEmojiBar } from './BHEmojiBar';
import { BHEmojiCard } from './BHEmojiCard';
import { questionKeys, questions } from './questions';

function Intro({ responseId }: { responseId?: number }) {
  const [selectedTime, setSelectedTime] = useState<number>();
  const { navigate } = useMergeNavigation();
  const { send, busy } = useSurveySteps('BEHAVIOR_TRACKER', responseId);
  const start = () => {
    const [BT_DATE, BT_TIME] = writeMoment(selectedTime, new Date());
    void send({ BT_DATE, BT_TIME }, (next) => navigate('BehaviorTrackerLog', createParams(next)));
  };
  return (
    <LogPage
      surveyKey="BEHAVIOR_TRACKER"
      page="screen_1"
      question_id={['BT_DATE', 'BT_TIME']}
      isBusy={busy}
      onPress={start}
    >
      <LogIntro
        title="Behavior log"
        picture="behavior_tracker_main"
        prompt="Think about a time when your child displayed a challenging behavior. "
        text="Use this simple 5-step tracker to log their behavior and see patterns emerge over time — giving you insight into what’s causing this behavior and how to help"
        time={{ question: 'When did the behavior happen?', selected: selectedTime, onSelect: setSelectedTime }}
      />
    </LogPage>
  );
}

/** The key resets the page for a new log, even if an earlier one is still open. */
export function BehaviorTrackerIntro() {
  const { responseId } = useParams<'BehaviorTrackerLogIntro'>();
  return <Intro key={responseId} responseId={responseId} />;
}

type PageProps = ParamsOf<'BehaviorTrackerLog'>;

function QuestionPage({ responseId, questionKey, pageNumber, isSingleSelect, options, ...params }: PageProps) {
  const { surveyVersion, prevResponses } = params;
  /** In the order of selection. */
  const [selected, setSelected] = useState<readonly string[]>([]);
  const { navigate, goBack } = useMergeNavigation();
  const { send, revert, busy } = useSurveySteps('BEHAVIOR_TRACKER', responseId);

  const submit = (answers: readonly string[]) =>
    send({ [questionKey]: answers.join('|') }, (next) => {
      if (next.completed) navigate('BehaviorTrackerTodaysSummary', { responseId });
      else navigate('BehaviorTrackerLog', createParams(next));
    });
  const choose = (answer: string) => {
    if (busy) return;
    setSelected([answer]);
    void submit([answer]);
  };
  const toggle = (answer: string) => {
    if (busy) return; // the change would not be sent
    setSelected(selected.includes(answer) ? selected.filter((one) => one !== answer) : [...selected, answer]);
  };
  const back = () => {
    if (pageNumber === 2) return busy ? undefined : goBack();
    void revert(questionKey, (previous) => {
      const params = createParams(previous);
      if (params.pageNumber < 2) goBack();
      else navigate('BehaviorTrackerLog', params);
    });
  };
  return (
    <LogPage
      surveyKey="BEHAVIOR_TRACKER"
      page={`screen_${pageNumber}`}
      question_id={questionKey}
      facts={{ survey_version_id: surveyVersion }}
      progress={{ headerText: 'Behavior log', currentStep: pageNumber - 1, numSteps: questionKeys.length }}
      buttonText={isSingleSelect ? '' : undefined}
      isAnswered={selected.length > 0}
      isBusy={busy}
      onPress={() => void submit(selected)}
      onBackPress={back}
    >
      {prevResponses ? <BHEmojiBar emojis={[...prevResponses.split('|'), ...selected]} /> : null}
      <Question title={questions[questionKey]?.log ?? ''}>
        {!isSingleSelect && <BodyF2>(Select all that apply)</BodyF2>}
      </Question>
      <View role={isSingleSelect ? 'radiogroup' : 'group'} style={styles.options}>
        {options.map((answer) => (
          <BHEmojiCard
            key={answer}
            text={enumToText(answer).at(-1) ?? ''}
            emoji={enumToSvg(answer) ?? ''}
            isSelected={selected.includes(answer)}
            isOnlyOne={isSingleSelect}
            onPress={() => (isSingleSelect ? choose(answer) : toggle(answer))}
          />
        ))}
      </View>
    </LogPage>
  );
}

/** All questions share this route: the next one replaces the page through its key. */
export function BehaviorTrackerLogComponent() {
  const params = useParams<'BehaviorTrackerLog'>() as PageProps;
  useCatchSecondTap(params.questionKey); // it would answer the next question
  return <QuestionPage key={`${params.responseId} ${params.questionKey}`} {...params} />;
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: theme.sizeSpacer3 },
});
