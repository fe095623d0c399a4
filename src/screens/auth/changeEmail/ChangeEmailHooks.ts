/*
 * Runs the form for a new e-mail address: its text, its error message, the save button in the
 * header and the request. Saving passes through run and spinUntilDone into send, which records the
 * outcome and, on success, closes the screen and shows an alert.
 */
import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useOneAtATime } from '@/base/useOneAtATime';
import { isEmailTaken, validateEmail } from '@/base/validators';
import { RefusedError } from '@/data/change/changeRecord';
import { useUser } from '@/data/user/currentUser';
import { CHANGE_EMAIL_MUTATION, USER_DATA_QUERY } from '@/data/user/userDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useProfileNavbar } from '@/headers/useProfileNavbar';
import { useCloseScreen } from '@/navigation/hooks';
import { showAlert } from '@/platform/alert';

export function useChangeEmail() {
  const { user } = useUser();
  const [email, setEmail] = useState('');
  useAskToDiscard(!!email);
  const [change, { error, reset }] = useMutation(CHANGE_EMAIL_MUTATION, {
    refetchQueries: [{ query: USER_DATA_QUERY }],
  });
  const { record } = useRecord();
  const { spinUntilDone } = useSpinner();
  const close = useCloseScreen();
  const { busy, run } = useOneAtATime();

  const send = async () => {
    const recordChange = (submit_success: boolean) =>
      record({ event_type: MirravelEvents.ChangeEmail, submit_success });
    try {
      const { data } = await change({ variables: { input: { email } } });
      // The server can also refuse without an error, by answering false. Throwing here sends that
      // case through the same catch as a failed request.
      if (data?.changeEmail === false) throw new RefusedError();
    } catch (failure) {
      // Comes before the check for a taken address, so that failure is recorded too.
      recordChange(false);
      if (isEmailTaken(failure as Error)) return; // shown below the field
      throw new Error("Couldn't change email");
    }
    recordChange(true);
    close();
    showAlert('Success', 'Email changed successfully');
  };
  const onSave = () => run(() => spinUntilDone(send, false, 'on save to change email'));

  // Validity here looks at the text alone. The message below also takes in the mutation's error,
  // which stays until the text changes.
  useProfileNavbar({ valid: !validateEmail(email), busy, leftIcon: 'close', onRightEndPress: onSave });
  return {
    old: user?.email ?? '',
    email,
    setEmail(text: string) {
      if (error) reset(); // the server's error was about the old text
      setEmail(text);
    },
    errorMessage: validateEmail(email, error),
    onSave,
  };
}
