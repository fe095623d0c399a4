import type {
  NavigationHelpers,
  NavigationState,
  ParamListBase,
  PartialState,
  StackNavigationState,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useLayoutEffect, type ReactNode } from 'react';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { setFront } from '@/platform/overlay';
import { useAppServices } from '@/services/appServices';
import { screenOptions } from './options';
import { findScreens } from '../screens';
import { rootScreens } from './rootRoutes';
import { useAuthNavigation, useFirstRoute } from './useAuthNavigation';
import { useListenAppState } from './useListenAppState';
import { useNetwork } from './useNetwork';

const Root = createStackNavigator();
const routes = Object.entries(findScreens(rootScreens));

type Layout = {
  navigation: NavigationHelpers<ParamListBase>;
  state: StackNavigationState<ParamListBase>;
  firstRoute: string;
  children: ReactNode;
};

/** The key of the route that the member sees, however deep inside. */
function findFront({ routes, index = routes.length - 1 }: NavigationState | PartialState<NavigationState>): string {
  const { state, key = '' } = routes[index]!;
  return state ? findFront(state) : key;
}

function RootLayout({ navigation, state, firstRoute, children }: Layout) {
  useAuthNavigation(navigation, firstRoute);
  useNetwork(state.routes[state.index]?.name);
  useListenAppState();
  const front = findFront(state);
  useLayoutEffect(() => setFront(front), [front]); // before the effects of a new screen, which may open an overlay at once
  return children;
}

export function RootStack() {
  const { stack } = useAppServices().cloudConfiguration;
  const firstRoute = useFirstRoute();
  return (
    <Root.Navigator
      initialRouteName={firstRoute}
      screenOptions={screenOptions(stack, useIsReducedMotionEnabled())}
      layout={(props) => <RootLayout {...props} firstRoute={firstRoute} />}
    >
      {routes.map(([name, screen]) => (
        <Root.Screen key={name} name={name} {...screen} />
      ))}
    </Root.Navigator>
  );
}
