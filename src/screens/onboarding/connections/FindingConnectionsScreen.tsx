import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { InlineSpinner } from '@/design/InlineSpinner';
import { Safe } from '@/design/layout';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { WelcomeBackground } from '@/design/WelcomeBackground';
import { useBackButton } from '@/headers/useBackButton';
import { useMergeNavigation } from '@/navigation/hooks';
import { OnboardingStackEnum } from '@/navigation/routes';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { useASelector } from '@/store/useASelector';
import { useStep } from '../steps';

/** For the back button: the answers have been sent, so there is no way back. */
export const stay = () => {};

function useFindingConnections() {
  const { isFinalizedCount, hasFailed, introduction } = useASelector(({ newOnboarding }) => newOnboarding);
  const [countAtStart] = useState(isFinalizedCount);
  const finalize = useOnboardingAction('finalizeOnboarding');
  const { navigate } = useMergeNavigation();
  const { goOn } = useStep();
  useBackButton(stay);

  useLayoutEffect(() => finalize(), [finalize]); // a layout effect, so that an earlier failure doesn't show first
  useEffect(() => {
    if (isFinalizedCount === countAtStart + 1) goOn();
  }, [isFinalizedCount, countAtStart, goOn]);

  return {
    hasFailed,
    tryAgain: () => finalize(),
    /** Offered after a failure, since the server may have refused this text. */
    changeIntroduction: introduction?.trim()
      ? () => navigate(OnboardingStackEnum.IntroductionOnboardingScreen)
      : undefined,
  };
}

export function FindingConnectionsScreen() {
  const { hasFailed, tryAgain, changeIntroduction } = useFindingConnections();
  return (
    <Safe style={styles.page}>
      <WelcomeBackground />
      {hasFailed ? (
        <>
          <Text role="alert" size={8} bold alignment="center">
            We couldn’t finish
          </Text>
          <Text size={4} alignment="center">
            Your answers are still here. Please check your connection and try again.
          </Text>
          <Button
            buttonText="Try again"
            buttonType="Shadow"
            buttonBackgroundColor="colorBackgroundPageCreamLite"
            onPress={tryAgain}
          />
          {changeIntroduction && (
            <TextLink size={3} onPress={changeIntroduction}>
              Change my introduction
            </TextLink>
          )}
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
