import { Keyboard, Pressable, StyleSheet, View, type TextInputProps } from 'react-native';
import { BlurView } from '@/design/BlurView';
import { Button, type ButtonProps } from '@/design/Button';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { ModalCard } from '@/design/ModalCard';
import { makeLook, Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';
import { useFeedback } from './FeedbackHooks';

const TITLE = 'We’re sorry to hear that! Tell us a bit more about what you would improve:';

export function FeedbackModal() {
  const { value, onChangeText, disabled, onPress } = useFeedback();
  return <Feedback input={{ value, onChangeText }} button={{ buttonDisabled: disabled, onPress }} />;
}

export const Feedback = ({ input, button }: { input: TextInputProps; button: ButtonProps }) => (
  <BlurView blurType="dark" reducedTransparencyFallbackColor="#565656" style={styles.screen}>
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.fill}>
      <MKeyboardAvoidingView accessible={false} style={[styles.fill, styles.centred]}>
        <ModalCard hasCross aria-label={TITLE} onAccessibilityEscape={Keyboard.dismiss}>
          <View style={styles.content}>
            <Text size={5} bold role="heading">
              {TITLE}
            </Text>
            <TextInput
              {...input}
              multiline
              numberOfLines={10}
              aria-label="Your feedback"
              placeholder="Enter text here"
              placeholderTextColor={theme.colorForegroundSlate}
              allowFontScaling={false}
              style={styles.input}
            />
            <Button
              {...button}
              buttonText="Submit"
              buttonType="Shadow"
              buttonBackgroundColor="colorBackgroundHighPeachTint"
              style={styles.button}
            />
          </View>
        </ModalCard>
      </MKeyboardAvoidingView>
    </Pressable>
  </BlurView>
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, padding: theme.sizeSpacer4 },
  fill: { flex: 1 },
  centred: { justifyContent: 'center' },
  content: { flexShrink: 1, marginTop: -theme.sizeSpacer4, padding: theme.sizeSpacer5, paddingTop: theme.sizeSpacer4 },
  input: {
    ...makeLook(3, false, { lineHeight: 26 }),
    flexShrink: 1, // shrinks when the keyboard needs room on small phones
    height: 260,
    marginTop: theme.sizeSpacer4,
    marginBottom: theme.sizeSpacer5,
    padding: theme.sizeSpacer4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorStaticGrey4,
    backgroundColor: theme.colorStaticWhite,
    textAlignVertical: 'top',
  },
  button: { alignSelf: 'center' },
});
