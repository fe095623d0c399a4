import { lazyScreen } from '../lazyScreen';

export const AuthStack = lazyScreen(async () => (await import('@/screens/auth/welcome/WelcomeScreen')).WelcomeScreen);
export const MainStack = lazyScreen(async () => (await import('./MainPage')).MainPage);
