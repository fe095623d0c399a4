import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { ModalCard } from '@/design/ModalCard';
import { BodyF3, HeaderF7 } from '@/design/textStyles';
import { useToast } from '@/design/ToastProvider';
import { useMergeNavigation } from '@/navigation/hooks';
import { FeedbackBox, isTooLong } from './FeedbackBox';

function useFeedbackModal() {
  const [feedback, setFeedback] = useState('');
  const { goBack } = useMergeNavigation();
  const showToast = useToast();
  const onComplete = () => {
    goBack();
    setFeedback('');
    showToast('Feedback sent!');
  };
  return { feedback, setFeedback, canContinue: !!feedback && !isTooLong(feedback), onComplete };
}

/** Only shown in stories: it doesn't send anything yet. */
export function BHFeedbackModal() {
  const { feedback, setFeedback, canContinue, onComplete } = useFeedbackModal();
  return (
    <MKeyboardAvoidingView style={styles.screen}>
      <ModalCard hasCross aria-label="Feedback" color="colorBackgroundLiteCreamLite">
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <HeaderF7 style={styles.title}>Feedback</HeaderF7>
          <BodyF3>Tell us what you think of Joriva's new toolkit.</BodyF3>
          <FeedbackBox
            label="Feedback"
            placeholder="What are we doing well? What could we do differently to better meet your needs?"
            value={feedback}
            onChangeText={setFeedback}
          />
          <Button
            buttonText="Send feedback"
            fontSize={18}
            buttonDisabled={!canContinue}
            onPress={onComplete}
            style={styles.button}
          />
        </ScrollView>
      </ModalCard>
    </MKeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, justifyContent: 'center', padding: 20 },
  content: { gap: 16, padding: 24, paddingTop: 0 },
  title: { textAlign: 'left' },
  button: { alignSelf: 'center' },
});
