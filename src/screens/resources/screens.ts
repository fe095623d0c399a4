import { ResourcesScreen } from './center/ResourcesScreen';
import { BehaviorCoachScreen } from './coach/BehaviorCoachScreen';
import { ResourceGuideScreen } from './guide/ResourceGuideScreen';
import { PrintableDownloadsScreen } from './printables/PrintableDownloadsScreen';
import { SavedContentScreen } from './saved/SavedContentScreen';
import { StartAConversationModal } from './StartAConversationModal';

export const resourcesScreens = {
  BehaviorCoachScreen: () => BehaviorCoachScreen,
  PrintableDownloadsScreen: () => PrintableDownloadsScreen,
  ResourceGuideScreen: () => ResourceGuideScreen,
  ResourcesGuideScreen: () => ResourceGuideScreen,
  ResourcesScreen: () => ResourcesScreen,
  SavedContentScreen: () => SavedContentScreen,
  StartAConversationModal: () => StartAConversationModal,
};
