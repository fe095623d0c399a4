/*
 * Draws the resource centre in a band; its content does not depend on the item.
 */
import type { FeedKind } from '../feedKind';
import { ResourceCenterModule } from '../modules/ResourceCenterModule';

declare module '../feedItems' {
  interface FeedKinds {
    resource_center: {};
  }
}

export const resourceCenter: FeedKind<'resource_center'> = {
  box: 'band',
  draw: (_, { onResourceModulePress }) => <ResourceCenterModule onPress={onResourceModulePress} />,
};
