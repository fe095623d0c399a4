import { FlashList } from '@shopify/flash-list';

export type { FlashListProps as ListProps, FlashListRef as ListRef, ViewToken } from '@shopify/flash-list';

/** A long list: only what is near the visible part is drawn. */
export const List = FlashList;
