/*
 * Tells the user to look in their inbox and offers a way to the sign-in screen. It sends nothing
 * itself: useForgot opens it once the request has succeeded.
 */
import { useMergeNavigation } from '@/navigation/hooks';
import { AuthStackEnum } from '@/navigation/routes';
import { ForgotButton, ForgotStep } from './ForgotParts';

export function ForgotConfirmScreen() {
  const { navigate } = useMergeNavigation();
  return (
    <ForgotStep
      title="Reset your password."
      text="Check your inbox and follow the instructions to reset your password."
    >
      <ForgotButton buttonText="Login" align="center" onPress={() => navigate(AuthStackEnum.EmailSignInScreen)} />
    </ForgotStep>
  );
}
