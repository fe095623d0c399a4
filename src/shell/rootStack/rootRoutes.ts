import type { StackNavigationOptions } from '@react-navigation/stack';
import {
  createAPostNavBar,
  profileNavBar,
  searchNavBar,
  simpleNavBar,
  stickyNavBarDefault,
  under,
} from '@/headers/factories';
import { NoContentScreen } from '@/screens/app/noContent/NoContentScreen';
import type { PlacedScreens } from '../screens';
import { LazyStorybookUIRoot } from '../storybook';
import { MainTabs } from '../tabs/MainTabs';
import { Splash } from './Splash';

const instant: StackNavigationOptions = { animation: 'none' };
const swipe: StackNavigationOptions = { gestureEnabled: true };
const header: StackNavigationOptions = { headerShown: true };
// Detaches the screens below, which would otherwise redraw with every letter typed.
const composer: StackNavigationOptions = { ...header, header: createAPostNavBar, detachPreviousScreen: true };
const form = (headerTitle: string): StackNavigationOptions => ({ ...header, header: profileNavBar, headerTitle });

/** The screens above the tabs. */
export const rootScreens: PlacedScreens = {
  SplashScreen: { getComponent: () => Splash, options: instant },
  AuthStack: { options: instant },
  MainStack: { getComponent: () => MainTabs, options: instant },
  Storybook: { getComponent: () => LazyStorybookUIRoot },
  RootSNEnum_NewOnboardingStack: {},
  MemberProfileScreen: { isCard: true, options: swipe },
  WebviewScreen: {},
  PerformanceLogScreen: { options: header },
  NotificationsAlertScreen: { isCard: true, options: swipe },
  SearchScreen: { options: { ...header, header: searchNavBar } },
  PickAGroupModal: { isCard: true },
  FilterModal: { isCard: true },
  RatingModal: { isCard: true, options: swipe },
  FeedbackModal: { isCard: true },
  IntroductionModal: { options: swipe },
  UpdateModal: { isCard: true, options: swipe },
  TurnOnNotificationsModal: { isCard: true, options: swipe },
  AllTopicsModal: { isCard: true, options: swipe },
  RestrictedModal: { isCard: true, options: swipe },
  MissYouModal: { isCard: true, options: swipe },
  TrackingScreen: { isCard: true },
  NoContentScreen: { getComponent: () => NoContentScreen, options: { ...header, header: simpleNavBar } },
  ReportScreen: { isCard: true },
  ReportConfirmScreen: { isCard: true },
  CreateAPostScreen: { options: composer },
  EditAPostScreen: { options: composer },
  NewRoleScreen: { options: form('Role') },
  ChangeEmailScreen: { options: form('Change email') },
  ChangePasswordScreen: { options: form('Change password') },
  PublicInformationScreen: { options: form('Public information') },
  TopicsYouFollowScreen: { options: form('Topics you follow') },
  IntroductionPreviewScreen: { options: { ...header, header: simpleNavBar } },
  StatsigOverrideScreen: { options: header },
  GroupScreen: { options: under(stickyNavBarDefault) },
  BehavioralHealthModals: { isCard: true },
};
