/*
 * Sends screen views and events through one tracker that is started on first use. Both public
 * methods await the same stored promise, so calls made during start-up wait for that start instead
 * of beginning another.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppCloudConfigurations } from '@/services/configuration';
import { startTracker } from '@/services/snowplow';
import type { AnalyticsService } from '@/services/types';
import { getUniqueId } from './installId';

/** Sends events and screen views to the organisation's collector. */
export class MirravelAnalytics implements AnalyticsService {
  private _tracker?: ReturnType<typeof this.initTracker>;

  private tracker() {
    return (this._tracker ??= this.initTracker());
  }

  private async initTracker() {
    // Anything stored other than 'qa', including nothing at all, selects prod.
    const stack = (await AsyncStorage.getItem('graphql_environment')) === 'qa' ? 'qa' : 'prod';
    const { sendEvent } = await import('./handlers/handlers');
    const tracker = await startTracker(AppCloudConfigurations[stack].snowplowUrl, await getUniqueId());
    void tracker?.screen('root');
    // If no tracker comes back, that empty result is passed on, and the optional calls in the
    // methods below then do nothing.
    return tracker && { screen: tracker.screen, record: sendEvent.bind(undefined, tracker) };
  }

  async navigationStateChanged(routeName: string) {
    await (await this.tracker())?.screen(routeName);
  }

  async record(eventName: string, attributes: Record<string, unknown> = {}) {
    await (await this.tracker())?.record(eventName, attributes);
  }

  // `KivoAnalytics` adds these to each event.
  addGlobalAttribute() {}
  setLocation() {}
}
