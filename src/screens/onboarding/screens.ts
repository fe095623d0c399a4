import { IntroductionModal } from './fromHome/IntroductionModal';
import { IntroductionPreviewHomeScreen } from './fromHome/IntroductionPreviewHomeScreen';
import { NewOnboardingStack } from './OnboardingStack';
import { RoleScreen } from './role/RoleScreen';

export const onboardingScreens = {
  IntroductionModal: () => IntroductionModal,
  IntroductionPreviewScreen: () => IntroductionPreviewHomeScreen,
  NewRoleScreen: () => RoleScreen,
  RootSNEnum_NewOnboardingStack: () => NewOnboardingStack,
};
