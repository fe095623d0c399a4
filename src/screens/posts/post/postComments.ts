import type { ApolloCache, Reference } from '@apollo/client';
import { cleanArray } from '@/base/mapper';
import { COMMENTS_ON_POST } from '@/data/comment/commentDocuments';
import { cleanSimplifiedCommentV2 } from '@/data/comment/commentMapper';
import { listSource } from '@/data/query/usePagedList';
import type { NewComment } from '../thread/useSendComment';

export const postComments = listSource({
  name: 'CommentsOnPost',
  document: COMMENTS_ON_POST,
  page: (data) => data.post?.comments,
  map: (items) => cleanArray(cleanSimplifiedCommentV2, items).reverse(), // the server sends the newest first
  endsAt: 'total',
});

type Page = { total?: number | null; items?: readonly Reference[] | null } | null;

/** Shows a new comment before the server has told the list again. */
export function addToPost(cache: ApolloCache, postId: string, comment: NewComment) {
  const ref = cache.identify(comment);
  if (!ref) return;
  const addToPage = (page: Page) => {
    const items = page?.items;
    if (!items || items.some(({ __ref }) => __ref === ref)) return page;
    return { ...page, total: (page.total ?? 0) + 1, items: [{ __ref: ref }, ...items] };
  };
  cache.modify<Record<string, any>>({
    id: cache.identify({ __typename: 'Post', id: postId }),
    fields: {
      comments: addToPage,
      cached_counts: (counts) => counts && { ...counts, comment_count: (counts.comment_count ?? 0) + 1 },
    },
  });
}
