import type { ScreensOf } from '@/navigation/builtRoutes';
import { FilterModal } from './filter/FilterModal';
import { SearchTabs } from './SearchTabs';

export const searchScreens: ScreensOf<'search'> = {
  FilterModal: () => FilterModal,
  SearchScreen: () => SearchTabs,
};
