import { StyleSheet, View } from 'react-native';
import { surveyHistory } from '@/data/survey/surveyHistory';
import type { SurveyAnswers, TBHSurveyHistoryItem } from '@/data/survey/surveyMapper';
import { HeaderF4 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { HistoryPage } from '../shared/HistoryPage';
import { enumToObject } from './answers';
import { BHBehaviorTrackSummary } from './BHBehaviorTrackSummary';
import { questionKeys } from './questions';

type CardProps = { responses: SurveyAnswers; response_timestamp?: string };

export const BHBTHistory = ({ responses, response_timestamp }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.date}>
      <HeaderF4>{responses.BT_DATE || response_timestamp}</HeaderF4>
      {responses.BT_TIME ? <HeaderF4 role="none">{responses.BT_TIME}</HeaderF4> : null}
    </View>
    {questionKeys.map((key) => (
      <BHBehaviorTrackSummary key={key} text={enumToObject(responses[key] ?? '')} />
    ))}
  </View>
);

const source = surveyHistory({});
const draw = ({ responses, timestamp }: TBHSurveyHistoryItem) => (
  <BHBTHistory responses={responses} response_timestamp={timestamp} />
);

export const BehaviorTrackerHistoryComponent = () => (
  <HistoryPage surveyKey="BEHAVIOR_TRACKER" title="Behavior history" source={source} limit={2} draw={draw} />
);

const styles = StyleSheet.create({
  card: { gap: 20, paddingBottom: 32 },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: 63,
    paddingHorizontal: 32,
    borderTopWidth: 1,
    borderColor: theme.colorForegroundOchreTint,
    backgroundColor: theme.colorBackgroundLiteOchreLite,
  },
});
