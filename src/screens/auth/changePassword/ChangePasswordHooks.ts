/*
 * Runs the form for changing a password: the three texts, the check that the new one is valid and
 * typed twice alike, moving between fields, and saving. If a request fails, the server may still
 * have changed the password, so a later save also tries the new passwords of failed requests as
 * the current one.
 */
import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useOneAtATime } from '@/base/useOneAtATime';
import { CHANGE_PASSWORD_MUTATION } from '@/data/user/userDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useProfileNavbar } from '@/headers/useProfileNavbar';
import { useCloseScreen } from '@/navigation/hooks';
import { meetsAllRules } from '../PasswordRules';

const start = { old: '', renew: '', confirm: '' };

export function useChangePassword() {
  const [state, setState] = useState(start);
  const { old, renew, confirm } = state;
  useAskToDiscard(!!(old || renew || confirm));
  const renewRef = useRef<TextInput>(null);
  const confirmRef = useRef<TextInput>(null);
  const [change] = useMutation(CHANGE_PASSWORD_MUTATION);
  const { spinUntilDone } = useSpinner();
  const showToast = useToast();
  const close = useCloseScreen();
  const { busy, run } = useOneAtATime();

  /** New passwords that were sent without getting an answer. One of them may be the current password by now. */
  const unanswered = useRef(new Set<string>());

  // If the request throws, the delete is skipped and the new password stays in the set for the
  // next save.
  const changeFrom = async (old_password: string) => {
    unanswered.current.add(renew);
    const { data } = await change({ variables: { input: { old_password, new_password: renew } } });
    unanswered.current.delete(renew);
    return data?.changePasswordWithPassword ?? false;
  };
  const send = async () => {
    let isChanged = false;
    // The list is copied before the first request alters the set, and no request follows a
    // success. Say A was current and a change to B failed: saving C tries A, then B if A is
    // refused.
    for (const current of [old, ...unanswered.current]) isChanged ||= await changeFrom(current);
    if (!isChanged) return showToast('Password was not changed');
    close();
    showToast('Password changed successfully');
  };
  const onSave = () => run(() => spinUntilDone(send));

  // Three empty fields count as the same, so no mismatch is shown at first, but the length rule
  // keeps valid false.
  const isSame = renew === confirm;
  const valid = isSame && meetsAllRules(renew);
  useProfileNavbar({ valid, busy, leftIcon: 'close', onRightEndPress: onSave });
  return {
    state,
    onChangeText: (field: keyof typeof start) => (text: string) => setState((now) => ({ ...now, [field]: text })),
    confirmErrorMessage: isSame ? undefined : 'Passwords do not match. Please enter matching passwords.',
    renewRef,
    confirmRef,
    toRenew: () => renewRef.current?.focus(),
    toConfirm: () => confirmRef.current?.focus(),
    onSave,
  };
}
