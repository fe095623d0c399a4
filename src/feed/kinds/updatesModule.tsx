import type { FeedKind } from '../feedKind';
import { UpdatesModule } from '../modules/UpdatesModule';

declare module '../feedItems' {
  interface FeedKinds {
    updates_module: { numPosts: number; numGroups: number };
  }
}

export const updatesModule: FeedKind<'updates_module'> = {
  box: 'band',
  draw: (item) => <UpdatesModule {...item} />,
};
