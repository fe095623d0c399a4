import type { TextProps } from 'react-native';
import { StyleSheet } from 'react-native';
import { Text } from './Text';
import { theme } from './theme';

type Props = Pick<TextProps, 'style'> & { text: string; maxCharaters: number };

/** How many of the allowed characters are used. */
export const CounterLimit = ({ text, maxCharaters, style }: Props) => (
  <Text size={1} aria-label={`${text.length} characters out of ${maxCharaters}`} style={[styles.line, style]}>
    <Text size={1} style={text.length > maxCharaters ? styles.over : styles.line}>
      {text.length}
    </Text>
    {` / ${maxCharaters}`}
  </Text>
);

const styles = StyleSheet.create({
  line: { textAlign: 'right', color: theme.colorForegroundSlate },
  over: { color: theme.colorFeaturesError },
});
