import type { ScreensOf } from '@/navigation/builtRoutes';
import { AuthStack } from './AuthStack';
import { ChangeEmailScreen } from './changeEmail/ChangeEmailScreen';
import { ChangePasswordScreen } from './changePassword/ChangePasswordScreen';

export const authScreens: ScreensOf<'auth'> = {
  AuthStack: () => AuthStack,
  ChangeEmailScreen: () => ChangeEmailScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
};
