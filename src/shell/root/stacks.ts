import { lazyScreen } from '../lazyScreen';

export const AuthStack = lazyScreen(async () => (await import('@/screens/auth/AuthStack')).AuthStack);
export const MainStack = lazyScreen(async () => (await import('../tabs/MainTabs')).MainTabs);
export const ChangeEmailScreen = lazyScreen(
  async () => (await import('@/screens/auth/changeEmail/ChangeEmailScreen')).ChangeEmailScreen,
);
export const ChangePasswordScreen = lazyScreen(
  async () => (await import('@/screens/auth/changePassword/ChangePasswordScreen')).ChangePasswordScreen,
);
