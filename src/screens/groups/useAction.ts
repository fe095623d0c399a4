import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useRoute } from '@react-navigation/native';
import { Flaggable } from '@/base/enums';
import { ACTION_FAILED } from '@/base/failures';
import { useShareLink } from '@/cards/actions/useShareLink';
import { useSubscribeGroup } from '@/cards/group/useSubscribeGroup';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { readAmISubscribed } from '@/data/group/useAmISubscribed';
import { useSpinner } from '@/design/spinner/useSpinner';
import { makeMenuAction, useSimpleActionSheet, type MenuAction } from '@/design/useSimpleActionSheet';
import { useCloseScreen, useMergeNavigation } from '@/navigation/hooks';
import { showAlert } from '@/platform/alert';
import { useHasLeft } from '@/store/auth/AuthHooks';

const INVITATION =
  'Check out this group in the Joriva app, a community app for parents and caregivers of children with learning, attention and behavior challenges.';

/** The server's refusals are worded for members, other errors are not. */
const wordsOf = (error: unknown) =>
  CombinedGraphQLErrors.is(error) ? error.errors.map(({ message }) => message).join(', ') : ACTION_FAILED;

export function useAction({ id, name }: Pick<BasicGroup, 'id' | 'name'>) {
  const client = useApolloClient();
  const { navigate } = useMergeNavigation();
  const close = useCloseScreen();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const { spinUntilDone } = useSpinner();
  const { onUnsubscribe } = useSubscribeGroup();
  const shareLink = useShareLink();
  const hasLeft = useHasLeft();
  const isOnGroup = useRoute().name === 'GroupScreen';

  const onShare = () =>
    shareLink(
      { type: 'group', groupId: id },
      { title: name, invitation: INVITATION },
      { group_id: id, unit_name: 'group_menu' },
    );
  const onReport = () => navigate('ReportScreen', { id, type: Flaggable.GROUP });
  const onLeave = async () => {
    try {
      await spinUntilDone(() => onUnsubscribe(id), true, 'leave group');
    } catch (error) {
      return hasLeft() || showAlert('Could not leave group', wordsOf(error));
    }
    if (!isOnGroup) close();
  };

  const onOptions = async () => {
    const actions: MenuAction<() => unknown>[] = [makeMenuAction('Share group', onShare)];
    if (readAmISubscribed(client, id))
      actions.push(makeMenuAction('Report group', onReport), makeMenuAction('Leave group', onLeave));
    const cancel = makeMenuAction('Cancel', undefined, false, true);
    const run = await showSimpleActionSheet({ title: name, actions: [...actions, cancel] });
    await run?.();
  };
  return { onOptions };
}
