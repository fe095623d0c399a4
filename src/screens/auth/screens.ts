import { AuthStack } from './AuthStack';
import { ChangeEmailScreen } from './changeEmail/ChangeEmailScreen';
import { ChangePasswordScreen } from './changePassword/ChangePasswordScreen';

export const authScreens = {
  AuthStack: () => AuthStack,
  ChangeEmailScreen: () => ChangeEmailScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
};
