/*
 * Deletes a post or comment after a confirmation and brings the cache in line. `onDelete` records
 * the tap and opens the dialog; its Delete button starts `remove` under the spinner. There the
 * thread is read first, then the server is asked, and the cache is edited only once that call has
 * resolved. Fetching lists again goes on in the background, while the caller's `onDeleted` is
 * awaited before the toast.
 */
import type { ApolloCache, ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { Status } from '@/base/enums';
import { REMOVE_COMMENT } from '@/data/comment/commentDocuments';
import { TOP_CONVERSATIONS } from '@/data/feed/feedDocuments';
import { GROUP_ACTIVITY_QUERY } from '@/data/group/groupDocuments';
import { REMOVE_POST } from '@/data/post/postDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { afterInteractions } from '@/platform/afterInteractions';
import { showAlert } from '@/platform/alert';
import { mutate, type MutationById } from './changeRecord';
import { isComment, isPost, type ItemOf } from './contentItem';
import { refOf } from './contentKinds';
import { getAnalyticsIds, type Thread } from './eventIds';
import { useStatusForMod } from './moderation';
import { readThread } from './thread';

/**
 * Stays at zero or above, and an unknown count ends as 0: 5 gives 4, 0 gives 0, and null is taken
 * as 1 and gives 0.
 */
const oneLess = (count: number | null | undefined) => Math.max(0, (count ?? 1) - 1);

/** Takes a deleted item out of the cache, and so out of every list, and off the counts above it. */
function forget(cache: ApolloCache, [item, ...above]: Thread) {
  // For a post both are undefined and no count changes. For a comment directly under a post they
  // are the same record, which then gets both edits.
  const [parent, root] = [above[0], above.at(-1)];
  cache.evict({ id: cache.identify(refOf(item)) });
  if (parent)
    cache.modify<Record<string, any>>({
      id: cache.identify(refOf(parent)),
      fields: { comments: (page) => page && { ...page, total: oneLess(page.total) } },
    });
  if (root)
    cache.modify<Record<string, any>>({
      id: cache.identify(refOf(root)),
      fields: {
        cached_counts: (counts) => counts && { ...counts, comment_count: oneLess(counts.comment_count) },
        num_comments: oneLess,
      },
    });
  // Evicting the item leaves records that hung only from it out of reach; this drops them too.
  cache.gc();
}

/** The lists whose order or totals the deletion may have changed. Nobody waits for them. */
function refreshLists(client: ApolloClient, groupId: string, status: Status[]) {
  const options = { fetchPolicy: 'network-only' } as const;
  const variables = { id: groupId, skip: 0, limit: 10, status };
  client.query({ ...options, query: GROUP_ACTIVITY_QUERY, variables }).catch(() => {});
  client.query({ ...options, query: TOP_CONVERSATIONS }).catch(() => {});
}

/** Asks, then deletes. `goesBack`: the screen shows nothing but the item. */
export function useOnDelete(item: ItemOf<'post' | 'comment'>, onDeleted?: () => unknown, goesBack = false) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { record } = useRecord();
  const { spinUntilDone } = useSpinner();
  const showToast = useToast();
  const status = useStatusForMod();

  const remove = async () => {
    // Has to come before the eviction, after which the item and the way up from it could no longer
    // be read.
    const thread = readThread(client.cache, item);
    const document: MutationById = isComment(item) ? REMOVE_COMMENT : REMOVE_POST;
    await mutate(client, document, { id: item.id });
    // Leaves before the eviction, so that the screen doesn't lose its item while it is still
    // shown.
    if (goesBack) navigation.goBack();
    // One batch, so that watching queries are told once, and not between the eviction and the new
    // counts.
    client.cache.batch({ update: (cache) => forget(cache, thread) });
    const [, post = item] = thread;
    if (isPost(post)) refreshLists(client, post.group.id, status);
    await onDeleted?.();
    showToast('Post deleted!');
  };

  const ask = () =>
    showAlert('Delete this post?', 'Are you sure you want to permanently delete this post?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress: () => void spinUntilDone(remove, false, 'onDelete') },
    ]);

  const onDelete = () => {
    record({ event_type: MirravelEvents.DeletePost, ...getAnalyticsIds(readThread(client.cache, item)) });
    afterInteractions(ask);
  };
  return { onDelete };
}
