import type { AppPipeline } from '@/store/root';
import { analyticsEpics } from './analytics';
import { appLifecycleEpics } from './appLifecycle';
import { authEpics } from './auth';
import { notificationEpics } from './notification';
import { newOnboardingEpics } from './onboarding';
import { performanceEpics } from './performance';

/** All side effects of the store. Each action goes through them in this order. */
export const RootEpic: AppPipeline[] = [
  ...analyticsEpics,
  ...appLifecycleEpics,
  ...authEpics,
  ...newOnboardingEpics,
  ...notificationEpics,
  ...performanceEpics,
];
