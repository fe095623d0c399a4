import { StyleSheet, View } from 'react-native';
import { BodyF4, HeaderF6 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { findFigure, LogSummary, SummaryPage, type Questions } from '../shared/LogSummary';
import { BHProgressScale } from './BHProgressScale';
import { ReactionLogContainer } from './reactionLog';

const verdicts = {
  less: {
    title: 'Your reaction intensity decreased.',
    text: 'Great job! You’re moving in the right direction.',
  },
  more: {
    title: 'Your reaction intensity increased.',
    text: 'Go easy on yourself if things didn’t go the way you hoped. Change takes time and practice.',
  },
  same: {
    title: 'Your reaction intensity did not change.',
    text: 'That’s OK. Change takes time and practice.',
  },
};

const judge = (before: number, after: number) => verdicts[after < before ? 'less' : after > before ? 'more' : 'same'];

/** What a reaction log says. */
export function ReactionSummary(log: Questions) {
  const before = findFigure(log, 'CD_INTENSITY_BEFORE_SHIFT')?.today;
  const after = findFigure(log, 'CD_INTENSITY_END_SHIFT')?.today;
  const verdict = before && after && judge(before, after);
  return (
    <SummaryPage surveyKey="CALM_DOWN" tips="CalmingTips" note="The lower the number, the better it went!">
      {verdict && (
        <View style={styles.figures}>
          <BHProgressScale startValue={before} endValue={after} rightLabel="mild" leftLabel="intense" />
          <HeaderF6 style={styles.title}>{verdict.title}</HeaderF6>
          <BodyF4>{verdict.text}</BodyF4>
        </View>
      )}
    </SummaryPage>
  );
}

export function TodaysSummaryCalmComponent() {
  const log = ReactionLogContainer.useContainer();
  return (
    <LogSummary surveyKey="CALM_DOWN" log={log} route="TodaysSummaryCalm">
      <ReactionSummary questions={log.summaryData?.question_summary} />
    </LogSummary>
  );
}

const styles = StyleSheet.create({
  figures: { gap: theme.sizeSpacer3, paddingHorizontal: 32 },
  title: { marginTop: theme.sizeSpacer4, textAlign: 'left' },
});
