import AsyncStorage from '@react-native-async-storage/async-storage';
import { afterInteractions } from '@/platform/afterInteractions';
import { AppCloudConfigurations } from '@/services/configuration';
import { startTracker, type Tracker } from '@/services/snowplow';
import type { AnalyticsService } from '@/services/types';
import { MirravelEvents } from './events';
import { handleEvent, siteContext } from './handlers/handlers';
import { MirravelAnalyticsSchemas as schemas } from './handlers/schemas';
import { getUniqueId } from './installId';

type Attributes = Record<string, unknown>;

/** For events without a handler: sends all their attributes, except the member's e-mail address. */
async function legacyRecord(tracker: Tracker, eventName: string, attributes: Attributes) {
  const { unit_name, unit_location, email: _, ...rest } = attributes;
  const told = Object.entries(rest).filter(([, value]) => (typeof value === 'string' ? value.trim() : value != null));
  const data = { ...Object.fromEntries(told), event_type: eventName };
  const schema = eventName === MirravelEvents.UserBucketed ? schemas.AB : schemas.Engagement;
  await tracker.event({ schema, data }, [siteContext({ unit_name, unit_location })]);
}

/** Sends events and screen views to the organisation's collector. */
export class MirravelAnalytics implements AnalyticsService {
  private _tracker?: Promise<Tracker | undefined>;

  /** `headStart`: how many ms to wait before making the tracker, which is slow. Events wait for it. */
  constructor(private headStart = 0) {}

  private tracker() {
    return (this._tracker ??= this.initTracker());
  }

  private async initTracker() {
    await new Promise<void>((resolve) => setTimeout(() => afterInteractions(resolve), this.headStart));
    const stack = (await AsyncStorage.getItem('graphql_environment')) === 'qa' ? 'qa' : 'prod';
    const tracker = await startTracker(AppCloudConfigurations[stack].snowplowUrl, await getUniqueId());
    void tracker?.screen('root');
    return tracker;
  }

  async navigationStateChanged(routeName: string) {
    await (await this.tracker())?.screen(routeName);
  }

  async record(eventName: string, attributes: Attributes = {}) {
    const tracker = await this.tracker();
    if (tracker && !(await handleEvent(tracker, eventName, attributes)))
      await legacyRecord(tracker, eventName, attributes);
  }

  // `KivoAnalytics` adds these to each event.
  addGlobalAttribute() {}
  setLocation() {}
}
