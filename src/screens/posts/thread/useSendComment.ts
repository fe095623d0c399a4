import { makeVar, type ApolloCache } from '@apollo/client';
import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import type { Commentable } from '@/base/enums';
import { parseTags } from '@/base/richText';
import { CREATE_COMMENT } from '@/data/comment/commentDocuments';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { ListReading } from '@/data/query/usePagedList';
import type { CreateCommentMutation } from '@/data/types';
import { useStoreRating } from '@/navigation/prompts';
import type { RootState } from '@/store/root';
import { useDraft } from './useDraft';

// Outlives the screen: it may be closed and opened again while its comment is on the way.
const underWay = makeVar<readonly string[]>([]);

export type NewComment = NonNullable<CreateCommentMutation['createComment']>;

/** What `usePagedList` gives for the comments under something. */
export type CommentList = ListReading & { rows: SimplifiedComment[]; reload: () => Promise<SimplifiedComment[]> };

export type Sending = {
  parentType: Commentable;
  parentId: string;
  list: CommentList;
  /** Shows the new comment in the thread and in the counts around it. */
  addTo: (cache: ApolloCache, comment: NewComment) => void;
  /** Once the server has the comment. */
  onSent: (id: string | undefined) => void;
};

/** One comment at a time. `send` answers whether the server has it. */
export function useSendComment({ parentType, parentId, list, addTo, onSent }: Sending) {
  const client = useApolloClient();
  const store = useStore<RootState>();
  const { onUserAction } = useStoreRating();
  const { text, setText, readDraft } = useDraft(parentId);
  const sending = useReactiveVar(underWay).includes(parentId);

  /** The user's own comments that say the same. */
  const findSame = (list: SimplifiedComment[]) => {
    const { signedInUserId } = store.getState().auth;
    return list.filter(({ createdById, body }) => createdById === signedInUserId && body.trim() === text.trim());
  };

  /** Finds what was sent without an answer: the server may have taken it. Rejects while it can't be asked. */
  const findTaken = async () => {
    const { sameBefore } = readDraft() ?? {};
    return sameBefore && findSame(await list.reload()).find(({ id }) => !sameBefore.includes(id));
  };

  const create = async () => {
    const sameBefore = findSame(list.rows).map(({ id }) => id);
    setText(text, sameBefore);
    const comment = { parentId, parentType, rich_body: parseTags(text) };
    const { data } = await client.mutate({
      mutation: CREATE_COMMENT,
      variables: { comment },
      update: (cache, answer) => answer.data?.createComment && addTo(cache, answer.data.createComment),
    });
    return data?.createComment;
  };

  const deliver = async () =>
    (await findTaken()) ??
    create().catch(async (error) => {
      const taken = await findTaken();
      if (taken) return taken;
      throw error;
    });

  const send = async () => {
    if (underWay().includes(parentId)) return false;
    Keyboard.dismiss();
    if (!text.trim()) return false;
    underWay([...underWay(), parentId]);
    let comment: Awaited<ReturnType<typeof deliver>>;
    try {
      comment = await deliver();
    } catch {
      return false; // the text stays, to be sent again
    } finally {
      underWay(underWay().filter((id) => id !== parentId));
    }
    setText('');
    onSent(comment?.id);
    void onUserAction();
    return true;
  };
  return { text, setText, sending, disabled: !text.trim(), send };
}
