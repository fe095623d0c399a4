import { StyleSheet, type TextProps } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

type Props = Pick<TextProps, 'style'> & { text: string; maxCharaters: number };

/** How many of the allowed characters are used. */
export const CounterLimit = ({ text: { length }, maxCharaters, style }: Props) => (
  <Text size={1} aria-label={`${length} words out of ${maxCharaters}`} style={[styles.count, style]}>
    <Text size={1} style={length > maxCharaters ? styles.tooLong : styles.count}>
      {length}
    </Text>
    {` / ${maxCharaters}`}
  </Text>
);

const styles = StyleSheet.create({
  count: { textAlign: 'right', color: theme.colorForegroundSlate },
  tooLong: { color: theme.colorFeaturesError },
});
