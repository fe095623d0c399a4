import { useMemo } from 'react';
import { StyleSheet, Text, View, type TextInputProps, type TextProps, type TextStyle } from 'react-native';
import { splitHighlightableTags } from '@/base/mentions';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';
import type { Tagging } from './useTag';

type Given = keyof Tagging['handlers'] | 'value' | 'multiline' | 'scrollEnabled' | 'allowFontScaling' | 'style';
type Props = Omit<TextInputProps, Given> & {
  tagging: Tagging;
  /** Font, line height, and the room around the letters. */
  style: TextStyle;
  /** Tells how high the text itself is. */
  onTextLayout?: TextProps['onLayout'];
};

/**
 * A field that grows with its text, and shows its mentions. They are drawn by a second, unseen text below the field, whose
 * letters lie exactly under those of the field: so both must have the same look, and neither may scroll by itself.
 */
export function MentionInput({ tagging, style, onTextLayout, ...rest }: Props) {
  const { inputRef, written, typed, handlers } = tagging;
  const { text, tags } = written;
  const word = typed?.word;
  const runs = useMemo(
    () => splitHighlightableTags(text, [...tags.map(({ content }) => content), word]),
    [text, tags, word],
  );
  return (
    <View>
      <Text
        aria-hidden
        allowFontScaling={false}
        textBreakStrategy="simple" // as fields break their lines
        onLayout={onTextLayout}
        style={[style, styles.highlight]}
      >
        {runs.map((run, index) => (
          <Text key={index} style={run.isHighlighted && styles.mention}>
            {run.text}
          </Text>
        ))}
      </Text>
      <TextInput
        {...rest}
        {...handlers}
        ref={inputRef}
        value={text}
        multiline
        scrollEnabled={false}
        allowFontScaling={false}
        style={[style, styles.field]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  highlight: { position: 'absolute', top: 0, left: 0, right: 0, minHeight: 0, color: theme.visibilityTransparent },
  mention: { backgroundColor: theme.colorStaticMidblueLite },
  // Without a position of its own, a browser would draw it below.
  field: { position: 'relative', textAlignVertical: 'top', outlineWidth: 0, outlineStyle: 'solid' },
});
