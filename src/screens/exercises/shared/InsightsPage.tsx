import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BHQuestionKey } from '@/base/enums';
import type { TBHSurveyOverallSummary } from '@/data/survey/surveyMapper';
import { useOverallSurveySummary } from '@/data/survey/useSurveySummary';
import { useMergeNavigation } from '@/navigation/hooks';
import type { RouteName } from '@/navigation/routes';
import { BHAverageSummary } from '../parts/BHAverageSummary';
import { BHWavyNavigator } from '../parts/BHWavyNavigator';
import type { ModuleKey } from '../parts/useModuleData';
import { Divider, ExercisePage, ResultsTitle } from './ExercisePage';
import { MissingResults } from './MissingResults';
import { useBHImpression } from './useExercisePage';

type FrameProps = {
  surveyKey: ModuleKey;
  /** Shown above the findings, if there are any. */
  note: string;
  /** One element for each question. */
  findings: (summary: TBHSurveyOverallSummary) => ReactNode[];
  history: { label: string; route: RouteName };
};

/** The findings from all of the member's logs. */
export function InsightsFrame({ surveyKey, note, findings, history }: FrameProps) {
  const { navigate } = useMergeNavigation();
  const { mappedData: summary, loading, refetch } = useOverallSurveySummary(surveyKey);
  useBHImpression(surveyKey, 'insights');
  const found = summary ? findings(summary) : [];
  return (
    <ExercisePage
      surveyKey={surveyKey}
      footer={<BHWavyNavigator onPress={() => navigate(history.route)}>{history.label}</BHWavyNavigator>}
    >
      <ResultsTitle title="Insights" note={found.length ? note : undefined} />
      {found.map((finding, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          {finding}
        </Fragment>
      ))}
      {!summary && <MissingResults loading={loading} onRetry={() => void refetch().catch(() => {})} />}
    </ExercisePage>
  );
}

export const LOWER_IS_BETTER = 'The lower the number, the better it’s going!';

type Props = Pick<FrameProps, 'surveyKey' | 'history'> & {
  averages: { bhkey: BHQuestionKey; title: string }[];
  hasLikertMini: boolean;
};

/** Findings as averages, with their changes. */
export const InsightsPage = ({ averages, hasLikertMini, ...frame }: Props) => (
  <InsightsFrame
    {...frame}
    note={LOWER_IS_BETTER}
    findings={({ question_summary }) =>
      averages.flatMap(({ bhkey, title }) => {
        const entry = question_summary.findLast((question) => question.bhkey === bhkey);
        return entry?.aggregate
          ? [
              <View key={bhkey} style={styles.average}>
                <BHAverageSummary
                  title={title}
                  summaryType="average"
                  value={entry.aggregate}
                  percentChange={entry.percentage_change ?? 0}
                  hasLikertMini={hasLikertMini}
                />
              </View>,
            ]
          : [];
      })
    }
  />
);

const styles = StyleSheet.create({ average: { paddingHorizontal: 32 } });
