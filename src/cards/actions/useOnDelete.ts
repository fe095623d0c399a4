import type { ApolloCache, ApolloClient } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { Status } from '@/base/enums';
import { useOneAtATime } from '@/base/useOneAtATime';
import { COMMENT, REMOVE_COMMENT } from '@/data/comment/commentDocuments';
import { TOP_CONVERSATIONS } from '@/data/feed/feedDocuments';
import { GROUP_ACTIVITY_QUERY } from '@/data/group/groupDocuments';
import { POST, REMOVE_POST } from '@/data/post/postDocuments';
import { refresh } from '@/data/query/refresh';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { useCloseScreen } from '@/navigation/hooks';
import { afterInteractions } from '@/platform/afterInteractions';
import { showAlert } from '@/platform/alert';
import { changeRecord, mutate, RefusedError, type MutationById } from '@/data/change/changeRecord';
import { isComment, isPost, type ItemOf } from '../item/contentItem';
import { refOf } from '../item/contentKinds';
import { countComment } from '../item/countComment';
import { getAnalyticsIds, type Thread } from '../item/eventIds';
import { useStatusForMod } from './moderation';
import { readThread } from '../item/thread';

/** Removes a deleted item from the cache and all its lists, and lowers the comment counts above it. */
function forget(cache: ApolloCache, [item, ...above]: Thread) {
  cache.evict({ id: cache.identify(refOf(item)) });
  countComment(cache, above, -1);
  cache.gc();
}

/** Asks again for the lists whose order or totals may have changed. */
function refreshLists(client: ApolloClient, groupId: string, status: Status[]) {
  void refresh(client, GROUP_ACTIVITY_QUERY, { id: groupId, skip: 0, limit: 10, status });
  void refresh(client, TOP_CONVERSATIONS, {});
}

/** Items whose deletion was sent without getting an answer. The server may have deleted them. */
const unanswered = new Set<string>();

/** Deletes on the server. If an earlier try succeeded without an answer, the item is gone, which counts as success. */
async function removeOnServer(client: ApolloClient, item: ItemOf<'post' | 'comment'>) {
  const document: MutationById = isComment(item) ? REMOVE_COMMENT : REMOVE_POST;
  try {
    await mutate(client, document, { id: item.id });
  } catch (error) {
    if (!isAnswer(error)) unanswered.add(item.id);
    if (!isAnswer(error) || !unanswered.has(item.id) || !(await isGone(client, item))) throw error;
  }
  unanswered.delete(item.id);
}

const isAnswer = (error: unknown) => CombinedGraphQLErrors.is(error) || error instanceof RefusedError;

const isGone = (client: ApolloClient, { id, type }: ItemOf<'post' | 'comment'>) => {
  const options = { fetchPolicy: 'no-cache' } as const;
  const asked =
    type === 'post'
      ? client.query({ ...options, query: POST, variables: { postId: id } }).then(({ data }) => data?.post)
      : client.query({ ...options, query: COMMENT, variables: { id } }).then(({ data }) => data?.comment);
  return asked.then((found) => !found || found.status === 'REMOVED', isAnswer);
};

/** Asks, then deletes. `goesBack`: the screen shows only this item, so it closes. */
export function useOnDelete(item: ItemOf<'post' | 'comment'>, onDeleted?: () => unknown, goesBack = false) {
  const client = useApolloClient();
  const close = useCloseScreen();
  const { record } = useRecord();
  const { spinUntilDone } = useSpinner();
  const { run } = useOneAtATime();
  const showToast = useToast();
  const status = useStatusForMod();

  const remove = async () => {
    const thread = readThread(client.cache, item);
    await changeRecord({
      cache: client.cache,
      id: client.cache.identify(refOf(item)),
      edit: (held) => forget(held, thread),
      isShownLate: true,
      async send() {
        await removeOnServer(client, item);
        if (goesBack) close(); // before its screen finds the item missing
      },
    });
    const [, post = item] = thread;
    if (isPost(post)) refreshLists(client, post.group.id, status);
    await onDeleted?.();
    showToast('Post deleted!');
  };

  const ask = () =>
    showAlert('Delete this post?', 'Are you sure you want to permanently delete this post?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress: () => void run(() => spinUntilDone(remove, false, 'onDelete')) },
    ]);

  const onDelete = () => {
    record({ event_type: MirravelEvents.DeletePost, ...getAnalyticsIds(readThread(client.cache, item)) });
    afterInteractions(ask);
  };
  return { onDelete };
}
