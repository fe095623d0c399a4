import { StyleSheet, View } from 'react-native';
import type { TBHSurveyOverallSummary } from '@/data/survey/surveyMapper';
import { useResponseSummary } from '@/data/survey/useSurveySummary';
import { AssetPNG, Icon } from '@/design/Icon';
import { boldItalics, italics, Text } from '@/design/Text';
import { BodyF2, BodyF3, BodyF5, HeaderF5, HeaderF6, HeaderF7 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { BHToolTip } from '../parts/BHToolTip';
import { BHWavyNavigator } from '../parts/BHWavyNavigator';
import { Affirmation } from '../shared/Affirmation';
import { ExercisePage } from '../shared/ExercisePage';
import { MissingResults } from '../shared/MissingResults';
import { useBHImpression } from '../shared/useExercisePage';
import { useFinishedResponse } from '../shared/useFinishedResponse';
import { bhOutcomeTextMap, toolTips } from './outcomes';
import { TopSection } from './TopSection';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    /** A new response or a loaded summary; without either, the latest response. */
    BehaviorOutcome: { responseId?: number; summary?: TBHSurveyOverallSummary };
  }
}

/** The text that covers the screen meanwhile needs this long to be read. */
const MIN_WAIT_MS = 5000;

type FindingProps = { title: string; toolTip: string; text?: string; insight?: string };

const Finding = ({ title, toolTip, text, insight }: FindingProps) => (
  <View style={styles.finding}>
    <View style={styles.heading}>
      <HeaderF6>{title}</HeaderF6>
      <BHToolTip tipText={toolTip} />
    </View>
    <BodyF5>{text}</BodyF5>
    <BodyF3>
      <BodyF3 bold>Insight: </BodyF3>
      {insight}
    </BodyF3>
  </View>
);

const More = ({ title, text }: { title: string; text?: string }) => (
  <View style={styles.finding}>
    <HeaderF5 style={styles.left}>{title}</HeaderF5>
    <BodyF3>{text}</BodyF3>
  </View>
);

const Strong = ({ children }: { children: string }) => (
  <Text size={2} bold style={styles.strong}>
    {children}
  </Text>
);

function useBehaviorOutcomes() {
  const { responseId, summary } = useParams<'BehaviorOutcome'>();
  const { showModal, summaryData, missing } = useFinishedResponse('DECODING_BEHAVIOR', responseId, MIN_WAIT_MS);
  const isGiven = !!(responseId || summary);
  const { mappedData, loading, error, refetch } = useResponseSummary('DECODING_BEHAVIOR', 0, isGiven);
  const isLatestMissing = !mappedData && (loading || !!error);
  const { result } = summary ?? summaryData ?? mappedData ?? {};
  return {
    responseId,
    showModal,
    missing: isLatestMissing ? { loading, onRetry: () => void refetch().catch(() => {}) } : missing,
    details: bhOutcomeTextMap[result?.result_key ?? ''],
  };
}

/** The results of the quiz. */
export function BehaviorOutcomeComponent() {
  const { responseId, showModal, missing, details } = useBehaviorOutcomes();
  const { navigate } = useMergeNavigation();
  useBHImpression('DECODING_BEHAVIOR', 'insights');
  return (
    <Affirmation
      isVisible={showModal}
      header="Preparing your insights..."
      text="Get ready for insights and tips tailored just for you!"
      image="affirmation_insights"
      pageScreenName="challenging_behavior"
      surveyId="DECODING_BEHAVIOR"
    >
      <ExercisePage
        surveyKey="DECODING_BEHAVIOR"
        hasBack={!responseId}
        footer={
          <BHWavyNavigator onPress={() => navigate('BehaviorTips', { responseId })}>Tips for next time</BHWavyNavigator>
        }
      >
        <TopSection>
          <View style={styles.picture}>
            <AssetPNG name="insights" width="100%" height="100%" />
          </View>
          <HeaderF7 style={styles.title}>Insights from your ABCs</HeaderF7>
          <BodyF2 style={styles.reminder}>
            Remember your child’s behavior is not the main focus of this exercise. Instead, look at what happened{' '}
            <Strong>before</Strong> and <Strong>after</Strong> to better understand and respond to your child.
          </BodyF2>
          {missing && <MissingResults {...missing} />}
          <Finding
            title="Antecedent"
            toolTip={toolTips.antecedent}
            text={details?.antecedent}
            insight={details?.antecedentSummary}
          />
          <Finding
            title="Consequence"
            toolTip={toolTips.consequence}
            text={details?.consequence}
            insight={details?.consequenceSummary}
          />
        </TopSection>
        <View style={styles.more}>
          <More title="More about antecedents" text={details?.antecedentDetails} />
          <Icon
            icon_style="wavy_separator"
            width={198}
            height={27}
            tint={theme.colorForegroundOchreTint}
            style={styles.separator}
          />
          <More title="More about consequences" text={details?.consequenceDetails} />
        </View>
      </ExercisePage>
    </Affirmation>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 2.5 },
  title: { paddingHorizontal: 32 },
  reminder: { ...italics, paddingHorizontal: 32 },
  strong: boldItalics,
  finding: { gap: theme.sizeSpacer3, paddingHorizontal: 32 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { textAlign: 'left' },
  more: { gap: 32, paddingTop: 32 },
  separator: { alignSelf: 'center' },
});
