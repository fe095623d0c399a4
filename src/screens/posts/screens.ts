import type { ScreensOf } from '@/navigation/builtRoutes';
import { PostScreen } from './post/PostScreen';

export const postsScreens: ScreensOf<'posts'> = {
  PostScreen: () => PostScreen,
};
