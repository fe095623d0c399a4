import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppCloudConfigurations } from '@/services/configuration';
import { startTracker, type Tracker } from '@/services/snowplow';
import type { AnalyticsService } from '@/services/types';
import { getUniqueId } from './installId';

/** Sends events and screen views to the organisation's collector. */
export class MirravelAnalytics implements AnalyticsService {
  private _tracker?: Promise<Tracker | undefined>;

  private tracker() {
    return (this._tracker ??= this.initTracker());
  }

  private async initTracker() {
    const stack = (await AsyncStorage.getItem('graphql_environment')) === 'qa' ? 'qa' : 'prod';
    const tracker = await startTracker(AppCloudConfigurations[stack].snowplowUrl, await getUniqueId());
    void tracker?.screen('root');
    return tracker;
  }

  async navigationStateChanged(routeName: string) {
    await (await this.tracker())?.screen(routeName);
  }

  async record(eventName: string, attributes: Record<string, unknown> = {}) {
    const tracker = await this.tracker();
    if (tracker) await (await import('./handlers/handlers')).sendEvent(tracker, eventName, attributes);
  }

  // `KivoAnalytics` adds these to each event.
  addGlobalAttribute() {}
  setLocation() {}
}
