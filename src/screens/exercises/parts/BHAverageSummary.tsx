import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { formatAverage, useBHAverageSummary } from './averageSummary';
import { BHLikertMini } from './BHLikertMini';

type Props = {
  /** One of `BHAverageSummaryTitle`. */
  title?: string;
  summaryType?: string;
  value: number;
  /** In per cent, since the member's first log. */
  percentChange: number;
  hasLikertMini?: boolean;
};

/** The average of the member's answers, with its change. */
export function BHAverageSummary({ title, summaryType, value, percentChange, hasLikertMini = true }: Props) {
  const { icon, descriptions } = useBHAverageSummary(percentChange, title);
  const [lead, middle, tail] = descriptions;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text size={5} bold role="heading" style={styles.title}>
          {title}
        </Text>
        {summaryType ? <Text size={3}>({summaryType})</Text> : null}
      </View>
      <View style={styles.row}>
        <View style={styles.figure}>
          <Text size={11} bold style={styles.value}>
            {formatAverage(value)}
          </Text>
          {icon && (
            <Icon icon_style={icon} width={32} height={30} tint={theme.colorForegroundDarkblue} style={styles.trend} />
          )}
        </View>
        {hasLikertMini && (
          <View style={styles.scale}>
            <BHLikertMini totalWidth={160} selection={value} includeCircles={false} />
          </View>
        )}
      </View>
      {lead && (
        <Text size={4} style={styles.sentence}>
          {lead} <Text size={4} bold style={styles.sentence}>{`${middle} `}</Text>
          {tail}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 20 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  title: { flexShrink: 1, maxWidth: 218 },
  figure: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  value: { color: theme.colorStaticMidblue },
  trend: { marginBottom: 10 },
  scale: { marginBottom: 20 },
  sentence: { lineHeight: 29 },
});
