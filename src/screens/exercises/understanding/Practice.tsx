import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BHQuestionKey } from '@/base/enums';
import { useStartSurvey } from '@/data/survey/useInitializeSurvey';
import { AssetPNG } from '@/design/Icon';
import { TextLink } from '@/design/TextLink';
import { BodyF2, BodyF3, HeaderF5, HeaderF7 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { stickyNavBarDefault, under } from '@/headers/factories';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { BHMultiChoice } from '../parts/BHMultiChoice';
import { BHReferenceModal } from '../parts/BHReferenceModal';
import { BHWavyNavigator } from '../parts/BHWavyNavigator';
import { ExercisePage } from '../shared/ExercisePage';
import { LogPage, Question } from '../shared/LogPage';
import { useStartLog } from '../shared/stack';
import { useBHImpression } from '../shared/useExercisePage';
import { questionOf, useQuestionScreens, useSurveySteps } from '../shared/useSurveySteps';
import texts from './practice.json';
import { TopSection } from './TopSection';

type QuestionEntry = {
  header: string;
  screenName: string;
  body: string;
  options: { value: string; text: string }[];
};
type FeedbackEntry = {
  selection: string;
  screenName: string;
  body: string;
  footerText: string;
  /** Only if the choice was wrong. */
  actualAnswer?: string;
  explanation?: string;
};

const bhPracticeContentMap: { [Key in BHQuestionKey]?: QuestionEntry | FeedbackEntry } = texts.bhPracticeContentMap;

const survey_id = 'DECODING_BEHAVIOR_PRACTICE';

type LessonProps = Pick<ComponentProps<typeof ExercisePage>, 'onBackPress' | 'children'> & {
  /** What the button leads to. */
  next: string;
  onNext: () => void;
  loading?: boolean;
};

const LessonPage = ({ next, onNext, loading, ...page }: LessonProps) => (
  <ExercisePage
    {...page}
    surveyKey="DECODING_BEHAVIOR"
    footer={
      <BHWavyNavigator subHeader="Next step:" loading={loading} onPress={onNext}>
        {next}
      </BHWavyNavigator>
    }
  />
);

/** Explains the ABC model. */
export function PracticeLogOne() {
  const { heading, introduction, sections, footerText } = texts.PracticeLogOne;
  const { navigate } = useMergeNavigation();
  const { startSurvey, loading } = useStartSurvey();
  const start = () => startSurvey(survey_id, ({ response_id }) => navigate('PracticeTwo', { responseId: response_id }));
  useBHImpression('DECODING_BEHAVIOR', 'abc', { survey_id });
  return (
    <LessonPage next={footerText} loading={loading} onNext={start}>
      <View style={styles.content}>
        <HeaderF7>{heading}</HeaderF7>
        <BodyF3>{introduction}</BodyF3>
        {sections.map((section) => (
          <Section key={section.heading} heading={section.heading} paragraphs={[section.body]} />
        ))}
      </View>
    </LessonPage>
  );
}

const Section = ({ heading, paragraphs }: { heading: string; paragraphs: string[] }) => (
  <View style={styles.section}>
    <HeaderF5 style={styles.left}>{heading}</HeaderF5>
    {paragraphs.map((text) => (
      <BodyF3 key={text}>{text}</BodyF3>
    ))}
  </View>
);

/** The example that the next questions are about. */
const PracticeLogTwoContent = () => (
  <View style={[styles.content, styles.scenario]}>
    <HeaderF7>{texts.PracticeLogTwo.heading}</HeaderF7>
    <BodyF2 style={styles.centred}>{texts.PracticeLogTwo.line}</BodyF2>
    {texts.PracticeLogTwo.paragraphs.map((text) => (
      <BodyF3 key={text}>{text}</BodyF3>
    ))}
  </View>
);

export function PracticeLogTwo() {
  const { responseId } = useParams<'PracticeTwo'>();
  const { send, busy } = useSurveySteps(survey_id, responseId);
  const { open } = useQuestionScreens();
  useBHImpression('DECODING_BEHAVIOR', 'practice_lp', { survey_id });
  const start = () =>
    send({ ABCS: '', PRACTICE_SCENARIO: '' }, (next) => open('PracticeQuestion', known(next), next.response_id));
  return (
    <LessonPage next={texts.PracticeLogTwo.footerText} loading={busy} onNext={() => void start()}>
      <View style={styles.picture}>
        <AssetPNG name="practice_scenario_behavior" width="100%" height="100%" />
      </View>
      <PracticeLogTwoContent />
    </LessonPage>
  );
}

/** The question of the next page. Throws if there is no text for it, since the page would be empty. */
function known(next: Parameters<typeof questionOf>[0]) {
  const question = questionOf(next);
  if (!question || !bhPracticeContentMap[question]) throw new Error(`No page for "${question}"`);
  return question;
}

function usePracticeBehavior(questionKey: BHQuestionKey) {
  const { responseId } = useParams<'PracticeQuestion'>();
  const { navigate } = useMergeNavigation();
  const { open, returnTo } = useQuestionScreens();
  const { send, revert, busy } = useSurveySteps(survey_id, responseId);
  const [choice, setChoice] = useState('');
  const onNext = () =>
    void send({ [questionKey]: choice }, (next) => {
      if (next.completed) navigate('PracticeResult');
      else open('PracticeQuestion', known(next), next.response_id);
      setChoice('');
    });
  const onBack = () => void revert(questionKey, (previous) => returnTo(questionOf(previous)));
  return { choice, setChoice, onNext, onBack, busy };
}

type PageProps<Entry> = { questionKey: BHQuestionKey; entry: Entry };

function QuestionPage({ questionKey, entry }: PageProps<QuestionEntry>) {
  const { choice, setChoice, onNext, onBack, busy } = usePracticeBehavior(questionKey);
  const [isScenarioOpen, setIsScenarioOpen] = useState(false);
  return (
    <LogPage
      surveyKey="DECODING_BEHAVIOR"
      page="practice"
      facts={{ page_screenname: entry.screenName, survey_id }}
      isAnswered={!!choice}
      isBusy={busy}
      onPress={onNext}
      onBackPress={onBack}
    >
      <HeaderF7 isShared style={styles.title}>
        {texts.PracticeLogTwo.heading}
      </HeaderF7>
      <Question title={entry.header}>
        <BodyF3>
          {entry.body}{' '}
          <TextLink size={3} bold onPress={() => setIsScenarioOpen(true)}>
            Look back at the scenario
          </TextLink>{' '}
          if you need to.
        </BodyF3>
      </Question>
      <View style={styles.answers}>
        <BHMultiChoice
          answers={entry.options}
          selectedQuestionValue={choice}
          onPress={setChoice}
          spaceBetweenOptions={22}
        />
      </View>
      <BHReferenceModal isVisible={isScenarioOpen} setIsVisible={setIsScenarioOpen}>
        <PracticeLogTwoContent />
      </BHReferenceModal>
    </LogPage>
  );
}

function FeedbackPage({ questionKey, entry }: PageProps<FeedbackEntry>) {
  const { selection, body, actualAnswer, explanation, footerText, screenName } = entry;
  const { onNext, onBack, busy } = usePracticeBehavior(questionKey);
  const { setOptions } = useNavigation();
  useLayoutEffect(() => setOptions(under(stickyNavBarDefault)), [setOptions]);
  useBHImpression('DECODING_BEHAVIOR', 'practice', { page_screenname: screenName, survey_id });
  return (
    <LessonPage onBackPress={onBack} next={footerText} loading={busy} onNext={onNext}>
      <View style={styles.content}>
        <HeaderF7 isShared>{texts.PracticeLogTwo.heading}</HeaderF7>
        <Section heading="You selected:" paragraphs={[selection]} />
        <Section heading={actualAnswer ? 'Not quite!' : 'Nice job!'} paragraphs={[body]} />
        {actualAnswer && <Section heading="The answer is:" paragraphs={[actualAnswer, explanation ?? '']} />}
      </View>
    </LessonPage>
  );
}

/** A question about the example, or the comment on the chosen answer. */
export function PracticeLogQuestion() {
  const { questionKey = 'WHAT_ANTECEDENT' } = useParams<'PracticeQuestion'>();
  const entry = bhPracticeContentMap[questionKey];
  if (!entry) return null;
  return 'options' in entry ? (
    <QuestionPage {...{ questionKey, entry }} />
  ) : (
    <FeedbackPage {...{ questionKey, entry }} />
  );
}

/** The result of the example, with a button to the quiz about the member's own child. */
export function PracticeLogOutcome() {
  const { title, data, antecedentInsights, consequenceInsights, footerText } = texts.PracticeLogOutcome;
  const { startLog, loading } = useStartLog('DECODING_BEHAVIOR', 'BehaviorLogIntro');
  useBHImpression('DECODING_BEHAVIOR', 'practice_insights', { survey_id });
  return (
    <LessonPage next={footerText} loading={loading} onNext={startLog}>
      <TopSection>
        <HeaderF7 style={styles.title}>{title}</HeaderF7>
        <View style={[styles.section, styles.answers]}>
          <HeaderF5 style={styles.left}>{data.heading}</HeaderF5>
          {data.lines.map(({ label, text }) => (
            <Led key={label} lead={label} text={text} />
          ))}
        </View>
      </TopSection>
      <View style={styles.content}>
        <Section heading={antecedentInsights.heading} paragraphs={[antecedentInsights.introduction]} />
        {antecedentInsights.paragraphs.map(({ lead, body }) => (
          <Led key={lead} lead={lead} text={body} />
        ))}
        <Section {...consequenceInsights} />
      </View>
    </LessonPage>
  );
}

const Led = ({ lead, text }: { lead: string; text: string }) => (
  <BodyF3>
    <BodyF3 bold>{lead}</BodyF3> {text}
  </BodyF3>
);

const styles = StyleSheet.create({
  content: { gap: 32, paddingVertical: 32, paddingHorizontal: 32 },
  scenario: { gap: 20 },
  section: { gap: theme.sizeSpacer3 },
  left: { textAlign: 'left' },
  centred: { textAlign: 'center' },
  title: { paddingTop: 32, paddingHorizontal: 32 },
  answers: { paddingHorizontal: 32 },
  picture: { width: '100%', aspectRatio: 1.5 },
});
