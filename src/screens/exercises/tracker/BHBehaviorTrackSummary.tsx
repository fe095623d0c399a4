import { StyleSheet, View } from 'react-native';
import { EmojiDrawing } from '@/design/EmojiArt';
import { BodyF3, HeaderF5 } from '@/design/textStyles';
import type { TBHEmojiChoice } from './answers';

type Props = { title?: string; text: readonly TBHEmojiChoice[] };

/** The answers to one question. */
export const BHBehaviorTrackSummary = ({ title, text }: Props) => (
  <View style={styles.group}>
    {title && <HeaderF5 style={styles.title}>{title}</HeaderF5>}
    {text.map(({ emoji, value, count }, index) => (
      <View key={index} style={styles.row}>
        <View style={styles.emoji}>
          <EmojiDrawing name={emoji} size={20} />
        </View>
        <BodyF3 style={styles.text}>{value}</BodyF3>
        {count !== undefined && <BodyF3 bold>{count}</BodyF3>}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { gap: 20, marginHorizontal: 32 },
  title: { textAlign: 'left' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  emoji: { width: 20, height: 20 },
  text: { flex: 1 },
});
