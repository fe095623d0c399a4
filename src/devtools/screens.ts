import type { ScreensOf } from '@/navigation/builtRoutes';
import { StatsigOverrideScreen } from './overrides/StatsigOverrideScreen';
import { PerformanceLogScreen } from './performanceLog/PerformanceLogScreen';

export const devtoolsScreens: ScreensOf<'devtools'> = {
  PerformanceLogScreen: () => PerformanceLogScreen,
  StatsigOverrideScreen: () => StatsigOverrideScreen,
};
