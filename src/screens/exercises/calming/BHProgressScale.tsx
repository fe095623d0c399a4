import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { BodyF2, HeaderF4 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { points, TRACK } from '../parts/likert';

type Props = {
  /** From 1 to 5. */
  startValue: number;
  endValue: number;
  /** Of 1 and of 5. */
  rightLabel?: string;
  leftLabel?: string;
};

const placeOf = (value: number): `${number}%` => `${25 * (value - 1)}%`;

/** The intensity of a reaction before and after calming down. */
export function BHProgressScale({ startValue, endValue, rightLabel, leftLabel }: Props) {
  const rises = endValue > startValue;
  return (
    <View accessible role="img" aria-label={`From ${startValue} to ${endValue} out of 5`} style={styles.scale}>
      {rightLabel && leftLabel && (
        <View style={styles.row}>
          <BodyF2>{rightLabel}</BodyF2>
          <BodyF2>{leftLabel}</BodyF2>
        </View>
      )}
      <View style={[styles.row, styles.track]}>
        <View style={[styles.bar, styles.whole]} />
        {points.map((point) => (
          <View key={point} style={[styles.dot, point === startValue && styles.marked]} />
        ))}
        <View
          style={[
            styles.bar,
            styles.marked,
            { left: placeOf(Math.min(startValue, endValue)), width: placeOf(Math.abs(endValue - startValue) + 1) },
          ]}
        />
        {startValue !== endValue && (
          <View style={[styles.chevron, { left: placeOf(endValue) }, rises && styles.before]}>
            <Icon
              icon_style={rises ? 'right_chevron' : 'left_chevron'}
              width={17.5}
              height={29.75}
              tint={theme.colorBackgroundHighDarkblue}
            />
          </View>
        )}
      </View>
      <View style={styles.row}>
        {points.map((point) => (
          <View key={point} style={styles.slot}>
            <HeaderF4 role="none">{point === startValue || point === endValue ? point : ''}</HeaderF4>
          </View>
        ))}
      </View>
    </View>
  );
}

const DOT_SIZE = 10;
const CHEVRON_SIZE = 17.5;

const styles = StyleSheet.create({
  scale: { gap: theme.sizeSpacer2 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { height: 30, alignItems: 'center' },
  bar: { position: 'absolute', height: 4, borderRadius: 2 },
  whole: { left: 0, right: 0, backgroundColor: TRACK },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: TRACK },
  marked: { backgroundColor: theme.colorBackgroundHighDarkblue },
  chevron: { position: 'absolute' },
  before: { marginLeft: -CHEVRON_SIZE },
  slot: { width: DOT_SIZE, alignItems: 'center' },
});
