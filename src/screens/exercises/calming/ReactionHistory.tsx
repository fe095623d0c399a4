import { StyleSheet, View } from 'react-native';
import { surveyHistory } from '@/data/survey/surveyHistory';
import type { TBHSurveyHistoryItem } from '@/data/survey/surveyMapper';
import { HeaderF3 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { BHBullet } from '../parts/textParts';
import { HistoryCard, HistoryPage } from '../shared/HistoryPage';
import { LOWER_IS_BETTER } from '../shared/InsightsPage';
import { readAnswer } from './answers';
import { BHProgressScale } from './BHProgressScale';

const questions = [
  { key: 'CD_GOING_ON_IN_BODY', header: 'What was going on in your body?' },
  { key: 'CD_GOING_ON_IN_YOUR_HEAD', header: 'What thoughts did you have?' },
  { key: 'CD_WHAT_CALMING_ACTIVITY', header: 'What calming activity did you try?' },
] as const;

function MultiChoiceResult({ header, response }: { header: string; response?: string }) {
  const answers = readAnswer(response);
  return answers.length ? (
    <View style={styles.answer}>
      <HeaderF3 style={styles.header}>{header}</HeaderF3>
      {answers.map((text, index) => (
        <BHBullet key={index} iconColor={theme.colorBackgroundHighDarkblue}>
          {text}
        </BHBullet>
      ))}
    </View>
  ) : null;
}

type CardProps = Pick<TBHSurveyHistoryItem, 'responses'> & { expand?: boolean };

export function BHCalmingHistory({ responses, expand }: CardProps) {
  const before = Number(responses.CD_INTENSITY_BEFORE_SHIFT);
  const after = Number(responses.CD_INTENSITY_END_SHIFT);
  return (
    <HistoryCard date={responses.CD_DATE_OF_REACTION} time={responses.CD_TIME_OF_REACTION} expand={expand}>
      {(isOpen) => (
        <>
          {before > 0 && after > 0 && <BHProgressScale startValue={before} endValue={after} />}
          {isOpen &&
            questions.map(({ key, header }) => (
              <MultiChoiceResult key={key} header={header} response={responses[key]} />
            ))}
        </>
      )}
    </HistoryCard>
  );
}

const source = surveyHistory({});
const draw = ({ responses }: TBHSurveyHistoryItem) => <BHCalmingHistory responses={responses} />;

export const CalmingDownHistoryComponent = () => (
  <HistoryPage surveyKey="CALM_DOWN" title="Reaction history" note={LOWER_IS_BETTER} source={source} draw={draw} />
);

const styles = StyleSheet.create({
  answer: {
    marginTop: theme.sizeSpacer4,
    paddingTop: theme.sizeSpacer4,
    borderTopWidth: 1,
    borderColor: theme.colorForegroundOchreTint,
  },
  header: { marginBottom: theme.sizeSpacer3 },
});
