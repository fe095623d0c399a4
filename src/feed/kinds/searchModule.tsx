/*
 * Draws a search prompt in a band, its title broken over two lines by the `\n`.
 */
import type { FeedKind } from '../feedKind';
import { SearchModule } from '../modules/SearchModule';

declare module '../feedItems' {
  interface FeedKinds {
    search_module: {};
  }
}

export const searchModule: FeedKind<'search_module'> = {
  box: 'band',
  draw: (_, { onSearch }) => <SearchModule title={'Don’t see what you are\nlooking for?'} onSearch={onSearch} />,
};
