import { Platform } from 'react-native';
import { useStore } from 'react-redux';
import { MirravelEvents, type AnalyticsEvent } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { createDeepLink, type DeepLinkTarget } from '@/navigation/deepLinks';
import { share } from '@/platform/share';
import type { RootState } from '@/store/root';

type Facts = Omit<Extract<AnalyticsEvent, { event_type: 'share' }>, 'event_type' | 'button_name' | 'site_section'>;

/** Opens the system's share sheet with a link into the app. */
export function useShareLink() {
  const store = useStore<RootState>();
  const { record } = useRecord();
  return (target: DeepLinkTarget, { title, invitation }: { title: string; invitation: string }, facts: Facts) => {
    const { baseUrl } = store.getState().appLifecycle;
    if (!baseUrl) return;
    record({ event_type: MirravelEvents.Share, button_name: 'share', ...facts });
    const url = createDeepLink(baseUrl, target);
    // Android's share sheet ignores `url`: put it into the text.
    const message = Platform.OS === 'android' ? `${invitation} ${url}` : invitation;
    share({ title, message, url }).catch(() => {}); // cancelled, or there is no way to share
  };
}
