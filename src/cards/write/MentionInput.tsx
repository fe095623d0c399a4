import { useMemo } from 'react';
import { StyleSheet, Text, View, type TextInputProps, type TextProps, type TextStyle } from 'react-native';
import { splitHighlightableTags } from '@/base/mentions';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';
import type { Tagging } from './useTag';

type Given = keyof Tagging['handlers'] | 'value' | 'multiline' | 'scrollEnabled' | 'allowFontScaling' | 'style';
type Props = Omit<TextInputProps, Given> & {
  tagging: Tagging;
  /** Font, line height and padding, for the field and the text behind it. */
  style: TextStyle;
  /** Tells the height of the text itself. */
  onTextLayout?: TextProps['onLayout'];
};

/**
 * A field that grows with its text and highlights mentions. A second, transparent text behind the field draws the
 * highlights, so both must have the same style, and neither may scroll by itself.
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
        textBreakStrategy="simple" // breaks lines as the field does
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
        isKept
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
  // Without this, browsers would draw the field below the highlights.
  field: { position: 'relative', textAlignVertical: 'top', outlineWidth: 0, outlineStyle: 'solid' },
});
