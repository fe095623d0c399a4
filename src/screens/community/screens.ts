import { CommunityScreen } from './CommunityScreen';

export const communityScreens = { CommunityScreen: () => CommunityScreen };
