import { lazyScreen } from '../lazyScreen';

export const MainStack = lazyScreen(async () => (await import('../tabs/MainTabs')).MainTabs);
