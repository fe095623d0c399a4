import { useFragment } from '@apollo/client/react';
import { Status } from '@/base/enums';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useSetMark } from '@/data/change/useSetMark';
import { USER_ROLE_FRAGMENT } from '@/data/user/userFragments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { afterInteractions } from '@/platform/afterInteractions';
import { showAlert } from '@/platform/alert';
import { useASelector } from '@/store/useASelector';
import { isPost, type ContentItem, type ItemOf } from '../item/contentItem';
import { useHeldRecord } from '../item/heldRecord';

function useModerates() {
  const id = useASelector(({ auth }) => auth.signedInUserId);
  const { data } = useFragment({ fragment: USER_ROLE_FRAGMENT, from: id ? { __typename: 'User', id } : null });
  return data.is_moderator === true;
}

const FOR_ALL: Status[] = [Status.VISIBLE];
const FOR_MODERATORS: Status[] = [Status.VISIBLE, Status.HIDDEN];

/** The statuses that lists ask for: only moderators see hidden content. */
export const useStatusForMod = () => (useModerates() ? FOR_MODERATORS : FOR_ALL);

/** `hidden`: hidden from everybody but moderators, and the user is one. */
export function useIsModerator(item: ContentItem) {
  const is_moderator = useModerates();
  const { status: held } = useHeldRecord(item, is_moderator).data as { status?: Status };
  const status = held ?? ('status' in item ? item.status : Status.VISIBLE);
  return { is_moderator, status, hidden: is_moderator && status === Status.HIDDEN };
}

const refusals = {
  REMOVED: 'Cannot restore a removed post',
  TEMP_HIDDEN: 'Cannot restore a temp hidden post',
};

const questions = {
  VISIBLE: { verb: 'Hide', message: (word: string) => `Are you sure you want to hide this ${word} for all users?` },
  HIDDEN: {
    verb: 'Restore',
    message: (word: string) => `Are you sure you want to make this ${word} visible again for all users?`,
  },
};

/** Hides an item or shows it again, after asking the moderator. */
export function useUpdateStatus(item: ItemOf<'post' | 'comment'>) {
  const { status: current } = useIsModerator(item);
  const setMark = useSetMark();
  const { spinUntilDone } = useSpinner();
  const { run } = useOneAtATime();
  const showToast = useToast();

  const ask = () => {
    if (current === 'REMOVED' || current === 'TEMP_HIDDEN')
      return showAlert('ERROR', refusals[current], [{ text: 'Cancel', style: 'cancel' }]);
    const { verb, message } = questions[current];
    const word = isPost(item) ? 'Post' : 'Comment';
    const change = async () => {
      await setMark(`hidden${word}`, item.id, current === 'VISIBLE');
      if (current === 'HIDDEN') showToast(`${word} restored!`);
    };
    showAlert(`${verb} this ${word}?`, message(word), [
      { text: 'Cancel', style: 'cancel' },
      { text: verb, onPress: () => void run(() => spinUntilDone(change, false, 'hide or show content')) },
    ]);
  };
  return { onHideShowContent: () => void afterInteractions(ask) };
}
