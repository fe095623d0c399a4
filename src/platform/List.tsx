import { FlashList } from '@shopify/flash-list';
import './listMends';

export type { FlashListProps as ListProps, FlashListRef as ListRef, ViewToken } from '@shopify/flash-list';

/** How far beyond the screen's edges rows are drawn, in points. */
export const DRAWN_AHEAD = 250;

/** A long list: only what is near the visible part is drawn. */
export const List = FlashList;
