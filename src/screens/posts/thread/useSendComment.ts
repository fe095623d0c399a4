import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import type { Commentable } from '@/base/enums';
import { idsOfMentions, parseTags, textOfParts } from '@/base/richText';
import { useDraft } from '@/cards/write/useDraft';
import { useSendOnce } from '@/cards/write/useSendOnce';
import { CREATE_COMMENT } from '@/data/comment/commentDocuments';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { ListReading } from '@/data/query/usePagedList';
import type { CreateCommentMutation } from '@/data/types';
import { useStoreRating } from '@/navigation/prompts';
import type { RootState } from '@/store/root';

export type NewComment = NonNullable<CreateCommentMutation['createComment']>;

/** What `usePagedList` gives for the comments under something. */
export type CommentList = ListReading & { rows: SimplifiedComment[]; reload: () => Promise<SimplifiedComment[]> };

export type SentComment = {
  id: string;
  /** Those whom and what it mentions. */
  linkedUserList: string[];
};

export type Sending = {
  parentType: Commentable;
  parentId: string;
  list: CommentList;
  /** Shows the new comment in the thread and in the counts around it. */
  addTo: (cache: ApolloCache, comment: NewComment) => void;
  /** Once the server has the comment. */
  onSent: (comment: SentComment) => void;
};

/** What the user writes under something. `send` answers whether the server has it. */
export function useSendComment({ parentType, parentId, list, addTo, onSent }: Sending) {
  const client = useApolloClient();
  const store = useStore<RootState>();
  const { onUserAction } = useStoreRating();
  const written = useDraft(parentId);
  const { sending, send: sendOnce } = useSendOnce(written);
  const { text, tags } = written.draft;
  const isBlank = !text.trim();

  const send = async () => {
    Keyboard.dismiss();
    if (isBlank) return false;
    const rich_body = parseTags(text, tags);
    const body = textOfParts(rich_body).trim();
    const { signedInUserId } = store.getState().auth;

    const create = async () => {
      const { data } = await client.mutate({
        mutation: CREATE_COMMENT,
        variables: { comment: { parentId, parentType, rich_body } },
        update: (cache, answer) => answer.data?.createComment && addTo(cache, answer.data.createComment),
      });
      if (!data?.createComment) throw new Error('The server has no new comment.');
      return data.createComment;
    };
    const isSame = (other: SimplifiedComment) => other.createdById === signedInUserId && other.body.trim() === body;
    // Failed, the text stays to be sent again.
    const comment = await sendOnce<{ id: string }, SimplifiedComment>({ list, isSame, create }).catch(() => undefined);
    if (!comment) return false;
    written.drop();
    onSent({ id: comment.id, linkedUserList: idsOfMentions(rich_body) });
    void onUserAction();
    return true;
  };
  return { written, sending, disabled: isBlank, send };
}
