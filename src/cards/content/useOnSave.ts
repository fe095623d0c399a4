/*
 * Saves a post for the member or takes it off the saved ones. `useOnSave` works out the present
 * state, and `onSave` asks for its opposite: `changeRecord` gets the cache edit and the request
 * together, and once it resolves the store, analytics and the toast follow. If it rejects, none of
 * these three happen.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { BOOKMARK_POST_MUTATION, DELETE_BOOKMARK_POST_MUTATION } from '@/data/post/postDocuments';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';
import { changeRecord, mutate, type MutationById } from './changeRecord';
import { refOf } from './contentKinds';
import { getAnalyticsIds } from './eventIds';
import { removeFromList } from './removeFromList';

function editBookmark(cache: ApolloCache, post: SimplifiedPost, isBookmarked: boolean) {
  // The device's clock gives the time of saving, since the edit has no answer from the server to
  // take it from.
  const created_at = new Date().toISOString();
  cache.modify({
    id: cache.identify(refOf(post)),
    fields: {
      isBookmarked: () => isBookmarked,
      bookmark: () => (isBookmarked ? { __typename: 'Bookmark', created_at } : null), // feeds go by it
    },
  });
  // Only a removal touches the list here; a newly saved post isn't added to it.
  if (!isBookmarked) removeFromList(cache, 'savedPosts', post.id);
}

/** Whether the post is among the user's saved ones, and `onSave` to put it there or take it off. */
export function useOnSave(post: SimplifiedPost) {
  const { id: postId } = post;
  // The store's entry wins even when it is false: a post loaded as saved and since taken off shows
  // as not saved. Without an entry the post's own flag counts.
  const isBookmarked = useASelector(({ appLifecycle }) => appLifecycle.bookmarkedPosts[postId]) ?? post.isBookmarked;
  const client = useApolloClient();
  const { record } = useRecord();
  const { spinUntilDone } = useSpinner();
  const showToast = useToast();
  const didBookmark = useLifecycleAction('didBookmarkOrUnbookmarkPost');

  const change = async () => {
    const { cache } = client;
    // Fixed once, so that edit, request, store, event and toast all speak of the same change.
    const bookmarked = !isBookmarked;
    const document: MutationById = bookmarked ? BOOKMARK_POST_MUTATION : DELETE_BOOKMARK_POST_MUTATION;
    await changeRecord({
      cache,
      id: cache.identify(refOf(post)),
      edit: (held) => editBookmark(held, post, bookmarked),
      send: () => mutate(client, document, { id: postId }),
    });
    didBookmark({ postId, bookmarked });
    if (bookmarked)
      record({
        event_type: MirravelEvents.Bookmark,
        ...getAnalyticsIds([post]),
        button_name: 'save_post',
        unit_name: 'post_menu',
        unit_location: 'modal',
      });
    showToast(bookmarked ? 'Saved to your list!' : 'Removed from your list!');
  };
  return { isBookmarked, onSave: () => void spinUntilDone(change, false, 'bookmark or unbookmark post') };
}
