/** The other client wraps this one for phones. */
export { LogLevel, StatsigClient } from '@statsig/js-client';
