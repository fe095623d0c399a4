import { useRef, useState } from 'react';
import { Keyboard, type TextInput, type View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { SIGN_UP_FAILED } from '@/base/failures';
import { requireLetter, validateEmail } from '@/base/validators';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { announce, isScreenReaderEnabled } from '@/platform/accessibility';
import { moveReaderTo } from '@/platform/focus';
import { useAppServices } from '@/services/appServices';
import { useLifecycleAction, type ProfileImage } from '@/store/appLifecycle/appLifecycle';
import { useFinishSignup } from '../finishSignup';
import { isWrongPassword, WRONG_PASSWORD } from '../identity';
import { meetsAllRules } from '../PasswordRules';
import { useAttempt, useIsClosed } from '../useAttempt';
import { createAccount, isTaken, type NewUser } from './account';

export function useSignUpFirst() {
  const [user, setUser] = useState<NewUser>({ email: '', first_name: '', last_name: '', password: '' });
  const [image, setImage] = useState<ProfileImage>({});
  const [serverMessage, setServerMessage] = useState<string>();
  const { busy, send } = useSignup(user, image, setServerMessage);

  const onChangeText = (field: keyof NewUser) => (text: string) => {
    if (field === 'email') setServerMessage(undefined);
    setUser((now) => ({ ...now, [field]: text }));
  };
  const valid =
    [user.email, user.first_name, user.last_name].every((text) => text.trim()) && meetsAllRules(user.password);
  return {
    user,
    onChangeText,
    image,
    setImage,
    valid,
    emailErrorMessage: serverMessage ?? validateEmail(user.email),
    firstNameErrorMessage: requireLetter('first name', user.first_name),
    lastNameErrorMessage: requireLetter('last name', user.last_name),
    isSignupRunning: busy,
    onNext: send,
    ...useFieldOrder(user),
  };
}

/** Creates the account and signs in. The picture is kept for onboarding, which uploads it. */
function useSignup(user: NewUser, image: ProfileImage, setServerMessage: (message?: string) => void) {
  const { auth0 } = useAppServices();
  const { record } = useRecord();
  const keepImage = useLifecycleAction('setImage');
  const finishSignup = useFinishSignup();
  const { spinUntilDone } = useSpinner();
  const showToast = useToast();
  const { busy, attempt } = useAttempt();
  const isClosed = useIsClosed();

  const recordCreation = (submit_success: boolean) => {
    const { first_name, last_name } = user;
    record({ event_type: MirravelEvents.AccountCreation, signup_type: 'email', submit_success, first_name, last_name });
  };
  const signUp = async () => {
    const credentials = await createAccount(auth0, user);
    if (isClosed.current) return;
    keepImage(image);
    await finishSignup(credentials, 'email');
  };
  const send = async () => {
    Keyboard.dismiss();
    setServerMessage(undefined);
    try {
      await spinUntilDone(signUp, true, 'useSignUpFirst');
      recordCreation(true);
    } catch (error) {
      recordCreation(false);
      if (isClosed.current) return;
      if (isTaken(error)) setServerMessage('that email address is already in use');
      else showToast(isWrongPassword(error) ? WRONG_PASSWORD : SIGN_UP_FAILED);
    }
  };
  return { busy, send: () => attempt(send) };
}

/** Handles the return key: moves to the next field, or has a screen reader read an invalid field again. */
function useFieldOrder({ email, first_name, last_name }: NewUser) {
  const emailFieldRef = useRef<TextInput>(null);
  const firstNameRef = useRef<TextInput>(null);
  const lastNameRef = useRef<TextInput>(null);
  const passwordRef = useRef<TextInput>(null);
  const imageRef = useRef<View>(null);
  return {
    emailFieldRef,
    firstNameRef,
    lastNameRef,
    passwordRef,
    imageRef,
    emailSubmit() {
      if (validateEmail(email)) return moveReaderTo(emailFieldRef.current);
      announce('First name, required, textfield');
      firstNameRef.current?.focus();
    },
    firstNameSubmit() {
      if (!first_name) return moveReaderTo(firstNameRef.current);
      announce('Last name, required, textfield');
      lastNameRef.current?.focus();
    },
    async lastNameSubmit() {
      if (!last_name) return moveReaderTo(lastNameRef.current);
      // The next element is the picture's button, which has no keyboard focus; but screen readers can go there.
      if (await isScreenReaderEnabled()) moveReaderTo(imageRef.current);
      else passwordRef.current?.focus();
    },
  };
}
