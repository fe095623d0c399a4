import { useApolloClient, useFragment } from '@apollo/client/react';
import { Status } from '@/base/enums';
import { HIDE_COMMENT, RESTORE_COMMENT } from '@/data/comment/commentDocuments';
import { HIDE_POST, RESTORE_POST } from '@/data/post/postDocuments';
import { USER_ROLE_FRAGMENT } from '@/data/user/userFragments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { afterInteractions } from '@/platform/afterInteractions';
import { showAlert } from '@/platform/alert';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';
import { mutate, type MutationById } from './changeRecord';
import { isPost, type ContentItem, type ItemOf } from './contentItem';

function useModerates() {
  const id = useASelector(({ auth }) => auth.signedInUserId);
  const { data } = useFragment({ fragment: USER_ROLE_FRAGMENT, from: id ? { __typename: 'User', id } : null });
  return data.is_moderator === true;
}

const FOR_ALL: Status[] = [Status.VISIBLE];
const FOR_MODERATORS: Status[] = [Status.VISIBLE, Status.HIDDEN];

/** What lists are to ask for: only moderators see what is hidden. */
export const useStatusForMod = () => (useModerates() ? FOR_MODERATORS : FOR_ALL);

/** `hidden`: shown to a moderator as hidden from all others. */
export function useIsModerator(item: ContentItem) {
  const is_moderator = useModerates();
  const changed = useASelector(({ appLifecycle }) => appLifecycle.contentStatus[item.id]);
  const status = changed ?? ('status' in item ? item.status : Status.VISIBLE);
  return { is_moderator, status, hidden: is_moderator && status === Status.HIDDEN };
}

const refusals = {
  REMOVED: 'Cannot restore a removed post',
  TEMP_HIDDEN: 'Cannot restore a temp hidden post',
};

type Change = {
  verb: string;
  message: (word: string) => string;
  /** What comes of it. */
  status: Status;
} & Record<'post' | 'comment', MutationById>;

const changes: Record<'VISIBLE' | 'HIDDEN', Change> = {
  VISIBLE: {
    verb: 'Hide',
    message: (word: string) => `Are you sure you want hide this ${word} for all users?`,
    post: HIDE_POST,
    comment: HIDE_COMMENT,
    status: Status.HIDDEN,
  },
  HIDDEN: {
    verb: 'Restore',
    message: (word: string) => `Are you sure you want to make this ${word} visible again for all users?`,
    post: RESTORE_POST,
    comment: RESTORE_COMMENT,
    status: Status.VISIBLE,
  },
};

/** Asks a moderator, then hides what is shown, or restores what is hidden. */
export function useUpdateStatus(item: ItemOf<'post' | 'comment'>) {
  const { id, type } = item;
  const { status: current } = useIsModerator(item);
  const client = useApolloClient();
  const { spinUntilDone } = useSpinner();
  const showToast = useToast();
  const didHideShow = useLifecycleAction('didHideShow');

  const ask = () => {
    if (current === 'REMOVED' || current === 'TEMP_HIDDEN')
      return showAlert('ERROR', refusals[current], [{ text: 'Cancel', style: 'cancel' }]);
    const { verb, message, status, ...documents } = changes[current];
    const word = isPost(item) ? 'Post' : 'Comment';
    const change = async () => {
      await mutate(client, documents[type], { id });
      didHideShow({ id, status });
      if (status === 'VISIBLE') showToast(`${word} restored!`);
    };
    showAlert(`${verb} this ${word}?`, message(word), [
      { text: 'Cancel', style: 'cancel' },
      { text: verb, onPress: () => void spinUntilDone(change, false, 'hide or show content') },
    ]);
  };
  return { onHideShowContent: () => void afterInteractions(ask) };
}
