import { listOf } from '@/base/mapper';
import { isDrawn } from '@/feed/drawings';
import type { Entry, SharedFeedItem } from '@/feed/feedItems';
import { kindsOfEntries } from '@/feed/feedKind';
import { kinds } from '@/feed/kinds';

/** Undefined for an invalid entry, or one of a kind that this version doesn't know. */
function makeItem(entry: Entry): SharedFeedItem | undefined {
  if (!Object.hasOwn(kindsOfEntries, entry.__typename)) return undefined;
  const type = kindsOfEntries[entry.__typename];
  const fields = (kinds[type]().map as (entry: Entry) => object | undefined)(entry);
  return fields && ({ type, ...fields, paddingBelow: 'sizeSpacer3' } as SharedFeedItem);
}

export const makeNewHomeItems = (entries: readonly (Entry | null)[] | null | undefined) =>
  listOf(entries)
    .flatMap((entry) => (entry && makeItem(entry)) ?? [])
    .filter(isDrawn);
