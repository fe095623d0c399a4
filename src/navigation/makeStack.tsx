import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import type { RouteName } from './routes';

export type StackScreen = { getComponent: () => ComponentType; options?: StackNavigationOptions };
export type StackScreens = { [Name in RouteName]?: StackScreen };

/** A stack of screens, the first of which opens with it: a tab's, or a feature's own. */
export function makeStack(screens: StackScreens, options?: StackNavigationOptions) {
  const Stack = createStackNavigator();
  const routes = Object.entries(screens);
  return function ScreenStack() {
    const isStill = useIsReducedMotionEnabled();
    return (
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
    );
  };
}
