import type { ScreensOf } from '@/navigation/builtRoutes';
import { CuratedConversationScreen } from './trending/CuratedConversationScreen';

export const homeScreens: ScreensOf<'home'> = {
  CuratedConversationsScreen: () => CuratedConversationScreen,
};
