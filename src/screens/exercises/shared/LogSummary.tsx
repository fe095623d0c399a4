import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { TBHSurveyOverallSummary, TBHSurveyQuestionSummary } from '@/data/survey/surveyMapper';
import { BodyF4 } from '@/design/textStyles';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import type { RouteName } from '@/navigation/routes';
import { BHWavyNavigator } from '../parts/BHWavyNavigator';
import { bhScreenName } from '../parts/screenNames';
import type { ModuleKey } from '../parts/useModuleData';
import { Affirmation, PRAISE_CLOSES_MS } from './Affirmation';
import { ExercisePage, ResultsTitle } from './ExercisePage';
import { useOpenAboveHome } from './stack';
import { useBHImpression } from './useExercisePage';
import { useReminder } from './useReminder';

const PRAISE = 'Each time you log, you’re building skills that can help you and your child.';

type Props = {
  surveyKey: ModuleKey;
  log: { showModal: boolean; isSaved: boolean; summaryData?: TBHSurveyOverallSummary };
  /** This screen's. */
  route: RouteName;
};

/** Stays on the summary if the log was saved, and returns to the answers if not. */
function useOutcome({ surveyKey, log: { showModal, isSaved }, route }: Props) {
  const { goBack, isFocused } = useMergeNavigation();
  const params = useParams<'TodaysSummary'>();
  const openAboveHome = useOpenAboveHome();
  const { isMissing, openReminder } = useReminder(surveyKey);

  const settle = useEffectEvent(() => {
    if (isSaved) openAboveHome(route, params); // the log's pages below are empty now: remove them
    else if (!showModal) goBack();
  });
  useEffect(() => settle(), [isSaved, showModal]);

  const remind = useEffectEvent(() => isFocused() && openReminder(true));
  const isReady = isSaved && !showModal && isMissing;
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => remind(), PRAISE_CLOSES_MS);
    return () => clearTimeout(timer);
  }, [isReady]);
}

/** Follows a log: praise while it is being sent, then its summary. */
export function LogSummary({ children, ...props }: Props & { children: ReactNode }) {
  const { surveyKey, log } = props;
  const { showModal, summaryData } = log;
  useOutcome(props);
  const results = summaryData && !showModal && { result_id: JSON.stringify(summaryData.question_summary) };
  useBHImpression(surveyKey, 'summary', results || null);
  return (
    <Affirmation
      isVisible={showModal}
      header="Nice work!"
      text={PRAISE}
      image="affirmation_logging"
      pageScreenName={bhScreenName[surveyKey]}
      surveyId={surveyKey}
    >
      {children}
    </Affirmation>
  );
}

type PageProps = {
  surveyKey: ModuleKey;
  /** The route of the tips. */
  tips: RouteName;
  note: string;
  /** The log's results, or nothing. */
  children: ReactNode;
};

/** What a log says. */
export function SummaryPage({ surveyKey, tips, note, children }: PageProps) {
  const { navigate } = useMergeNavigation();
  const { responseId } = useParams<'TodaysSummary'>();
  return (
    <ExercisePage
      surveyKey={surveyKey}
      hasBack={false}
      footer={<BHWavyNavigator onPress={() => navigate(tips, { responseId })}>Tips for next time</BHWavyNavigator>}
    >
      <ResultsTitle title="Today’s summary" note={children ? note : undefined} />
      {children || <BodyF4 style={styles.praise}>{PRAISE}</BodyF4>}
    </ExercisePage>
  );
}

export type Questions = { questions?: TBHSurveyQuestionSummary[] };

/** What the member has answered to a question from 1 to 5. */
export function findFigure({ questions }: Questions, key: string) {
  const found = questions?.findLast(({ bhkey }) => bhkey === key);
  const today = Number(found?.response ?? 0);
  return today ? { today, average: found!.aggregate } : undefined;
}

const styles = StyleSheet.create({ praise: { textAlign: 'center', paddingHorizontal: 32 } });
