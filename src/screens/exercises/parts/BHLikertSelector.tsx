import { StyleSheet, View } from 'react-native';
import { BodyF4, HeaderF2 } from '@/design/textStyles';
import { boxShadow } from '@/design/boxShadow';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { points, TRACK } from './likert';

type Props = {
  /** From 1 to 5; other values mean that nothing is chosen yet. */
  selected?: number;
  onChange: (point: number) => void;
  /** The meaning of 1; `rightText` is that of 5. */
  leftText: string;
  rightText: string;
};

/** The points up to the chosen one are blue, and the chosen one is big. Before a choice, the first one is big. */
function resetSelections(selected?: number) {
  const chosen = points.find((point) => point === selected);
  return points.map((point) => ({ isBig: point === (chosen ?? 1), isBlue: point <= (chosen ?? 0) }));
}

export function BHLikertSelector({ selected, onChange, leftText, rightText }: Props) {
  const states = resetSelections(selected);
  const ends: Record<number, string> = { 1: `, ${leftText}`, 5: `, ${rightText}` };
  return (
    <View style={styles.scale}>
      <View aria-hidden style={styles.ends}>
        <HeaderF2 role="none" style={styles.end}>
          {leftText}
        </HeaderF2>
        <HeaderF2 role="none" style={[styles.end, styles.right]}>
          {rightText}
        </HeaderF2>
      </View>
      <View role="radiogroup" aria-label={`${leftText} to ${rightText}`} style={styles.points}>
        <View style={styles.bars}>
          {states.slice(1).map(({ isBlue }, index) => (
            <View key={index} style={[styles.bar, isBlue && styles.blue]} />
          ))}
        </View>
        {states.map(({ isBig, isBlue }, index) => (
          <Touchable
            key={index}
            role="radio"
            aria-label={`${index + 1}${ends[index + 1] ?? ''}`}
            aria-checked={isBig && isBlue}
            hitSlop={8}
            onPress={() => onChange(index + 1)}
            style={styles.point}
          >
            <View style={styles.slot}>
              <View
                style={[styles.circle, isBlue && styles.blue, isBig && styles.big, isBig && isBlue && styles.chosen]}
              />
            </View>
            <BodyF4 bold={isBig && isBlue}>{index + 1}</BodyF4>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const SLOT = 40;

const styles = StyleSheet.create({
  scale: { width: '100%', gap: theme.sizeSpacer2, backgroundColor: theme.colorBackgroundLiteCreamLite },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.sizeSpacer4, marginHorizontal: 32 },
  end: { flexShrink: 1 },
  right: { textAlign: 'right' },
  points: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 22 },
  bars: { position: 'absolute', top: SLOT / 2 - 2, left: SLOT / 2, right: SLOT / 2, height: 4, flexDirection: 'row' },
  bar: { flex: 1, backgroundColor: TRACK },
  point: { width: SLOT, alignItems: 'center', gap: theme.sizeSpacer1 },
  slot: { height: SLOT, justifyContent: 'center' },
  circle: { width: 20, height: 20, borderRadius: SLOT / 2, backgroundColor: TRACK },
  blue: { backgroundColor: theme.colorForegroundMidblueTint },
  big: {
    width: SLOT,
    height: SLOT,
    borderWidth: 4,
    borderColor: theme.colorForegroundGrey4,
    boxShadow: boxShadow(0, 8, 32, theme.colorStaticBlack, 0.15),
  },
  chosen: { borderColor: theme.colorForegroundMidblue },
});
