import type { StackNavigationOptions } from '@react-navigation/stack';
import { SiteSectionContainer, type SiteSection } from '@/analytics/siteSection';
import { makeStack } from '@/navigation/makeStack';
import { findScreens, type PlacedScreens } from '../screens';
import { SharedStackScreens } from './sharedScreens';

export type Tab = {
  section: SiteSection;
  /** Those that only this tab has. The first one is the tab's root. */
  screens: PlacedScreens;
  options?: StackNavigationOptions;
};

export function makeTabStack({ section, screens, options }: Tab) {
  const Stack = makeStack(findScreens({ ...screens, ...SharedStackScreens }), options);
  return function TabStack() {
    return (
      <SiteSectionContainer.Provider initialState={section}>
        <Stack />
      </SiteSectionContainer.Provider>
    );
  };
}
