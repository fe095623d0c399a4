import type { ScreensOf } from '@/navigation/builtRoutes';
import { AllTopicsModal } from './all/AllTopicsModal';
import { TopicsYouFollowScreen } from './follow/TopicsYouFollowScreen';
import { TopicScreen } from './topic/TopicScreen';

export const topicsScreens: ScreensOf<'topics'> = {
  AllTopicsModal: () => AllTopicsModal,
  TopicScreen: () => TopicScreen,
  TopicsYouFollowScreen: () => TopicsYouFollowScreen,
};
