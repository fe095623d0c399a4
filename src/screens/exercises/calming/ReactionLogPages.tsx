import { useState, type ReactNode } from 'react';
import type { BHQuestionKey } from '@/base/enums';
import { TextLink } from '@/design/TextLink';
import { BodyF2, BodyF3 } from '@/design/textStyles';
import { useMergeNavigation } from '@/navigation/hooks';
import type { RouteName } from '@/navigation/routes';
import { BHLikertSelector } from '../parts/BHLikertSelector';
import { BHReferenceModal } from '../parts/BHReferenceModal';
import { isAnswered, type Choice } from '../shared/choice';
import { Choices } from '../shared/Choices';
import { LogIntro } from '../shared/LogIntro';
import { LogPage, Question } from '../shared/LogPage';
import { useOpenLog } from '../shared/makeLog';
import { MethodText } from '../shared/MethodText';
import { options } from './answers';
import { shiftMethod } from './method';
import { ReactionLogContainer } from './reactionLog';

const intensity = { leftText: 'mild', rightText: 'intense' };

type PageProps = {
  /** Counts from 1. */
  step: number;
  question_id: BHQuestionKey;
  isAnswered: boolean;
  next?: RouteName;
  onPress?: () => void;
  children: ReactNode;
};

function Page({ step, next, onPress, ...rest }: PageProps) {
  const { navigate } = useMergeNavigation();
  return (
    <LogPage
      {...rest}
      surveyKey="CALM_DOWN"
      page={`log_${step + 1}`}
      progress={{ headerText: 'Reaction log', currentStep: step, numSteps: 5 }}
      buttonText={next ? 'Next' : 'Done'}
      onPress={next ? () => navigate(next) : onPress!}
    />
  );
}

/** Names the method's step that a question is about; a press shows its text. */
function PartOf({ step }: { step: number }) {
  const [isVisible, setIsVisible] = useState(false);
  const lesson = shiftMethod.steps[step - 1]!;
  return (
    <>
      <BodyF3>
        This is part of{' '}
        <TextLink size={3} onPress={() => setIsVisible(true)}>
          {lesson.name}
        </TextLink>
      </BodyF3>
      <BHReferenceModal isVisible={isVisible} setIsVisible={setIsVisible}>
        <MethodText {...lesson} />
      </BHReferenceModal>
    </>
  );
}

export function ReactionLogIntro() {
  const log = ReactionLogContainer.useContainer();
  const { answers, change } = log;
  const { navigate } = useMergeNavigation();
  useOpenLog(log);
  return (
    <LogPage
      surveyKey="CALM_DOWN"
      page="log_1"
      question_id={['CD_DATE_OF_REACTION', 'CD_TIME_OF_REACTION']}
      onPress={() => navigate('ReactionLogOne')}
    >
      <LogIntro
        title="Reaction log"
        picture="stay_calm_main"
        prompt="Think about a recent time you reacted to your child’s challenging behavior."
        text="Using the S.H.I.F.T method, we’ll help you reflect on your physical reaction, thoughts, and any calming strategies you tried. You’ll also get tips for the future so you can track your progress."
        time={{
          question: 'When did the reaction happen?',
          selected: answers.selectedTime,
          onSelect: (selectedTime) => change({ selectedTime }),
        }}
      />
    </LogPage>
  );
}

export function ReactionLogOne() {
  const { answers, change } = ReactionLogContainer.useContainer();
  const { beforeShiftIntensity } = answers;
  return (
    <Page step={1} question_id="CD_INTENSITY_BEFORE_SHIFT" isAnswered={!!beforeShiftIntensity} next="ReactionLogTwo">
      <Question title="Intensity of your initial reaction">
        <BodyF3>
          Think back to how you felt when you first noticed you needed to calm down — before you started the S.H.I.F.T.
          process.
        </BodyF3>
      </Question>
      <BHLikertSelector
        {...intensity}
        selected={beforeShiftIntensity}
        onChange={(point) => change({ beforeShiftIntensity: point })}
      />
    </Page>
  );
}

type ListPage = {
  step: number;
  next: RouteName;
  question_id: BHQuestionKey;
  answer: 'bodyReaction' | 'mindReaction' | 'calmingActivity';
  title: string;
  text?: string;
  options: typeof options.body;
  placeholderText: string;
  disabledValue: string;
};

function makeListPage({ step, next, question_id, answer, title, text, ...list }: ListPage) {
  return function ReactionLogList() {
    const { answers, change } = ReactionLogContainer.useContainer();
    const choice: Choice = answers[answer];
    return (
      <Page step={step} question_id={question_id} isAnswered={isAnswered(choice)} next={next}>
        <Question title={title}>
          {text && <BodyF3>{text}</BodyF3>}
          <PartOf step={step} />
          <BodyF2>(Choose all that apply)</BodyF2>
        </Question>
        <Choices {...list} choice={choice} onChange={(chosen) => change({ [answer]: chosen })} />
      </Page>
    );
  };
}

export const ReactionLogTwo = makeListPage({
  step: 2,
  next: 'ReactionLogThree',
  question_id: 'CD_GOING_ON_IN_BODY',
  answer: 'bodyReaction',
  title: 'What was going on in your body?',
  options: options.body,
  placeholderText: 'Describe what was going on in your body.',
  disabledValue: 'CD_NOT_SURE',
});

export const ReactionLogThree = makeListPage({
  step: 3,
  next: 'ReactionLogFour',
  question_id: 'CD_GOING_ON_IN_YOUR_HEAD',
  answer: 'mindReaction',
  title: 'What thoughts did you have?',
  text: 'Negative thoughts are very common when things aren’t going well. Thinking these thoughts doesn’t mean you believe they’re true.',
  options: options.mind,
  placeholderText: 'Describe what was going on in your head.',
  disabledValue: 'CD_NOT_SURE',
});

export const ReactionLogFour = makeListPage({
  step: 4,
  next: 'ReactionLogFive',
  question_id: 'CD_WHAT_CALMING_ACTIVITY',
  answer: 'calmingActivity',
  title: 'What calming activity did you try?',
  options: options.activity,
  placeholderText: 'Describe the activity and any details you want to remember, like how long you did it.',
  disabledValue: 'CD_SKIPPED',
});

export function ReactionLogFive() {
  const { answers, change, responseId, onSurveyComplete } = ReactionLogContainer.useContainer();
  const { navigate } = useMergeNavigation();
  const { afterShiftIntensity } = answers;
  const finish = () => {
    onSurveyComplete();
    navigate('TodaysSummaryCalm', { responseId });
  };
  return (
    <Page step={5} question_id="CD_INTENSITY_END_SHIFT" isAnswered={!!afterShiftIntensity} onPress={finish}>
      <Question title="Intensity of your final reaction">
        <BodyF3>Think back to how you felt while you were focusing on a calming activity.</BodyF3>
        <PartOf step={5} />
      </Question>
      <BHLikertSelector
        {...intensity}
        selected={afterShiftIntensity}
        onChange={(point) => change({ afterShiftIntensity: point })}
      />
    </Page>
  );
}
