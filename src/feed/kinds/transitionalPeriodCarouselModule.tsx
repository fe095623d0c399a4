import type { Sent } from '../feedItems';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    transitional_period_carousel_module: { transitionalPeriodCarouselModule: Sent<'TransitionalPeriodCarouselModule'> };
  }
}

export const transitionalPeriodCarouselModule: FeedKind<'transitional_period_carousel_module'> = {
  key: ({ transitionalPeriodCarouselModule }) => transitionalPeriodCarouselModule.id,
  map: (transitionalPeriodCarouselModule) => ({ transitionalPeriodCarouselModule }),
};
