export { LogLevel, StatsigClientExpo as StatsigClient } from '@statsig/expo-bindings';
