import { useApolloClient } from '@apollo/client/react';
import { useRoute } from '@react-navigation/native';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useASelector } from '@/store/useASelector';
import { isComment, type ItemOf } from '../item/contentItem';
import { useIsModerator, useUpdateStatus } from './moderation';
import { useOnEdit, useOnReport, useOnShare } from './postActions';
import { readGroup } from '../item/thread';
import { useOnDelete } from './useOnDelete';

const useIsAuthor = ({ createdById }: ItemOf<'post' | 'comment'>) =>
  useASelector(({ auth }) => auth.signedInUserId === createdById);

/** The menu of a post or comment. `goesBack`: a deletion closes the screen, which shows only this item. */
export function useOptionsSheet(item: ItemOf<'post' | 'comment'>, onDeleted?: () => unknown, goesBack?: boolean) {
  const { cache } = useApolloClient();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const isOnReplies = useRoute().name === 'RepliesScreen';
  const isAuthor = useIsAuthor(item);
  const { is_moderator, hidden } = useIsModerator(item);
  const { onHideShowContent } = useUpdateStatus(item);

  const share = makeMenuAction('Share to...', useOnShare(item).onShare);
  const report = makeMenuAction('Report', useOnReport(item).onReport);
  const edit = makeMenuAction('Edit', useOnEdit(item).onEdit);
  const remove = makeMenuAction('Delete', useOnDelete(item, onDeleted, goesBack).onDelete, true);
  const cancel = makeMenuAction('Cancel', undefined, false, true);

  const choose = (isMember: boolean) => {
    const first = isMember && isOnReplies ? report : share;
    if (isAuthor) return item.numComments ? [first, edit] : [first, edit, remove];
    if (hidden) return [makeMenuAction('Restore', onHideShowContent)];
    if (is_moderator) return [first, makeMenuAction('Hide', onHideShowContent)];
    return isMember && !isOnReplies ? [share, report] : [first];
  };

  return async () => {
    const group = readGroup(cache, item);
    const isMember = group?.is_user_subscribed ?? true;
    const isTitled = !isMember || !(isOnReplies || isComment(item));
    const actions = [...choose(isMember), cancel];
    const run = await showSimpleActionSheet({ actions, title: isTitled ? group?.name : undefined });
    run?.();
  };
}
