import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BHQuestionKey } from '@/base/enums';
import { Card } from '@/design/Card';
import { EmojiDrawing } from '@/design/EmojiArt';
import { Icon } from '@/design/Icon';
import { Opener } from '@/design/Opener';
import { italics, Text } from '@/design/Text';
import { BodyF2, BodyF3, HeaderF4 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { formatAverage, useBHAverageSummary } from './averageSummary';
import { BHToolTip } from './BHToolTip';
import { Onward } from './Onward';

type Average = { bhkey: BHQuestionKey; aggregate?: number; percentage_change?: number };

const titles: { [Key in BHQuestionKey]?: string } = {
  [BHQuestionKey.MO_INTENSITY_OF_OUTBURST]: 'Outburst intensity',
  [BHQuestionKey.MO_HOW_DID_YOU_FEEL]: 'Your frustration',
  [BHQuestionKey.CD_INTENSITY_BEFORE_SHIFT]: 'Before using S.H.I.F.T.',
  [BHQuestionKey.CD_INTENSITY_END_SHIFT]: 'After using S.H.I.F.T.',
};

type InsightsProps = { date?: string; ctaText: string; onPress: () => void; children: ReactNode };

/** The frame of an exercise's findings; a press opens more of them. */
const Insights = ({ date, ctaText, onPress, children }: InsightsProps) => (
  <Opener hasButtons onPress={onPress}>
    <Card cardBackgroundColor="colorBackgroundHighOchreTint" cardBorderColor="colorForegroundOchre" style={styles.card}>
      <View style={[styles.spread, styles.onLine]}>
        <Opener onPress={onPress}>
          <Text role="heading" size={6} bold>
            Insights
          </Text>
        </Opener>
        {date ? <BodyF2>{date}</BodyF2> : null}
      </View>
      {children}
      <View style={[styles.spread, styles.more]}>
        <Text size={2} bold>
          {ctaText}
        </Text>
        <Onward />
      </View>
    </Card>
  </Opener>
);

function AverageRow({ bhkey, aggregate, percentage_change = 0 }: Average) {
  const { icon } = useBHAverageSummary(percentage_change);
  return (
    <View style={[styles.spread, styles.average]}>
      <Text size={3} style={styles.label}>
        {titles[bhkey]}
      </Text>
      <View style={styles.figure}>
        <Text size={9} bold style={styles.value}>
          {formatAverage(aggregate)}
        </Text>
        <View style={styles.trend}>
          {icon && (
            <Icon
              icon_style={icon}
              width={20}
              height={20}
              tint={theme.colorForegroundDarkblue}
              accessible
              aria-label={icon === 'trending_up' ? 'rising' : 'falling'}
            />
          )}
        </View>
      </View>
    </View>
  );
}

type Props = {
  title: string;
  tooltip?: string;
  description?: string;
  sections?: Average[];
  /** `emoji`: a name from `EmojiArt`, or "". */
  emojiSections?: { emoji: string; text: string }[];
  ctaText: string;
  onPress: () => void;
};

/** Findings as averages, or as the most frequent answers. */
export const BHProgressTracker = ({ title, tooltip, description, sections, emojiSections, ...rest }: Props) => (
  <Insights {...rest}>
    <View style={styles.spread}>
      <Text size={4} bold style={styles.title}>
        {title}
      </Text>
      {tooltip ? <BHToolTip tipText={tooltip} /> : null}
    </View>
    {description ? (
      <Text size={2} style={styles.note}>
        {description}
      </Text>
    ) : null}
    {sections && (
      <View>
        {sections.map((section) => (
          <AverageRow key={section.bhkey} {...section} />
        ))}
      </View>
    )}
    {emojiSections && (
      <View style={styles.answers}>
        {emojiSections.map(({ emoji, text }, index) => (
          <View key={index} style={styles.answer}>
            <View style={styles.emoji}>
              <EmojiDrawing name={emoji} size={24} />
            </View>
            <Text size={4} style={styles.title}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    )}
  </Insights>
);

const Finding = ({ title, text, summary }: Record<'title' | 'text' | 'summary', string>) => (
  <View style={styles.finding}>
    <HeaderF4>{title}</HeaderF4>
    <BodyF3>{text}</BodyF3>
    <BodyF3>
      <BodyF3 bold>Insight: </BodyF3>
      {summary}
    </BodyF3>
  </View>
);

type ABCs = Record<'date' | 'antecedent' | 'antecedentSummary' | 'consequence' | 'consequenceSummary', string>;

/** Findings on what came before a behavior and after it. */
export const BHProgressTrackerABCs = ({ onPress, date, ...texts }: ABCs & { onPress: () => void }) => (
  <Insights date={date} ctaText="Read more" onPress={onPress}>
    <Finding title="Antecedent" text={texts.antecedent} summary={texts.antecedentSummary} />
    <Finding title="Consequence" text={texts.consequence} summary={texts.consequenceSummary} />
  </Insights>
);

const styles = StyleSheet.create({
  card: { gap: theme.sizeSpacer3, padding: theme.sizeSpacer4 },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.sizeSpacer3 },
  onLine: { alignItems: 'flex-end' },
  title: { flexShrink: 1 },
  note: italics,
  average: { paddingVertical: 4, borderBottomWidth: 1, borderColor: theme.colorBackgroundHighCreamShade },
  label: { flex: 2 },
  figure: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  value: { color: theme.colorForegroundMidblue },
  trend: { width: 20 },
  answers: { gap: theme.sizeSpacer3 },
  answer: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer3 },
  emoji: { width: 24, height: 24 },
  more: { marginTop: theme.sizeSpacer2 },
  finding: { gap: 4 },
});
