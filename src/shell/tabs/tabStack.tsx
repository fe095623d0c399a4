import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { SiteSectionContainer, type SiteSection } from '@/analytics/siteSection';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import type { RouteName } from '@/navigation/routes';

export type TabScreen = { getComponent: () => ComponentType; options?: StackNavigationOptions };
export type TabScreens = { [Name in RouteName]?: TabScreen };

type TabStack = {
  section: SiteSection;
  /** The first one is the tab's own. */
  screens: TabScreens;
  options?: StackNavigationOptions;
};

/** The stack of one tab. */
export function makeTabStack({ section, screens, options }: TabStack) {
  const Stack = createStackNavigator();
  const routes = Object.entries(screens);
  return function TabStack() {
    const isStill = useIsReducedMotionEnabled();
    return (
      <SiteSectionContainer.Provider initialState={section}>
        <Stack.Navigator
          initialRouteName={routes[0]![0]}
          screenOptions={{
            headerMode: 'screen',
            headerShown: false,
            cardStyle: { flex: 1 }, // a browser's keyboard may leave the card the whole window: see App.tsx
            ...options,
            ...(isStill && { animation: 'none' }),
          }}
        >
          {routes.map(([name, screen]) => (
            <Stack.Screen key={name} name={name} {...screen} />
          ))}
        </Stack.Navigator>
      </SiteSectionContainer.Provider>
    );
  };
}
