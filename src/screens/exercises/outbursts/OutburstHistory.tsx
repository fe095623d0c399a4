import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { surveyHistory } from '@/data/survey/surveyHistory';
import type { TBHSurveyHistoryItem } from '@/data/survey/surveyMapper';
import { BodyF3, HeaderF3, HeaderF4 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { LinesText } from '@/platform/LinesText';
import { BHLikertMini } from '../parts/BHLikertMini';
import { HistoryCard, HistoryPage } from '../shared/HistoryPage';
import { LOWER_IS_BETTER } from '../shared/InsightsPage';
import { pauseSteps } from './steps';

const Rating = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.rating}>
    <HeaderF3 role="none" style={styles.label}>
      {label}
    </HeaderF3>
    <HeaderF4 role="none">{value}</HeaderF4>
    <BHLikertMini selection={Number(value)} totalWidth={142} includeCircles />
  </View>
);

type CardProps = Pick<TBHSurveyHistoryItem, 'responses'> & { expand?: boolean };

export function BHOutburstHistory({ responses, expand }: CardProps) {
  const [lines, setLines] = useState(0);
  const notes = responses.MO_YOUR_NOTES;
  const chosen = (responses.MO_WHICH_STEPS_WORKED_WELL ?? '').split('|');
  const steps = pauseSteps.filter(({ value }) => chosen.includes(value));
  return (
    <HistoryCard
      date={responses.MO_DATE_OF_OUTBURST}
      time={responses.MO_TIME_OF_OUTBURST}
      isOpenable={steps.length > 0 || lines > 1}
      expand={expand}
    >
      {(isOpen) => (
        <View style={styles.content}>
          <Rating label="Intensity" value={responses.MO_INTENSITY_OF_OUTBURST ?? ''} />
          <Rating label="Your frustration" value={responses.MO_HOW_DID_YOU_FEEL ?? ''} />
          {notes ? (
            <View>
              <BodyF3 numberOfLines={isOpen ? undefined : 1}>{notes}</BodyF3>
              {/* An invisible copy of the notes, to count their lines. */}
              <View aria-hidden style={styles.measure}>
                <LinesText allowFontScaling={false} onLines={setLines}>
                  <BodyF3>{notes}</BodyF3>
                </LinesText>
              </View>
            </View>
          ) : null}
          {isOpen && steps.length > 0 && (
            <View style={styles.steps}>
              <HeaderF3>Which steps worked well for you?</HeaderF3>
              {steps.map(({ value, number, name }) => (
                <BodyF3 key={value}>
                  {number}. {name}
                </BodyF3>
              ))}
            </View>
          )}
        </View>
      )}
    </HistoryCard>
  );
}

const source = surveyHistory({});
const draw = ({ responses }: TBHSurveyHistoryItem) => <BHOutburstHistory responses={responses} />;

export const OutburstHistoryComponent = () => (
  <HistoryPage
    surveyKey="MANAGING_OUTBURSTS"
    title="Outburst history"
    note={LOWER_IS_BETTER}
    source={source}
    draw={draw}
  />
);

const styles = StyleSheet.create({
  content: { gap: theme.sizeSpacer3 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer3 },
  label: { flex: 1 },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  steps: {
    gap: theme.sizeSpacer2,
    marginTop: theme.sizeSpacer2,
    paddingTop: theme.sizeSpacer4,
    borderTopWidth: 1,
    borderColor: theme.colorForegroundOchreTint,
  },
});
