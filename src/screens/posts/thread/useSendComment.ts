import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import type { Commentable } from '@/base/enums';
import { HOME_REPLY_CHAR_LIMIT } from '@/base/limits';
import { idsOfMentions, parseTags, textOfParts } from '@/base/richText';
import { useDraft } from '@/cards/write/useDraft';
import { useSendOnce } from '@/cards/write/useSendOnce';
import { CREATE_COMMENT } from '@/data/comment/commentDocuments';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { ListReading } from '@/data/query/usePagedList';
import type { CreateCommentMutation } from '@/data/types';
import { useStoreRating } from '@/navigation/prompts';
import type { RootState } from '@/store/root';

type NewComment = NonNullable<CreateCommentMutation['createComment']>;

/** The result of `usePagedList` for a list of comments. */
type CommentList = ListReading & {
  rows: SimplifiedComment[];
  /** Returns the first page. */
  reload: () => Promise<SimplifiedComment[]>;
  /** For lists that start with the oldest: returns the newest of those known to the server, if the list lacks them. */
  readEnd?: () => Promise<SimplifiedComment[]>;
};

export type SentComment = {
  id: string;
  /** The ids of mentioned members and groups. */
  linkedUserList: string[];
};

export type Sending = {
  parentType: Commentable;
  parentId: string;
  list: CommentList;
  /** Adds the new comment to the cached list and counts. */
  addTo: (cache: ApolloCache, comment: NewComment) => void;
  /** Called when the server has the comment. */
  onSent: (comment: SentComment) => void;
};

/** The user's new comment. `send` returns its id, or undefined if it wasn't sent. */
export function useSendComment({ parentType, parentId, list, addTo, onSent }: Sending) {
  const client = useApolloClient();
  const store = useStore<RootState>();
  const { onUserAction } = useStoreRating();
  const written = useDraft(parentId);
  const { sending, send: sendOnce } = useSendOnce(written);
  const { text, tags } = written.draft;
  const isBlank = !text.trim();
  const { rows, state, reload, readEnd } = list;
  const readAll = useCallback(async () => [...(await reload()), ...((await readEnd?.()) ?? [])], [reload, readEnd]);
  const hasFailed = state === 'failed';
  const readUnseen = state === 'loading' || hasFailed ? readAll : readEnd;
  // The same text may be there already, beyond `rows`. Only what is known before it is sent can tell it from the new one.
  const unseen = useRef<SimplifiedComment[]>([]);
  useEffect(() => {
    if (isBlank) return;
    readUnseen?.().then(
      (comments) => void (unseen.current = comments),
      () => {},
    );
  }, [isBlank, readUnseen, hasFailed]); // with the list, what was asked while it loaded has failed, too
  const isReply = parentType === 'Comment';
  // Inserting a mention can make the text longer than typing could.
  const isTooLong = isReply && text.length > HOME_REPLY_CHAR_LIMIT;

  const send = async () => {
    Keyboard.dismiss();
    if (isBlank) return undefined;
    const rich_body = parseTags(text, tags);
    const body = textOfParts(rich_body).trim();
    const { signedInUserId } = store.getState().auth;

    const create = async () => {
      const { data } = await client.mutate({
        mutation: CREATE_COMMENT,
        variables: { comment: { parentId, parentType, rich_body, ...(isReply && { body: text }) } },
        update: (cache, answer) => answer.data?.createComment && addTo(cache, answer.data.createComment),
      });
      if (!data?.createComment) throw new Error('The server has no new comment.');
      return data.createComment;
    };
    const isSame = (other: SimplifiedComment) => other.createdById === signedInUserId && other.body.trim() === body;
    const known = { rows: [...rows, ...unseen.current], reload: readAll };
    const delivery = sendOnce<{ id: string }, SimplifiedComment>({ list: known, isSame, create });
    const comment = await delivery.catch(() => undefined); // the text stays and can be sent again
    if (!comment) return undefined;
    written.drop();
    onSent({ id: comment.id, linkedUserList: idsOfMentions(rich_body) });
    void onUserAction();
    return comment.id;
  };
  return { written, sending, disabled: isBlank || isTooLong, send };
}
