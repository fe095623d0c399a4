import { devtoolsScreens } from '@/devtools/screens';
import { appScreens } from '@/screens/app/screens';
import { authScreens } from '@/screens/auth/screens';
import { communityScreens } from '@/screens/community/screens';
import { exercisesScreens } from '@/screens/exercises/screens';
import { groupsScreens } from '@/screens/groups/screens';
import { homeScreens } from '@/screens/home/screens';
import { notificationsScreens } from '@/screens/notifications/screens';
import { onboardingScreens } from '@/screens/onboarding/screens';
import { postsScreens } from '@/screens/posts/screens';
import { profileScreens } from '@/screens/profile/screens';
import { resourcesScreens } from '@/screens/resources/screens';
import { searchScreens } from '@/screens/search/screens';
import { topicsScreens } from '@/screens/topics/screens';

/**
 * All screens that aren't needed at the start. They are one file for browsers: code shared by several such files would
 * load at the start.
 */
export const laterScreens = {
  ...appScreens,
  ...authScreens,
  ...communityScreens,
  ...devtoolsScreens,
  ...exercisesScreens,
  ...groupsScreens,
  ...homeScreens,
  ...notificationsScreens,
  ...onboardingScreens,
  ...postsScreens,
  ...profileScreens,
  ...resourcesScreens,
  ...searchScreens,
  ...topicsScreens,
};
