/*
 * Holds the state for changing an existing post or comment. The newest known version of the item
 * becomes the starting draft, the user's changes are kept under the item's id, and comparing the
 * two decides whether there is anything to save. Saving sends the mutation that fits the item,
 * records the event, drops the draft and closes the screen, in that order.
 */
import { useApolloClient } from '@apollo/client/react';
import { useMemo, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { isDeepEqual } from '@/base/isDeepEqual';
import { parseTags, type RichBodyTag } from '@/base/richText';
import { isPost, type ContentItem, type ItemOf } from '@/cards/item/contentItem';
import { getAnalyticsIds } from '@/cards/item/eventIds';
import { useHeldRecord } from '@/cards/item/heldRecord';
import { useParent } from '@/cards/item/thread';
import { useDraft } from '@/cards/write/useDraft';
import { useSending } from '@/cards/write/useSendOnce';
import { useTag } from '@/cards/write/useTag';
import { sendSurely } from '@/data/change/changeRecord';
import { COMMENT, UPDATE_COMMENT } from '@/data/comment/commentDocuments';
import { POST, UPDATE_POST } from '@/data/post/postDocuments';
import type { RichBodyPart } from '@/data/post/richBodyMapper';
import { refresh } from '@/data/query/refresh';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useCloseScreen } from '@/navigation/hooks';
import type { Draft } from '@/store/appLifecycle/appLifecycle';

export type Editable = ItemOf<'post' | 'comment'>;

/**
 * Keeps only the tagged parts, in their order; plain text parts vanish because `text` holds the
 * whole body anyway. For "Hi " followed by a tagged "Ann" the result is one tag with the content
 * "Ann".
 */
const richBodyToTag = (parts: readonly RichBodyPart[] = []): RichBodyTag[] =>
  parts.flatMap(({ text, tagged }) =>
    tagged ? { content: text, tagged_object: { id: tagged.id, type: tagged.type === 'Group' ? 'GROUP' : 'USER' } } : [],
  );

/**
 * A comment gets neither a title nor a post type: spreading `false` adds no keys.
 */
const toDraft = (item: Editable): Draft => ({
  text: item.body,
  tags: richBodyToTag(item.rich_body),
  ...(isPost(item) && { title: item.title, postType: item.postType }),
});

function useUpdate() {
  const client = useApolloClient();
  const updatePost = async (id: string, { text: body, tags, title = '', postType: type }: Draft) => {
    const input = { title, body, rich_body: parseTags(body, tags), type };
    await sendSurely(() => client.mutate({ mutation: UPDATE_POST, variables: { id, input } }));
    // Not awaited, so the form can close without waiting for the fresh copy.
    void refresh(client, POST, { postId: id });
  };
  const updateComment = async (id: string, { text: body, tags }: Draft) => {
    const input = { body, rich_body: parseTags(body, tags) };
    await sendSurely(() => client.mutate({ mutation: UPDATE_COMMENT, variables: { id, input } }));
    void refresh(client, COMMENT, { id });
  };
  return { updatePost, updateComment };
}

export function useEditAPost(item: Editable) {
  const close = useCloseScreen();
  const { record } = useRecord();
  const { spinUntilDone } = useSpinner();
  const { updatePost, updateComment } = useUpdate();
  const { held = item } = useHeldRecord(item);
  const [start, setStart] = useState(() => toDraft(held));
  const latest = toDraft(held);
  // Setting state while rendering makes React render again at once with the new start. The
  // comparison has to go by content: `toDraft` builds a new object each time, so comparing
  // references would loop forever.
  if (!isDeepEqual(latest, start)) setStart(latest); // what was sent before the form was closed and opened again
  const written = useDraft(`changes of ${item.id}`, start);
  const { sending, run } = useSending(written.id);
  const { draft, change, drop } = written;
  const inputRef = useRef<TextInput>(null);
  const tagging = useTag({ inputRef, written: draft, write: change });

  const parent = useParent(item);
  // The root is at most two levels up: for a reply to a comment it is the post above that comment,
  // for a direct comment its parent, and for a post the item itself.
  const root: ContentItem = useParent(parent) ?? parent ?? item;
  const scope = useMemo(
    () => (isPost(root) ? { groupId: root.group.id, postId: root.id } : { groupId: '', postId: '' }),
    [root],
  );

  // Depends on the stored title, not the draft, so the field stays while the user empties it. A
  // post that never had a title can be saved without one.
  const hasTitle = isPost(item) && !!item.title;
  // Spaces around the text don't count as a change: "Hi " against "Hi" leaves the form unchanged.
  const isOther = (field: 'text' | 'title') => (draft[field] ?? '').trim() !== (start[field] ?? '').trim();
  const isChanged = isOther('text') || isOther('title') || draft.postType !== start.postType;
  const isComplete = isChanged && !!draft.text.trim() && (!hasTitle || !!draft.title);

  const save = async () => {
    // If this throws, the steps below are skipped: the draft survives and the screen stays open
    // for another try.
    await (isPost(item) ? updatePost : updateComment)(item.id, draft);
    record({ event_type: MirravelEvents.EditPost, ...getAnalyticsIds([root]) });
    drop();
    close();
  };
  const onPost = () => {
    Keyboard.dismiss();
    if (isComplete) void run(() => spinUntilDone(save, false, 'useEditAPost'));
  };
  return { ...written, tagging, scope, sending, hasTitle, hasType: isPost(item), isComplete, onPost };
}
