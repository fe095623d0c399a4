import { afterInteractions } from '@/platform/afterInteractions';
import type { AnalyticsService } from '@/services/types';

type Attributes = Record<string, unknown>;

/** Passes events to all analytics services, with what is known about the device and the member. */
export class KivoAnalytics implements AnalyticsService {
  private device?: Promise<Attributes>;
  private customGlobalAttrs: Attributes = {};
  private begin: Promise<void>;

  /** `headStartMs`: how long all events wait, so that the slow start of the services doesn't delay the first screen. */
  constructor(
    private analytics: AnalyticsService[],
    headStartMs = 0,
  ) {
    this.begin = new Promise((resolve) => setTimeout(resolve, headStartMs));
  }

  /** Waits until the app is idle, so that a tap is answered first. */
  private async whenIdle() {
    await this.begin;
    await new Promise<void>((resolve) => void afterInteractions(resolve));
    this.device ??= import('./deviceAttributes').then(({ readDeviceAttributes }) => readDeviceAttributes());
    return this.device.catch((): Attributes => {
      this.device = undefined; // an offline browser can't load the code: try again with the next event
      return {};
    });
  }

  addGlobalAttribute(key: string, value: unknown) {
    this.customGlobalAttrs = { ...this.customGlobalAttrs, [key]: value };
  }

  async record(eventName: string, attributes: Attributes = {}) {
    const global = this.customGlobalAttrs; // read now, since a sign-out clears the address right after its event
    const all = { ...(await this.whenIdle()), ...global, ...attributes };
    await Promise.allSettled(this.analytics.map((service) => service.record(eventName, all)));
  }

  async navigationStateChanged(routeName: string) {
    await this.whenIdle(); // keeps screens and events in order
    await Promise.allSettled(this.analytics.map((service) => service.navigationStateChanged(routeName)));
  }

  setLocation(latitude: number, longitude: number) {
    this.analytics.forEach((service) => service.setLocation(latitude, longitude));
  }
}

export class MockAnalyticsService implements AnalyticsService {
  addGlobalAttribute() {}
  async navigationStateChanged() {}
  async record() {}
  setLocation() {}
}
