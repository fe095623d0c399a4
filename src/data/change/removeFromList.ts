import type { ApolloCache, Reference } from '@apollo/client';

type Page = { items?: readonly Reference[] } | null;

/** Removes a record from a paged list of the root query, such as "savedPosts". */
export const removeFromList = (cache: ApolloCache, list: string, id: string) =>
  cache.modify<Record<string, any>>({
    id: 'ROOT_QUERY',
    fields: {
      [list]: (page: Page, { readField }) =>
        page?.items ? { ...page, items: page.items.filter((item) => readField('id', item) !== id) } : page,
    },
  });
