import type { ApolloCache, Reference } from '@apollo/client';
import type { Commentable } from '@/base/enums';
import type { ContentItem } from './contentItem';
import { kindOf, refOf } from './contentKinds';

type Page = { total?: number | null; items?: readonly Reference[] | null } | null;
type Field = { storeFieldName: string };

/** The comment lists that are fields of the root query. Those of posts and comments are fields of their records. */
const rootLists: { [Type in Commentable]?: string } = { Prompt: 'promptComments', Assessment: 'assessmentComments' };

/**
 * Adds or removes a comment in the counts of the cache, in its list's total and in the item at the top of the thread.
 * `newest`: the comment to put first into the list, for lists that start with the newest.
 */
export function countComment(cache: ApolloCache, above: ContentItem[], step: 1 | -1, newest?: string) {
  const [parent, root] = [above[0], above.at(-1)];
  if (!parent || !root) return;
  const count = (before: number | null | undefined) => Math.max(0, (before ?? 0) + step);
  const countInPage = (page: Page) => {
    if (!page) return page;
    const items = page.items ?? [];
    if (!newest) return { ...page, total: count(page.total) };
    if (items.some(({ __ref }) => __ref === newest)) return page;
    return { ...page, total: count(page.total), items: [{ __ref: newest }, ...items] };
  };

  const list = rootLists[kindOf(parent).typeName];
  const isOfParent = ({ storeFieldName }: Field) => storeFieldName.endsWith(JSON.stringify({ id: parent.id }));
  cache.modify<Record<string, any>>(
    list
      ? {
          id: 'ROOT_QUERY',
          fields: { [list]: (page: Page, field: Field) => (isOfParent(field) ? countInPage(page) : page) },
        }
      : { id: cache.identify(refOf(parent)), fields: { comments: countInPage } },
  );
  cache.modify<Record<string, any>>({
    id: cache.identify(refOf(root)),
    fields: {
      cached_counts: (counts) => counts && { ...counts, comment_count: count(counts.comment_count) },
      num_comments: count,
    },
  });
}
