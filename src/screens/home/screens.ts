import { CuratedConversationScreen } from './trending/CuratedConversationScreen';

export const homeScreens = {
  CuratedConversationsScreen: () => CuratedConversationScreen,
};
