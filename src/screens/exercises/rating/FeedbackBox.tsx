import { StyleSheet, View } from 'react-native';
import { makeLook } from '@/design/Text';
import { BodyF1 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';

const LONGEST = 1000;
export const isTooLong = (text: string) => text.length > LONGEST;

type Props = { label: string; placeholder: string; value: string; onChangeText: (text: string) => void };

/** A field for longer thoughts. It never cuts off what is typed, but tells when it is too much to be sent. */
export const FeedbackBox = ({ label, value, ...rest }: Props) => (
  <>
    <TextInput
      {...rest}
      value={value}
      multiline
      numberOfLines={5}
      aria-label={label}
      placeholderTextColor={theme.colorForegroundSlate}
      allowFontScaling={false}
      style={styles.field}
    />
    <View style={styles.counter}>
      <BodyF1 style={{ color: isTooLong(value) ? theme.colorFeaturesError : theme.colorForegroundSlate }}>
        {value.length}
      </BodyF1>
      <BodyF1 style={styles.most}>{` / ${LONGEST}`}</BodyF1>
    </View>
  </>
);

const styles = StyleSheet.create({
  field: {
    ...makeLook(3, false),
    minHeight: 130,
    padding: theme.sizeSpacer3,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorStaticGrey4,
    backgroundColor: theme.colorStaticWhite,
    textAlignVertical: 'top',
  },
  counter: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 4 },
  most: { color: theme.colorForegroundSlate },
});
