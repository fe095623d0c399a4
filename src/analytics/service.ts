import { afterInteractions } from '@/platform/afterInteractions';
import type { AnalyticsService } from '@/services/types';

type Attributes = Record<string, unknown>;

/** Passes everything on to its services, each event with what is known of the device and the member. */
export class KivoAnalytics implements AnalyticsService {
  private device?: Promise<Attributes>;
  private customGlobalAttrs: Attributes = {};

  constructor(private analytics: AnalyticsService[]) {}

  /** A tap is answered before its event is worked on. */
  private async whenIdle() {
    await new Promise<void>((resolve) => void afterInteractions(resolve));
    this.device ??= import('./deviceAttributes').then(({ readDeviceAttributes }) => readDeviceAttributes());
    return this.device.catch((): Attributes => {
      this.device = undefined; // a browser without a connection gets the code with a later event
      return {};
    });
  }

  addGlobalAttribute(key: string, value: unknown) {
    this.customGlobalAttrs = { ...this.customGlobalAttrs, [key]: value };
  }

  async record(eventName: string, attributes: Attributes = {}) {
    const global = this.customGlobalAttrs; // as they are now: signing out clears the address next
    const all = { ...(await this.whenIdle()), ...global, ...attributes };
    await Promise.allSettled(this.analytics.map((service) => service.record(eventName, all)));
  }

  async navigationStateChanged(routeName: string) {
    await this.whenIdle(); // keeps screens and events in their order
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
