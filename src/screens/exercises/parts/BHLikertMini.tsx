import { StyleSheet, View } from 'react-native';
import { theme } from '@/design/theme';
import { points, TRACK } from './likert';

type Props = {
  /** From 1 to 5; other values mark nothing. */
  selection: number;
  totalWidth: number;
  /** Draws five dots, filled up to the value; otherwise one dot at the value. */
  includeCircles: boolean;
};

const DOT_SIZE = 10;

export function BHLikertMini({ selection, totalWidth, includeCircles }: Props) {
  const value = selection >= 1 ? Math.min(selection, 5) : undefined;
  const offset = value && ((value - 1) * (totalWidth - DOT_SIZE)) / 4;
  return (
    <View
      accessible
      role="img"
      aria-label={value ? `${Math.round(value * 10) / 10} out of 5` : 'No answer'}
      style={[styles.row, { width: totalWidth }]}
    >
      <View style={[styles.bar, { width: totalWidth }]} />
      {offset !== undefined && <View style={[styles.bar, styles.reached, { width: offset + 1 }]} />}
      {includeCircles
        ? points.map((point) => <View key={point} style={[styles.dot, value! >= point && styles.reached]} />)
        : offset !== undefined && <View style={[styles.dot, styles.reached, { marginLeft: offset }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: DOT_SIZE, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bar: { position: 'absolute', left: 0, height: 4, borderRadius: 2, backgroundColor: TRACK },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: TRACK },
  reached: { backgroundColor: theme.colorForegroundMidblueTint },
});
