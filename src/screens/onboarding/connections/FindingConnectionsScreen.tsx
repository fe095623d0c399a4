/*
 * Submits the collected onboarding answers as soon as it is shown, and waits with a spinner until
 * the store reports success or failure. Success arrives as a higher isFinalizedCount and leads to
 * the next step; failure swaps the spinner for a retry button and links. Those links either reopen
 * an earlier step with the answers or, for a member whose onboarding is already complete, leave
 * for the main stack. The back button does nothing throughout.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDraft } from '@/cards/write/useDraft';
import { useUser } from '@/data/user/currentUser';
import { Button } from '@/design/Button';
import { InlineSpinner } from '@/design/InlineSpinner';
import { Safe } from '@/design/layout';
import { SpokenText } from '@/design/Spoken';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { WelcomeBackground } from '@/design/WelcomeBackground';
import { useBackButton } from '@/headers/useBackButton';
import { OnboardingStackEnum, RootSNEnum } from '@/navigation/routes';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { useASelector } from '@/store/useASelector';
import { INTRODUCTION } from '../fromHome/useSubmitIntroduction';
import { reopenStep, useStep } from '../steps';

/**
 * Separate constants let open() below restrict its step to exactly these two through typeof.
 */
const { IdentificationScreen, IntroductionOnboardingScreen } = OnboardingStackEnum;

/** For the back button: the answers have been sent, so there is no way back. */
export const stay = () => {};
/**
 * A reset rather than a navigate: the main stack becomes the sole route, so going back can't lead
 * into the onboarding again.
 */
export const leave = CommonActions.reset({ index: 0, routes: [{ name: RootSNEnum.MainStack }] });

function useFindingConnections() {
  const answers = useASelector(({ newOnboarding }) => newOnboarding);
  const { isFinalizedCount, hasFailed, introduction } = answers;
  // The initial value of useState is taken at mount and stays put while the store's count moves
  // on, which gives the effect below a fixed point to compare with.
  const [countAtStart] = useState(isFinalizedCount);
  const finalize = useOnboardingAction('finalizeOnboarding');
  const reopen = useOnboardingAction('reopen');
  const reset = useOnboardingAction('reset');
  const { change } = useDraft(INTRODUCTION);
  const { dispatch } = useNavigation();
  const isIn = useUser().user?.is_onboarding_complete;
  const { goOn } = useStep();
  useBackButton(stay);

  useLayoutEffect(() => finalize(), [finalize]); // a layout effect, so that an earlier failure doesn't show first
  useEffect(() => {
    // Compares with the count at mount, so a success from an earlier visit doesn't count: starting
    // at 2, the screen goes on when the count reaches 3.
    if (isFinalizedCount === countAtStart + 1) goOn();
  }, [isFinalizedCount, countAtStart, goOn]);

  /** The introduction waits at home, where members can publish one. The server may have it, if an answer got lost. */
  const goHome = () => {
    // The empty array matters. It is truthy, so useSubmitIntroduction later takes the text as
    // possibly sent before and passes that on to the mutation. A blank introduction leaves the
    // draft as it was.
    if (introduction?.trim()) change({ text: introduction, sameBefore: [] });
    dispatch(leave);
    reset();
  };
  const open = (text: string, step: typeof IntroductionOnboardingScreen | typeof IdentificationScreen) => ({
    text,
    onPress() {
      // Comes before the navigation, so the store is reopened by the time the earlier step shows.
      // reopenStep gets the answers of this render, not whatever reopen() leaves in the store.
      reopen();
      dispatch(reopenStep(step, answers));
    },
  });
  return {
    hasFailed,
    // Wrapped so that an argument passed by the button's onPress doesn't reach finalize.
    tryAgain: () => finalize(),
    /** The server may refuse the text or an answer. Those whom it lets in already can leave. */
    otherWays: [
      ...(introduction?.trim() ? [open('Change my introduction', IntroductionOnboardingScreen)] : []),
      isIn ? { text: 'Continue to Joriva', onPress: goHome } : open('Change my answers', IdentificationScreen),
    ],
  };
}

/**
 * Shows either the failure or the waiting view, by hasFailed alone. There are at most two links,
 * with different texts, so the text can serve as the key.
 */
export function FindingConnectionsScreen() {
  const { hasFailed, tryAgain, otherWays } = useFindingConnections();
  return (
    <Safe style={styles.page}>
      <WelcomeBackground />
      {hasFailed ? (
        <>
          <SpokenText role="heading" size={8} bold alignment="center">
            We couldn’t finish
          </SpokenText>
          <Text size={4} alignment="center">
            Your answers are still here. Please check your connection and try again.
          </Text>
          <Button
            buttonText="Try again"
            buttonType="Shadow"
            buttonBackgroundColor="colorBackgroundPageCreamLite"
            onPress={tryAgain}
          />
          {otherWays.map(({ text, onPress }) => (
            <TextLink key={text} size={3} onPress={onPress}>
              {text}
            </TextLink>
          ))}
        </>
      ) : (
        <>
          <View style={styles.spinner}>
            <InlineSpinner show size={LOGO_SIZE} debugName="Finding Connections" />
          </View>
          <Text role="heading" size={8} bold alignment="center">
            Finding connections
          </Text>
          <Text size={4} alignment="center">
            Please wait. We’re using the information you shared to connect you to discussion groups, experts, and other
            resources.
          </Text>
        </>
      )}
    </Safe>
  );
}

/**
 * Sizes both the spinner and the box around it, so change it here to keep the two equal.
 */
const LOGO_SIZE = 118;

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer5,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  spinner: { height: LOGO_SIZE },
});
