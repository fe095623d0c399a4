import { AppServicesContainer } from '@/services/appServices';
import { useLogEvent } from './logEvent';
import { useRecord } from './record';
import type { AnalyticsSinks } from './sharedEvents';

/** The sinks of the shared events, for a component of a screen. */
export function useAnalyticsSinks(): AnalyticsSinks {
  const services = AppServicesContainer.useOptionalContainer()?.services;
  const trackEvent: AnalyticsSinks['trackEvent'] = async (...event) => services?.iterable.trackEvent(...event);
  return { ...useRecord(), logEvent: useLogEvent(), trackEvent };
}
