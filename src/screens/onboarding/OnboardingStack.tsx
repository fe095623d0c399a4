import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SiteSectionContainer } from '@/analytics/siteSection';
import { BarButton } from '@/headers/BarButton';
import { BarRow } from '@/headers/BarRow';
import { makeStack } from '@/navigation/makeStack';
import { useASelector } from '@/store/useASelector';
import { ChallengesMeOrChildScreen } from './challenges/ChallengesMeOrChildScreen';
import { StudentChallengesScreen } from './challenges/StudentChallengesScreen';
import { FindingConnectionsScreen } from './connections/FindingConnectionsScreen';
import { SuccessfulConnectionsScreen } from './connections/SuccessfulConnectionsScreen';
import { CommunityGuidelinesScreen } from './guidelines/CommunityGuidelinesScreen';
import { IdentificationScreen } from './identification/IdentificationScreen';
import { IEPScreen } from './IEPScreen';
import { TopicsSelectionScreen } from './interests/TopicsSelectionScreen';
import { IntroductionPreviewScreen } from './introduction/IntroductionPreviewScreen';
import { OnboardingIntroductionScreen } from './introduction/OnboardingIntroductionScreen';
import { ConnectedNotificationsScreen } from './notifications/ConnectedNotificationsScreen';
import { OnboardingProfileScreen } from './profile/OnboardingProfileScreen';
import { OnboardingWelcomeScreen } from './welcome/OnboardingWelcomeScreen';
import { WhyYoureHereScreen } from './WhyYoureHereScreen';

/** Just as high without its button, so that the titles of all steps stand in the same place. */
function OnboardingNavHeader({ hasBack = true }: { hasBack?: boolean }) {
  const { goBack } = useNavigation();
  return (
    <BarRow>
      <View style={styles.button}>{hasBack && <BarButton icon="back_arrow" onPress={goBack} />}</View>
    </BarRow>
  );
}

const styles = StyleSheet.create({ button: { height: 44 } });

const noHeader = { headerShown: false };
const noWayBack = { ...noHeader, gestureEnabled: false };
const bare = { header: () => <OnboardingNavHeader hasBack={false} /> };

const Steps = makeStack(
  {
    OnboardingStackEnum_LandingScreen: { getComponent: () => OnboardingWelcomeScreen, options: noHeader },
    OnboardingStackEnum_OnboardingProfileScreen: { getComponent: () => OnboardingProfileScreen },
    OnboardingStackEnum_IdentificationScreen: { getComponent: () => IdentificationScreen, options: bare },
    OnboardingStackEnum_TellUs: { getComponent: () => WhyYoureHereScreen },
    OnboardingStackEnum_ChallengesMeOrChild: { getComponent: () => ChallengesMeOrChildScreen },
    OnboardingStackEnum_IEPFiveOhFour: { getComponent: () => IEPScreen },
    OnboardingStackEnum_TopicsSelectionScreen: { getComponent: () => TopicsSelectionScreen },
    OnboardingStackEnum_StudentChallenges: { getComponent: () => StudentChallengesScreen },
    OnboardingStackEnum_IntroductionOnboardingScreen: { getComponent: () => OnboardingIntroductionScreen },
    OnboardingStackEnum_IntroductionPreviewOnboardingScreen: { getComponent: () => IntroductionPreviewScreen },
    OnboardingStackEnum_ConnectedF1DScreen: { getComponent: () => ConnectedNotificationsScreen },
    FindingConnectionsScreen: { getComponent: () => FindingConnectionsScreen, options: noWayBack },
    SuccessfulConnectionsScreen: {
      getComponent: () => SuccessfulConnectionsScreen,
      options: { ...bare, gestureEnabled: false },
    },
    OnboardingStackEnum_CommunityGuidelinesScreen: { getComponent: () => CommunityGuidelinesScreen, options: noHeader },
  },
  { headerShown: true, header: () => <OnboardingNavHeader /> },
);

/** Shown once to new members, before the app itself. If an earlier run could not save the answers, it begins there. */
export function NewOnboardingStack() {
  const isSaving = useASelector(({ newOnboarding }) => newOnboarding.isUnfinished && !newOnboarding.isReopened);
  return (
    <SiteSectionContainer.Provider initialState="onboarding">
      <Steps first={isSaving ? 'FindingConnectionsScreen' : undefined} />
    </SiteSectionContainer.Provider>
  );
}
