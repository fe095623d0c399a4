import { FilterModal } from './filter/FilterModal';
import { SearchTabs } from './SearchTabs';

export const searchScreens = {
  FilterModal: () => FilterModal,
  SearchScreen: () => SearchTabs,
};
