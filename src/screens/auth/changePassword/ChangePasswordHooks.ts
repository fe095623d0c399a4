import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useOneAtATime } from '@/base/useOneAtATime';
import { CHANGE_PASSWORD_MUTATION } from '@/data/user/userDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useProfileNavbar } from '@/headers/useProfileNavbar';
import { useMergeNavigation } from '@/navigation/hooks';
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
  const { goBack, isFocused } = useMergeNavigation();
  const { busy, run } = useOneAtATime();

  const changeFrom = async (old_password: string) => {
    const { data } = await change({ variables: { input: { old_password, new_password: renew } } });
    return data?.changePasswordWithPassword ?? false;
  };
  const send = async () => {
    // If an earlier try succeeded but its answer was lost, the new password is already the current one.
    const isChanged = (await changeFrom(old)) || (await changeFrom(renew));
    if (!isChanged) return showToast('Password was not changed');
    if (isFocused()) goBack(); // the form may have been closed meanwhile
    showToast('Password changed successfully');
  };
  const onSave = () => run(() => spinUntilDone(send));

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
