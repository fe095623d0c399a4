/*
 * Draws the filter module as a card; it takes nothing from the item or the feed's handlers.
 */
import { FilterModule } from '@/cards/filter/FilterModule';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    filter: {};
  }
}

export const filter: FeedKind<'filter'> = {
  box: 'card',
  draw: () => <FilterModule />,
};
