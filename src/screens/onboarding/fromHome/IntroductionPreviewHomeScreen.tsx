/*
 * Previews an introduction with its topic tags and publishes it from home. The body arrives as a
 * route parameter, the tags from useTopicForIntroduction, and the hook combines them for
 * useSubmitIntroduction. Pressing Publish runs through two wrappers, useOneAtATime outside and the
 * spinner inside, around the actual publishing. When that is done the member is taken home, or
 * told by a toast if they have moved to another screen.
 */
import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useTopicForIntroduction } from '@/cards/post/introductionTopics';
import { AuthTop } from '@/design/AuthTop';
import { Button } from '@/design/Button';
import { FormScreen } from '@/design/FormScreen';
import { useSpinner } from '@/design/spinner/useSpinner';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { useToast } from '@/design/ToastProvider';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { HomeStackEnum } from '@/navigation/routes';
import { IntroductionPreview } from '../introduction/IntroductionPreview';
import { CONSENT } from '../introduction/IntroductionPreviewScreen';
import { useSubmitIntroduction } from './useSubmitIntroduction';

function useIntroductionPreviewHome() {
  const { body = '' } = useParams<'IntroductionPreviewScreen'>();
  const topicsList = useTopicForIntroduction();
  const { navigate, isFocused } = useMergeNavigation();
  const { record } = useRecord();
  const { spinUntilDone } = useSpinner();
  const { run } = useOneAtATime();
  const showToast = useToast();
  const onSubmit = useSubmitIntroduction();

  // A failed submission rejects at the await, so neither the navigation nor the toast below is
  // reached and the rejection goes on to the spinner and run.
  const publish = async () => {
    await onSubmit(
      body,
      topicsList.topics.filter(({ id }) => topicsList.selected[id]),
    );
    // Focus is checked after the wait because the member may have left in the meantime; navigating
    // then would pull them away from where they are.
    if (isFocused()) navigate(HomeStackEnum.HomeScreen);
    else showToast('Your introduction has been posted');
  };
  return {
    body,
    topicsList,
    // The event is recorded inside run, under the same guard as the publishing, and before it, so
    // it is sent even if publishing fails. CONSENT is the text shared with the preview screen of
    // the onboarding.
    onAction: () =>
      run(async () => {
        record({ event_type: MirravelEvents.OnboardingShare, submittedText: CONSENT });
        await spinUntilDone(publish);
      }),
    // Doesn't touch the draft, so the text is still there when the member comes back to it.
    onCancel: () => navigate(HomeStackEnum.HomeScreen),
  };
}

/**
 * The same topicsList goes to the preview and to the hook's publish, so what is unselected in the
 * preview is left out of the tags sent.
 */
export function IntroductionPreviewHomeScreen() {
  const { body, topicsList, onAction, onCancel } = useIntroductionPreviewHome();
  return (
    <FormScreen color="colorBackgroundHighPeachTint">
      <AuthTop
        title="Post your introduction"
        text="Preview how your introduction will appear on the home screen. Tap  to unselect tags you don't want displayed publicly."
      />
      <View style={styles.content}>
        <IntroductionPreview body={body} topicsList={topicsList} />
        <Button
          buttonText="Publish"
          buttonType="Shadow"
          buttonBackgroundColor="colorBackgroundHighPeachTint"
          onPress={onAction}
          style={styles.button}
        />
        <TextLink size={3} alignment="center" onPress={onCancel}>
          Cancel
        </TextLink>
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  content: { gap: theme.sizeSpacer5, paddingHorizontal: theme.sizeSpacer5, paddingBottom: theme.sizeSpacer5 },
  button: { alignSelf: 'center' },
});
