import { resourceNavBar, stickyNavBarDefault, stickyNavBarTertiary, under } from '@/headers/factories';
import type { MainTabSNEnum } from '@/navigation/routes';
import { HomeScreen } from '@/screens/home/HomeScreen';
import type { Tab } from './tabStack';

const cardInterpolatorOptions = { animation: 'slide_from_right' } as const;

export const tabs: Record<keyof typeof MainTabSNEnum, Tab> = {
  HomeStack: {
    section: 'home_screen',
    screens: {
      HomeScreen: { getComponent: () => HomeScreen, options: under(stickyNavBarDefault) },
    },
    options: cardInterpolatorOptions,
  },
  BehavioralHealthStack: {
    section: 'exercises',
    screens: {
      LandingPage: { options: under(stickyNavBarDefault) },
      SavedTips: { options: under(stickyNavBarDefault) },
      ManagingOutbursts: {},
      CalmingDown: {},
      UnderstandingBehavior: {},
      ParentingStyles: {},
      BehaviorTracker: {},
    },
  },
  CommunityStack: {
    section: 'community',
    screens: { CommunityScreen: { options: under(stickyNavBarDefault) } },
    options: { ...cardInterpolatorOptions, presentation: 'transparentModal' },
  },
  ResourcesStack: {
    section: 'resources',
    screens: {
      ResourcesScreen: { options: under(stickyNavBarDefault) },
      ResourceGuideScreen: { options: under(stickyNavBarDefault) },
      BehaviorCoachScreen: { options: { header: resourceNavBar, headerShown: true } },
      PrintableDownloadsScreen: { options: under(stickyNavBarDefault) },
      StartAConversationModal: {
        isCard: true,
        options: { presentation: 'transparentModal', animation: 'slide_from_bottom' },
      },
    },
  },
  ProfileStack: {
    section: 'profile',
    screens: {
      ProfileScreen: { options: under(stickyNavBarDefault) },
      SavedContentScreen: { options: under(stickyNavBarDefault) },
      YourGroupsScreen: { options: under(stickyNavBarDefault) },
      YourActivityScreen: { options: under(stickyNavBarDefault) },
      YourProfileScreen: { options: under(stickyNavBarTertiary) },
      SettingsScreen: { options: under(stickyNavBarTertiary) },
      ManageAccountScreen: { options: under(stickyNavBarTertiary) },
      DeleteAccountScreen: { options: under(stickyNavBarTertiary) },
    },
  },
};
