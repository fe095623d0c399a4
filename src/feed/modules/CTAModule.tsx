import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { HPill } from '@/design/HPill';
import { HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import type { Band } from '../feedItems';

type Props = {
  text: string[];
  /** The button's text. */
  title: string;
  onPress: () => void;
  backgroundColor?: Band;
};

export const CTAModule = ({ text, title, onPress, backgroundColor = 'primary' }: Props) => (
  <View style={styles[backgroundColor]}>
    <HPill pillBackgroundColor="componentHalfPillBackgroundColorCtaModule">
      {text.map((line) => (
        <HeaderF5 key={line} role="none" style={styles.line}>
          {line}
        </HeaderF5>
      ))}
    </HPill>
    <Button
      buttonText={title}
      buttonSize="Small"
      buttonBackgroundColor="colorForegroundScarletTint"
      onPress={onPress}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  primary: { backgroundColor: theme.colorBackgroundPageCreamLite },
  alt: { backgroundColor: theme.colorBackgroundHighPeachTint },
  line: { marginBottom: 12, paddingHorizontal: theme.sizeSpacer4 },
  button: { alignSelf: 'center', marginTop: -20 }, // overlaps the edge of the pill
});
