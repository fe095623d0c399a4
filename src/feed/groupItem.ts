/*
 * Wraps a group as a feed item of type `group`.
 */
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { Band, SharedFeedItem } from './feedItems';

/**
 * Without a `backgroundColor` the property is undefined, so `paint` fills in the section's band.
 */
export const makeGroupItem = (group: MinimalGroup, backgroundColor?: Band): SharedFeedItem<'group'> => ({
  type: 'group',
  group,
  backgroundColor,
  paddingBelow: 'sizeSpacer0',
});
