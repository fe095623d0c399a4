import { Fragment } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { BHQuestionKey } from '@/base/enums';
import { BHAverageSummary } from '@/cards/exercise/BHAverageSummary';
import { BHWavyNavigator } from '@/cards/exercise/BHWavyNavigator';
import type { ModuleKey } from '@/cards/exercise/useModuleData';
import { useOverallSurveySummary } from '@/data/survey/useSurveySummary';
import { NothingHere } from '@/design/NothingHere';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import type { RouteName } from '@/navigation/routes';
import { Divider, ExercisePage, ResultsTitle } from './ExercisePage';
import { useBHImpression } from './useExercisePage';

type Props = {
  surveyKey: ModuleKey;
  averages: { bhkey: BHQuestionKey; title: string }[];
  hasLikertMini: boolean;
  history: { label: string; route: RouteName };
};

/** The averages of all that the member has logged, and how they have changed. */
export function InsightsPage({ surveyKey, averages, hasLikertMini, history }: Props) {
  const { navigate } = useMergeNavigation();
  const { mappedData: summary, loading, refetch } = useOverallSurveySummary(surveyKey);
  useBHImpression(surveyKey, 'insights');
  const found = averages.flatMap(({ bhkey, title }) => {
    const entry = summary?.question_summary.findLast((question) => question.bhkey === bhkey);
    return entry?.aggregate ? [{ ...entry, title }] : [];
  });
  return (
    <ExercisePage
      surveyKey={surveyKey}
      footer={<BHWavyNavigator onPress={() => navigate(history.route)}>{history.label}</BHWavyNavigator>}
    >
      <ResultsTitle title="Insights" note={found.length ? 'The lower the number, the better it’s going!' : undefined} />
      {found.map(({ bhkey, title, aggregate, percentage_change = 0 }, index) => (
        <Fragment key={bhkey}>
          {index > 0 && <Divider />}
          <View style={styles.average}>
            <BHAverageSummary
              title={title}
              summaryType="average"
              value={aggregate}
              percentChange={percentage_change}
              hasLikertMini={hasLikertMini}
            />
          </View>
        </Fragment>
      ))}
      {!summary && loading && <ActivityIndicator aria-label="Loading" color={theme.colorStaticScarlet} />}
      {!summary && !loading && (
        <NothingHere
          text="We’re having trouble loading this right now."
          onRetry={() => void refetch().catch(() => {})}
        />
      )}
    </ExercisePage>
  );
}

const styles = StyleSheet.create({ average: { paddingHorizontal: 32 } });
