import { StatsigOverrideScreen } from './overrides/StatsigOverrideScreen';
import { PerformanceLogScreen } from './performanceLog/PerformanceLogScreen';

export const devtoolsScreens = {
  PerformanceLogScreen: () => PerformanceLogScreen,
  StatsigOverrideScreen: () => StatsigOverrideScreen,
};
