import { AllTopicsModal } from './all/AllTopicsModal';
import { TopicsYouFollowScreen } from './follow/TopicsYouFollowScreen';
import { TopicScreen } from './topic/TopicScreen';

export const topicsScreens = {
  AllTopicsModal: () => AllTopicsModal,
  TopicScreen: () => TopicScreen,
  TopicsYouFollowScreen: () => TopicsYouFollowScreen,
};
