import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { SIGN_UP_FAILED } from '@/base/failures';
import { validateEmail } from '@/base/validators';
import { useToast } from '@/design/ToastProvider';
import { setAutoTestStorageDataDog } from '@/devtools/unlock/autoTest';
import { useMergeNavigation } from '@/navigation/hooks';
import { AuthStackEnum } from '@/navigation/routes';
import { announce } from '@/platform/accessibility';
import { moveReaderTo } from '@/platform/focus';
import { useAppServices } from '@/services/appServices';
import { getIsRoboTest, getIsTesterEmail } from '@/services/testers';
import type { AuthCredentials } from '@/services/types';
import { useAuthAction, type AuthType } from '@/store/auth/auth';
import { usePersistedAction } from '@/store/persisted/persisted';
import { isWrongPassword, signIn, WRONG_PASSWORD } from '../identity';
import { useSocialAccount } from '../social/useSocialAccount';
import { useAttempt, useIsClosed } from '../useAttempt';

function useRecordLogin() {
  const { record } = useRecord();
  return (signup_type: AuthType, submit_success: boolean) =>
    record({ event_type: MirravelEvents.AccountLogin, signup_type, submit_success });
}

function useOutcome() {
  const { datadog } = useAppServices();
  const recordLogin = useRecordLogin();
  const keep = useAuthAction('credentials');
  const replaceState = useAuthAction('replaceState');
  const setUserIsATester = usePersistedAction('setUserIsATester');
  const showToast = useToast();

  return {
    onSuccess(credentials: AuthCredentials, username: string) {
      recordLogin('email', true);
      keep({ credentials, type: 'email' });
      setUserIsATester(getIsTesterEmail(username));
      if (getIsRoboTest(username)) setAutoTestStorageDataDog(datadog);
    },
    onTrouble(error: unknown) {
      if (error instanceof Error) showToast('Couldn’t log in. Please try again.');
      const err = error instanceof Error ? error : new Error('UNKNOWN_ERROR');
      replaceState({ type: 'auth_state_sign_in_failed', err });
    },
  };
}

/** Signs in. `goTo` focuses the field that must be corrected. */
function useLogin(username: string, password: string, goTo: (field: 'email' | 'password') => void) {
  const [error, setError] = useState<string>();
  const { auth0 } = useAppServices();
  const { busy, attempt } = useAttempt();
  const recordLogin = useRecordLogin();
  const { onSuccess, onTrouble } = useOutcome();
  const isClosed = useIsClosed();

  const onFailure = (failure: unknown) => {
    recordLogin('email', false);
    if (isClosed.current) return;
    if (!password) {
      if (username) announce('Password is empty.');
      return goTo(username ? 'password' : 'email');
    }
    if (username && !isWrongPassword(failure)) return onTrouble(failure);
    setError(username ? WRONG_PASSWORD : 'Please provide both email and password.');
    goTo('email');
  };
  const send = async () => {
    Keyboard.dismiss();
    setError(undefined);
    try {
      const credentials = await signIn(auth0, username, password);
      if (!isClosed.current) onSuccess(credentials, username);
    } catch (failure) {
      onFailure(failure);
    }
  };
  return { busy, error, setError, signInWithPassword: () => attempt(send) };
}

export function useSignInWithPassword() {
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const emailFieldRef = useRef<TextInput>(null);
  const passwordFieldRef = useRef<TextInput>(null);
  const fields = { email: emailFieldRef, password: passwordFieldRef };
  const { setError, ...login } = useLogin(username, password, (field) => fields[field].current?.focus());
  const { navigate } = useMergeNavigation();

  const emailErrorMessage = username ? validateEmail(username) : 'Email field is empty';
  /** Hides the error as soon as the member changes the text. */
  const edit = (set: (text: string) => void) => (text: string) => {
    setError(undefined);
    set(text);
  };
  return {
    ...login,
    username,
    setUsername: edit(setUsername),
    password,
    setPassword: edit(setPassword),
    valid: !emailErrorMessage && !!password.trim(),
    emailErrorMessage,
    emailFieldRef,
    passwordFieldRef,
    emailOnSubmitEditing: () =>
      emailErrorMessage ? moveReaderTo(emailFieldRef.current) : passwordFieldRef.current?.focus(),
    toForgot: () => navigate(AuthStackEnum.ForgotScreen),
  };
}

export function useSocialSignIn() {
  const recordLogin = useRecordLogin();
  const keep = useAuthAction('credentials');
  const showToast = useToast();
  return useSocialAccount({
    letIn(type, credentials) {
      recordLogin(type, true);
      keep({ credentials, type });
    },
    onFailure(type) {
      recordLogin(type, false);
      showToast(SIGN_UP_FAILED);
    },
  });
}
