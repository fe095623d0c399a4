import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { BodyF2, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { formatAverage } from '../parts/averageSummary';
import { BHLikertMini } from '../parts/BHLikertMini';
import { Divider } from '../shared/ExercisePage';
import { findFigure, LogSummary, SummaryPage, type Questions } from '../shared/LogSummary';
import { OutburstLogContainer } from './outburstLog';

type Props = { title: string; selection: number; selectionAvg: number; includeLine: boolean };

/** Today's answer beside the average of all. */
const LikertSummaryComponent = ({ title, selection, selectionAvg, includeLine }: Props) => (
  <>
    <View style={styles.block}>
      <HeaderF5 style={styles.title}>{title}</HeaderF5>
      <View style={styles.row}>
        <View>
          <Text size={11} bold style={styles.today}>
            {selection}
          </Text>
          <BodyF2>today</BodyF2>
        </View>
        <View style={styles.scale}>
          <BHLikertMini selection={selection} totalWidth={142} includeCircles />
        </View>
        <View style={styles.average}>
          <Text size={5} bold style={styles.number}>
            {formatAverage(selectionAvg)}
          </Text>
          <BodyF2>average</BodyF2>
        </View>
      </View>
    </View>
    {includeLine && <Divider />}
  </>
);

/** What an outburst log says. */
export function OutburstSummary(log: Questions) {
  const figures = [
    { title: 'Outburst intensity', ...findFigure(log, 'MO_INTENSITY_OF_OUTBURST') },
    { title: 'How you felt', ...findFigure(log, 'MO_HOW_DID_YOU_FEEL') },
  ].filter(({ today, average }) => today && average);
  return (
    <SummaryPage surveyKey="MANAGING_OUTBURSTS" tips="OutburstTips" note="The lower the number, the better it’s going!">
      {figures.length > 0 &&
        figures.map(({ title, today = 0, average = 0 }, index) => (
          <LikertSummaryComponent
            key={title}
            title={title}
            selection={today}
            selectionAvg={average}
            includeLine={index < figures.length - 1}
          />
        ))}
    </SummaryPage>
  );
}

export function TodaysSummaryComponent() {
  const log = OutburstLogContainer.useContainer();
  return (
    <LogSummary surveyKey="MANAGING_OUTBURSTS" log={log} route="TodaysSummary">
      <OutburstSummary questions={log.summaryData?.question_summary} />
    </LogSummary>
  );
}

const styles = StyleSheet.create({
  block: { gap: theme.sizeSpacer3, paddingHorizontal: 32 },
  title: { textAlign: 'left' },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  today: { color: theme.colorStaticMidblue },
  scale: { paddingBottom: 42 },
  average: { alignItems: 'flex-end' },
  number: { marginBottom: theme.sizeSpacer2 },
});
