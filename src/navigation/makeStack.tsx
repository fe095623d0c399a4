import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import type { RouteName } from './routes';

export type StackScreen = { getComponent: () => ComponentType; options?: StackNavigationOptions };
export type StackScreens = { [Name in RouteName]?: StackScreen };

/** A stack navigator for a tab or a feature. It opens with the first of its screens, unless `first` names another. */
export function makeStack(screens: StackScreens, options?: StackNavigationOptions) {
  const Stack = createStackNavigator();
  const routes = Object.entries(screens);
  return function ScreenStack({ first }: { first?: RouteName }) {
    const isStill = useIsReducedMotionEnabled();
    return (
      <Stack.Navigator
        initialRouteName={first ?? routes[0]![0]}
        screenOptions={{
          headerMode: 'screen',
          headerShown: false,
          cardStyle: { flex: 1 }, // keeps it within the window in browsers
          ...options,
          ...(isStill && { animation: 'none' }),
        }}
      >
        {routes.map(([name, screen]) => (
          <Stack.Screen key={name} name={name} {...screen} />
        ))}
      </Stack.Navigator>
    );
  };
}
