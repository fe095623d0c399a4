import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { profileNavBar } from '@/headers/factories';
import { HomeStackEnum, ModalStackEnum, ProfileStackEnum, RootSNEnum, SharedStackEnum } from '@/navigation/routes';
import { NoContentScreen } from '@/screens/app/noContent/NoContentScreen';
import { later } from '../lazyScreen';
import { LazyStorybookUIRoot } from '../storybook';
import { PlainPage } from './PlainPage';
import { Splash } from './Splash';
import { MainStack } from './MainStack';

type RootRoute = { name: string; getComponent: () => ComponentType; options?: StackNavigationOptions };

const instant: StackNavigationOptions = { animation: 'none' };
const swipe: StackNavigationOptions = { gestureEnabled: true };
const header: StackNavigationOptions = { headerShown: true };
const form = (headerTitle: string): StackNavigationOptions => ({ ...header, header: profileNavBar, headerTitle });

/** A card over the page below, which nothing hides while the card loads. */
const card = (name: Parameters<typeof later>[0]) => later(name, () => null);

/** The screens above the tabs. Their code runs when they first open. A plain page stands for those still to come. */
export const rootRoutes: RootRoute[] = [
  { name: RootSNEnum.SplashScreen, getComponent: () => Splash, options: instant },
  { name: RootSNEnum.AuthStack, getComponent: later('AuthStack'), options: instant },
  { name: RootSNEnum.MainStack, getComponent: () => MainStack, options: instant },
  { name: ModalStackEnum.Storybook, getComponent: () => LazyStorybookUIRoot },
  { name: RootSNEnum.NewOnboardingStack, getComponent: () => MainStack }, // until onboarding is there
  { name: ModalStackEnum.MemberProfileScreen, getComponent: () => PlainPage, options: swipe },
  { name: ModalStackEnum.WebviewScreen, getComponent: later('WebviewScreen') },
  { name: ModalStackEnum.PerformanceLogScreen, getComponent: () => PlainPage, options: header },
  { name: ModalStackEnum.NotificationsAlertScreen, getComponent: card('NotificationsAlertScreen'), options: swipe },
  { name: HomeStackEnum.SearchScreen, getComponent: () => PlainPage },
  { name: SharedStackEnum.PickAGroupModal, getComponent: () => PlainPage },
  { name: SharedStackEnum.FilterModal, getComponent: () => PlainPage },
  { name: SharedStackEnum.RatingModal, getComponent: card('RatingModal'), options: swipe },
  { name: SharedStackEnum.FeedbackModal, getComponent: card('FeedbackModal') },
  { name: SharedStackEnum.IntroductionModal, getComponent: () => PlainPage, options: swipe },
  { name: SharedStackEnum.UpdateModal, getComponent: card('UpdateModal'), options: swipe },
  { name: ModalStackEnum.TurnOnNotificationsModal, getComponent: card('TurnOnNotificationsModal'), options: swipe },
  { name: SharedStackEnum.AllTopicsModal, getComponent: () => PlainPage, options: swipe },
  { name: SharedStackEnum.RestrictedModal, getComponent: () => PlainPage, options: swipe },
  { name: SharedStackEnum.MissYouModal, getComponent: () => PlainPage, options: swipe },
  { name: ModalStackEnum.TrackingScreen, getComponent: card('TrackingScreen') },
  { name: ModalStackEnum.NoContentScreen, getComponent: () => NoContentScreen },
  { name: ModalStackEnum.ReportScreen, getComponent: () => PlainPage },
  { name: ModalStackEnum.ReportConfirmScreen, getComponent: () => PlainPage },
  { name: SharedStackEnum.CreateAPostScreen, getComponent: () => PlainPage },
  { name: SharedStackEnum.EditAPostScreen, getComponent: () => PlainPage },
  { name: ProfileStackEnum.NewRoleScreen, getComponent: () => PlainPage },
  { name: ProfileStackEnum.ChangeEmailScreen, getComponent: later('ChangeEmailScreen'), options: form('Change email') },
  {
    name: ProfileStackEnum.ChangePasswordScreen,
    getComponent: later('ChangePasswordScreen'),
    options: form('Change password'),
  },
  { name: ProfileStackEnum.PublicInformationScreen, getComponent: () => PlainPage },
  { name: ProfileStackEnum.TopicsYouFollowScreen, getComponent: () => PlainPage },
  { name: SharedStackEnum.IntroductionPreviewScreen, getComponent: () => PlainPage },
  { name: ModalStackEnum.StatsigOverrideScreen, getComponent: () => PlainPage, options: header },
  { name: SharedStackEnum.GroupScreen, getComponent: () => PlainPage },
  { name: ModalStackEnum.BehavioralHealthModals, getComponent: () => PlainPage },
];
