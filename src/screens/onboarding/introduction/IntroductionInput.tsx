import { StyleSheet, type TextInputProps } from 'react-native';
import { makeLook } from '@/design/Text';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';

/** The texts above the field, the same in onboarding and later. */
export const invitation = {
  title: 'Introduce yourself!',
  text: "Share a little more about yourself, why you're here, and what you hope to get out of this community.",
  accessibilityHint: 'Onboarding step two of four',
};

const PLACEHOLDER = 'Add your intro here...';

export const IntroductionInput = (props: Pick<TextInputProps, 'value' | 'onChangeText'>) => (
  <TextInput
    {...props}
    multiline
    scrollEnabled={false}
    aria-label="Your introduction"
    placeholder={PLACEHOLDER}
    placeholderTextColor={theme.colorForegroundSlate}
    allowFontScaling={false}
    style={styles.input}
  />
);

const styles = StyleSheet.create({
  input: {
    ...makeLook(2, false, { lineHeight: 22 }),
    minHeight: 308,
    padding: theme.sizeSpacer4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorStaticGrey4,
    backgroundColor: theme.colorStaticWhite,
    textAlignVertical: 'top',
  },
});
