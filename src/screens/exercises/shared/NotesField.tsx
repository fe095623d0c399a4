import { StyleSheet, View } from 'react-native';
import { makeLook } from '@/design/Text';
import { BodyF1 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';

type Props = {
  label: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /** How many characters can be sent. */
  limit: number;
  height: number;
  isKept?: boolean;
};

/**
 * A large text field. It accepts longer texts than can be sent and shows that they are too long, instead of cutting
 * them.
 */
export const NotesField = ({ label, value, limit, height, ...rest }: Props) => (
  <View>
    <TextInput
      {...rest}
      value={value}
      multiline
      scrollEnabled={false} // or iPhones leave it behind the keyboard
      aria-label={label}
      placeholderTextColor={theme.colorForegroundSlate}
      allowFontScaling={false}
      style={[styles.field, { minHeight: height }]}
    />
    <View style={styles.counter}>
      <BodyF1 style={value.length > limit ? styles.tooMuch : styles.count}>{value.length}</BodyF1>
      <BodyF1 style={styles.count}>{` / ${limit}`}</BodyF1>
    </View>
  </View>
);

const styles = StyleSheet.create({
  field: {
    ...makeLook(3, false),
    padding: theme.sizeSpacer3,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorStaticGrey4,
    backgroundColor: theme.colorStaticWhite,
    textAlignVertical: 'top',
  },
  counter: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 4 },
  count: { color: theme.colorForegroundSlate },
  tooMuch: { color: theme.colorFeaturesError },
});
