import type { ScreensOf } from '@/navigation/builtRoutes';
import { CommunityScreen } from './CommunityScreen';

export const communityScreens: ScreensOf<'community'> = { CommunityScreen: () => CommunityScreen };
