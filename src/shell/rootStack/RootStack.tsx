import type { NavigationHelpers, ParamListBase, StackNavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ReactNode } from 'react';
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

function RootLayout({ navigation, state, firstRoute, children }: Layout) {
  useAuthNavigation(navigation, firstRoute);
  useNetwork(state.routes[state.index]?.name);
  useListenAppState();
  return children;
}

export function RootStack() {
  const { stack } = useAppServices().cloudConfiguration;
  const firstRoute = useFirstRoute();
  return (
    <Root.Navigator
      initialRouteName={firstRoute}
      screenOptions={screenOptions(stack)}
      layout={(props) => <RootLayout {...props} firstRoute={firstRoute} />}
    >
      {routes.map(([name, screen]) => (
        <Root.Screen key={name} name={name} {...screen} />
      ))}
    </Root.Navigator>
  );
}
