import type { ApolloCache, Reference } from '@apollo/client';

type Page = { items?: readonly Reference[] } | null;

/** Takes a record out of a paged list of the query root, such as "savedPosts". */
export const removeFromList = (cache: ApolloCache, list: string, id: string) =>
  cache.modify<Record<string, any>>({
    id: 'ROOT_QUERY',
    fields: {
      [list]: (page: Page, { readField }) =>
        page?.items ? { ...page, items: page.items.filter((item) => readField('id', item) !== id) } : page,
    },
  });
