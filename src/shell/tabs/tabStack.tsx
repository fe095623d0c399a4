import type { StackNavigationOptions } from '@react-navigation/stack';
import { SiteSectionContainer, type SiteSection } from '@/analytics/siteSection';
import { makeStack } from '@/navigation/makeStack';
import { findScreens, type PlacedScreens } from '../screens';

export type Tab = {
  section: SiteSection;
  /** The first one is the tab's root. */
  screens: PlacedScreens;
  options?: StackNavigationOptions;
};

export function makeTabStack({ section, screens, options }: Tab) {
  const Stack = makeStack(findScreens(screens), options);
  return function TabStack() {
    return (
      <SiteSectionContainer.Provider initialState={section}>
        <Stack />
      </SiteSectionContainer.Provider>
    );
  };
}
