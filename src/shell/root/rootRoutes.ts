import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { WebviewScreen } from '@/cards/webview/WebviewScreen';
import { profileNavBar } from '@/headers/factories';
import { HomeStackEnum, ModalStackEnum, ProfileStackEnum, RootSNEnum, SharedStackEnum } from '@/navigation/routes';
import { FeedbackModal } from '@/screens/app/feedback/FeedbackModal';
import { NoContentScreen } from '@/screens/app/noContent/NoContentScreen';
import { RatingModal } from '@/screens/app/rating/RatingModal';
import { TrackingScreen } from '@/screens/app/tracking/TrackingScreen';
import { UpdateModal } from '@/screens/app/update/UpdateModal';
import { NotificationsAlertScreen } from '@/screens/notifications/NotificationsAlertScreen';
import { TurnOnNotificationsModal } from '@/screens/notifications/TurnOnNotificationsModal';
import { LazyStorybookUIRoot } from '../storybook';
import { PlainPage } from './PlainPage';
import { Splash } from './Splash';
import { AuthStack, ChangeEmailScreen, ChangePasswordScreen, MainStack } from './stacks';

type RootRoute = { name: string; getComponent: () => ComponentType; options?: StackNavigationOptions };

const instant: StackNavigationOptions = { animation: 'none' };
const swipe: StackNavigationOptions = { gestureEnabled: true };
const header: StackNavigationOptions = { headerShown: true };
const form = (headerTitle: string): StackNavigationOptions => ({ ...header, header: profileNavBar, headerTitle });

/** The screens above the tabs. Their code runs when they first open. A plain page stands for those still to come. */
export const rootRoutes: RootRoute[] = [
  { name: RootSNEnum.SplashScreen, getComponent: () => Splash, options: instant },
  { name: RootSNEnum.AuthStack, getComponent: () => AuthStack, options: instant },
  { name: RootSNEnum.MainStack, getComponent: () => MainStack, options: instant },
  { name: ModalStackEnum.Storybook, getComponent: () => LazyStorybookUIRoot },
  { name: RootSNEnum.NewOnboardingStack, getComponent: () => MainStack }, // until onboarding is there
  { name: ModalStackEnum.MemberProfileScreen, getComponent: () => PlainPage, options: swipe },
  { name: ModalStackEnum.WebviewScreen, getComponent: () => WebviewScreen },
  { name: ModalStackEnum.PerformanceLogScreen, getComponent: () => PlainPage, options: header },
  { name: ModalStackEnum.NotificationsAlertScreen, getComponent: () => NotificationsAlertScreen, options: swipe },
  { name: HomeStackEnum.SearchScreen, getComponent: () => PlainPage },
  { name: SharedStackEnum.PickAGroupModal, getComponent: () => PlainPage },
  { name: SharedStackEnum.FilterModal, getComponent: () => PlainPage },
  { name: SharedStackEnum.RatingModal, getComponent: () => RatingModal, options: swipe },
  { name: SharedStackEnum.FeedbackModal, getComponent: () => FeedbackModal },
  { name: SharedStackEnum.IntroductionModal, getComponent: () => PlainPage, options: swipe },
  { name: SharedStackEnum.UpdateModal, getComponent: () => UpdateModal, options: swipe },
  { name: ModalStackEnum.TurnOnNotificationsModal, getComponent: () => TurnOnNotificationsModal, options: swipe },
  { name: SharedStackEnum.AllTopicsModal, getComponent: () => PlainPage, options: swipe },
  { name: SharedStackEnum.RestrictedModal, getComponent: () => PlainPage, options: swipe },
  { name: SharedStackEnum.MissYouModal, getComponent: () => PlainPage, options: swipe },
  { name: ModalStackEnum.TrackingScreen, getComponent: () => TrackingScreen },
  { name: ModalStackEnum.NoContentScreen, getComponent: () => NoContentScreen },
  { name: ModalStackEnum.ReportScreen, getComponent: () => PlainPage },
  { name: ModalStackEnum.ReportConfirmScreen, getComponent: () => PlainPage },
  { name: SharedStackEnum.CreateAPostScreen, getComponent: () => PlainPage },
  { name: SharedStackEnum.EditAPostScreen, getComponent: () => PlainPage },
  { name: ProfileStackEnum.NewRoleScreen, getComponent: () => PlainPage },
  { name: ProfileStackEnum.ChangeEmailScreen, getComponent: () => ChangeEmailScreen, options: form('Change email') },
  {
    name: ProfileStackEnum.ChangePasswordScreen,
    getComponent: () => ChangePasswordScreen,
    options: form('Change password'),
  },
  { name: ProfileStackEnum.PublicInformationScreen, getComponent: () => PlainPage },
  { name: ProfileStackEnum.TopicsYouFollowScreen, getComponent: () => PlainPage },
  { name: SharedStackEnum.IntroductionPreviewScreen, getComponent: () => PlainPage },
  { name: ModalStackEnum.StatsigOverrideScreen, getComponent: () => PlainPage, options: header },
  { name: SharedStackEnum.GroupScreen, getComponent: () => PlainPage },
  { name: ModalStackEnum.BehavioralHealthModals, getComponent: () => PlainPage },
];
