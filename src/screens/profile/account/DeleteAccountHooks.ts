/*
 * Leads the member from the delete button through a confirmation to the request and its outcome.
 * onPress asks first, then runs request under the spinner, one at a time. Each failure of send
 * ends in an alert, and success opens the farewell modal.
 */
import { useApolloClient } from '@apollo/client/react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useOneAtATime } from '@/base/useOneAtATime';
import { mutateOnce, sendSurely } from '@/data/change/changeRecord';
import { DELETE_ACCOUNT } from '@/data/user/userDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation } from '@/navigation/hooks';
import { showAlert } from '@/platform/alert';
import { useHasLeft } from '@/store/auth/AuthHooks';

export const ARE_YOU_SURE = 'Are you sure you want to delete your account?';

const actions = [
  makeMenuAction('Delete my account', true, true),
  makeMenuAction('Never mind, don’t delete my account', false),
];

export function useDeleteAccount() {
  const client = useApolloClient();
  const hasLeft = useHasLeft();
  const { goBack, navigate } = useMergeNavigation();
  const { record } = useRecord();
  const { spinUntilDone } = useSpinner();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const { busy, run } = useOneAtATime();
  useStickyNavbar({
    title: 'Delete account',
    titleFontSize: 3,
    titleAlign: 'center',
    navbarBackgroundColor: 'colorStaticWhite',
    onBackPress: goBack,
  });

  const send = async () => {
    const answer = await sendSurely(() => mutateOnce(client, DELETE_ACCOUNT, {}));
    // Throwing gives a refusal the same path as a failed request, so the caller has one kind of
    // failure to handle.
    if (answer && !answer.requestAccountDeletion) throw new Error('The server has not taken the request.');
  };

  const request = async () => {
    // Both outcomes become a boolean, so request doesn't reject when sending fails, and the event
    // records either result.
    const submit_success = await send().then(
      () => true,
      () => false,
    );
    // The member may have left while the request was under way; then nothing is recorded, opened
    // or shown.
    if (hasLeft()) return;
    record({ event_type: MirravelEvents.DeleteAccount, submit_success });
    if (submit_success) navigate('MissYouModal');
    else showAlert("Couldn't delete account", "We're sorry, but something went wrong.");
  };

  const onPress = async () => {
    const isSure = await showSimpleActionSheet({ title: ARE_YOU_SURE, actions });
    // The question is settled before the spinner starts, and without a yes nothing is sent.
    if (isSure) await run(() => spinUntilDone(request));
  };
  return { busy, onPress };
}
