/*
 * Keeps the address typed on the reset screen and asks for the reset link, then opens the
 * confirmation screen.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useOneAtATime } from '@/base/useOneAtATime';
import { validateEmail } from '@/base/validators';
import { useToast } from '@/design/ToastProvider';
import { useMergeNavigation } from '@/navigation/hooks';
import { AuthStackEnum } from '@/navigation/routes';
import { moveReaderTo } from '@/platform/focus';
import { useAppServices } from '@/services/appServices';
import { sendResetLink } from '../identity';

export function useForgot() {
  const [email, setEmail] = useState('');
  const { auth0 } = useAppServices();
  const emailFieldRef = useRef<TextInput>(null);
  const { navigate, isFocused } = useMergeNavigation();
  const showToast = useToast();
  const { busy, run } = useOneAtATime();
  const errorMessage = validateEmail(email);

  const send = async () => {
    try {
      await sendResetLink(auth0, email);
    } catch {
      // Returning here keeps the user on the form, with the address still in place for another
      // try.
      return showToast('Couldn’t send the email. Please try again.');
    }
    if (isFocused()) navigate(AuthStackEnum.ForgotConfirmScreen); // the user may have left the screen meanwhile
  };
  return {
    email,
    setEmail,
    busy,
    disabled: !email.trim(),
    errorMessage,
    emailFieldRef,
    // With an invalid address nothing is sent, and the screen reader is moved to the field
    // instead. Otherwise send goes through run; it handles a failed request itself.
    onPress: () => (errorMessage ? moveReaderTo(emailFieldRef.current) : void run(send)),
  };
}
