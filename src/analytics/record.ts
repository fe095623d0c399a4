import { useCallback } from 'react';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import type { AnalyticsEvent } from './events';
import { SiteSectionContainer } from './siteSection';

/** `record` reports an event, with the section of the app that the component is in. */
export function useRecord() {
  const site_section = SiteSectionContainer.useContainer();
  const recordEvent = useAnalyticsAction('recordEvent');
  const record = useCallback(
    (event: AnalyticsEvent) => recordEvent({ ...event, site_section }),
    [recordEvent, site_section],
  );
  return { record };
}
