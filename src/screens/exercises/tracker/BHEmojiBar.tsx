import { StyleSheet, View } from 'react-native';
import { EmojiDrawing } from '@/design/EmojiArt';
import { HeaderF1 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { enumToSvg, enumToText } from './answers';

const MAX_EMOJIS = 5;

/** The answers so far. A box counts those that don't fit in; for a single one, its emoji takes the box's place. */
export function BHEmojiBar({ emojis }: { emojis: readonly string[] }) {
  const shown = emojis.length === MAX_EMOJIS + 1 ? emojis : emojis.slice(0, MAX_EMOJIS);
  const rest = emojis.length - shown.length;
  const names = emojis.map((answer) => enumToText(answer)[0]).filter(Boolean);
  return (
    <View accessible role="img" aria-label={`Your answers: ${names.join(', ')}`} style={styles.bar}>
      {shown.map((answer, index) => {
        const emoji = enumToSvg(answer);
        return emoji && <EmojiDrawing key={index} name={emoji} size={32} style={styles.emoji} />;
      })}
      {rest > 0 && (
        <View style={styles.more}>
          <HeaderF1 role="none">{`+ ${rest} more`}</HeaderF1>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: theme.sizeSpacer4,
    borderBottomWidth: 1,
    borderColor: theme.colorForegroundOchreTint,
  },
  emoji: { marginHorizontal: '2.5%' },
  more: {
    width: 65,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: theme.colorBackgroundLiteOchreLite,
  },
});
