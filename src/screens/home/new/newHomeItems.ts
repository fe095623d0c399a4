import { isDrawn } from '@/feed/drawings';
import type { Entry, SharedFeedItem } from '@/feed/feedItems';
import { kindsOfEntries } from '@/feed/feedKind';
import { kinds } from '@/feed/kinds';

/** Nothing for an entry that can't be used, or of a kind that this app is too old to know. */
function makeItem(entry: Entry): SharedFeedItem | undefined {
  if (!Object.hasOwn(kindsOfEntries, entry.__typename)) return undefined;
  const type = kindsOfEntries[entry.__typename];
  const fields = (kinds[type]().map as (entry: Entry) => object | undefined)(entry);
  return fields && ({ type, ...fields, paddingBelow: 'sizeSpacer3' } as SharedFeedItem);
}

export const makeNewHomeItems = (entries: readonly (Entry | null)[] | null | undefined) =>
  (entries ?? []).flatMap((entry) => (entry && makeItem(entry)) ?? []).filter(isDrawn);
