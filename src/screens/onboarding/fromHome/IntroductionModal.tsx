/*
 * Takes the introduction of a member who is already past the onboarding and hands it to the
 * preview screen. The text lives in the draft named by INTRODUCTION, which is also where the
 * failed-onboarding exit puts an unsent introduction and where publishing reads and drops it.
 * Typing therefore updates the draft, and the preview gets a copy as a route parameter.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useDraft } from '@/cards/write/useDraft';
import { useUser } from '@/data/user/currentUser';
import { AuthTop } from '@/design/AuthTop';
import { Button } from '@/design/Button';
import { FormScreen } from '@/design/FormScreen';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';
import { IntroductionInput, invitation } from '../introduction/IntroductionInput';
import { INTRODUCTION } from './useSubmitIntroduction';

/** Lets members introduce themselves after the onboarding. */
export function IntroductionModal() {
  // Since the text is in the draft rather than in component state, Cancel doesn't discard it.
  const { draft, change } = useDraft(INTRODUCTION);
  const { text, sameBefore } = draft;
  const { top } = useSafeAreaInsets();
  const createdById = useUser().user?.id ?? '';
  const { navigate, goBack } = useMergeNavigation();
  const { record } = useRecord();

  /** Keeps the note that a text was sent: the member may come back to that text. */
  const write = (written: string) => change({ text: written, sameBefore });
  // Passes the text untrimmed, although the button is enabled only when trimming leaves something.
  // Publishing drops the draft only if it still equals this body, so trimming here alone would
  // leave the draft behind.
  const onPress = () => {
    record({ event_type: MirravelEvents.IntroduceYourself, user_introduction: text });
    navigate(SharedStackEnum.IntroductionPreviewScreen, { body: text, createdById });
  };
  return (
    <FormScreen color="colorBackgroundHighPeachTint">
      <AuthTop {...invitation} titleMarginTop={top} />
      <View style={styles.form}>
        <IntroductionInput value={text} onChangeText={write} />
        <Button
          buttonText="Next"
          buttonType="Shadow"
          buttonBackgroundColor="colorBackgroundHighPeachTint"
          buttonDisabled={!text.trim()}
          onPress={onPress}
          style={styles.button}
        />
        <TextLink size={3} alignment="center" onPress={goBack}>
          Cancel
        </TextLink>
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  form: { gap: theme.sizeSpacer5, paddingHorizontal: theme.sizeSpacer5, paddingBottom: theme.sizeSpacer5 },
  button: { alignSelf: 'center' },
});
