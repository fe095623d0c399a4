import { stickyNavBarDefault } from '@/headers/factories';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { ProfilePage } from './ProfilePage';
import { PlainPage } from '../rootStack/PlainPage';
import { SharedStackScreens, toCome, under } from './sharedScreens';
import { makeTabStack, type TabScreen } from './tabStack';

/** New cards come in from the right edge. */
export const cardInterpolatorOptions = { animation: 'slide_from_right' } as const;

function featureToCome(title: string): TabScreen {
  const Page = () => <PlainPage title={title} />;
  return { getComponent: () => Page };
}

export const HomeStack = makeTabStack({
  section: 'home_screen',
  screens: {
    HomeScreen: { getComponent: () => HomeScreen, options: under(stickyNavBarDefault) },
    ...SharedStackScreens,
  },
  options: cardInterpolatorOptions,
});

export const CommunityStack = makeTabStack({
  section: 'community',
  screens: { CommunityScreen: featureToCome('Community'), ...SharedStackScreens },
  options: { ...cardInterpolatorOptions, presentation: 'transparentModal' },
});

export const ProfileStack = makeTabStack({
  section: 'profile',
  screens: {
    ProfileScreen: { getComponent: () => ProfilePage },
    SavedContentScreen: toCome,
    YourGroupsScreen: toCome,
    YourActivityScreen: toCome,
    YourProfileScreen: toCome,
    SettingsScreen: toCome,
    ManageAccountScreen: toCome,
    DeleteAccountScreen: toCome,
    ...SharedStackScreens,
  },
});

export const ResourcesStack = makeTabStack({
  section: 'resources',
  screens: {
    ResourcesScreen: featureToCome('Resources'),
    ResourceGuideScreen: toCome,
    BehaviorCoachScreen: toCome,
    PrintableDownloadsScreen: toCome,
  },
});

export const BehavioralHealthStack = makeTabStack({
  section: 'exercises',
  screens: {
    LandingPage: featureToCome('Exercises'),
    ManagingOutbursts: toCome,
    CalmingDown: toCome,
    UnderstandingBehavior: toCome,
    BehaviorTracker: toCome,
  },
});
