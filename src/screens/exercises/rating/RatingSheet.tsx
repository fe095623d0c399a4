import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/design/Button';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { ModalCard } from '@/design/ModalCard';
import { TextLink } from '@/design/TextLink';
import { BodyF3, HeaderF3, HeaderF7 } from '@/design/textStyles';
import { FeedbackBox } from './FeedbackBox';

type Props = { title: string; question?: string; footer?: ReactNode; children: ReactNode };

/** A sheet at the bottom of the screen, with a question. */
export function RatingSheet({ title, question, footer, children }: Props) {
  const paddingBottom = Math.max(40, useSafeAreaInsets().bottom + 8);
  return (
    <MKeyboardAvoidingView style={styles.screen}>
      <ModalCard aria-label={title} color="colorBackgroundLiteCreamLite" style={styles.sheet}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, { paddingBottom }]}>
          <HeaderF7>{title}</HeaderF7>
          {question && <BodyF3 style={styles.question}>{question}</BodyF3>}
          {children}
          {footer}
        </ScrollView>
      </ModalCard>
    </MKeyboardAvoidingView>
  );
}

export const TellUsMore = (props: { value: string; onChangeText: (text: string) => void }) => (
  <View>
    <View style={styles.label}>
      <HeaderF3>Tell us more!</HeaderF3>
      <BodyF3>(optional)</BodyF3>
    </View>
    <FeedbackBox
      {...props}
      label="Tell us more!"
      placeholder="Your feedback will help us to improve your experience."
    />
  </View>
);

type Action = { text: string; onPress: () => void };

/** The main button, with a link below it that closes the sheet. */
export const RatingButtons = ({
  disabled,
  loading,
  link,
  text,
  onPress,
}: Action & { disabled: boolean; loading?: boolean; link: Action }) => (
  <View style={styles.buttons}>
    <Button buttonText={text} fontSize={18} buttonDisabled={disabled} loading={loading} onPress={onPress} />
    <TextLink size={3} role="button" alignment="center" onPress={link.onPress}>
      {link.text}
    </TextLink>
  </View>
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', paddingTop: 64 },
  sheet: { borderRadius: 0, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  content: { gap: 24, paddingTop: 32, paddingHorizontal: 24 },
  question: { textAlign: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 8 },
  buttons: { alignItems: 'center', gap: 20 },
});
