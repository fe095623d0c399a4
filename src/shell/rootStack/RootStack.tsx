import type { NavigationHelpers, ParamListBase, StackNavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { RootSNEnum } from '@/navigation/routes';
import { useAppServices } from '@/services/appServices';
import { screenOptions } from './options';
import { findScreens } from '../screens';
import { rootScreens } from './rootRoutes';
import { useAuthNavigation } from './useAuthNavigation';
import { useListenAppState } from './useListenAppState';
import { useNetwork } from './useNetwork';

const Root = createStackNavigator();
const routes = Object.entries(findScreens(rootScreens));

type Layout = {
  navigation: NavigationHelpers<ParamListBase>;
  state: StackNavigationState<ParamListBase>;
  children: ReactNode;
};

function RootLayout({ navigation, state, children }: Layout) {
  useAuthNavigation(navigation);
  useNetwork(state.routes[state.index]?.name);
  useListenAppState();
  return children;
}

export function RootStack() {
  const { stack } = useAppServices().cloudConfiguration;
  return (
    <Root.Navigator
      initialRouteName={RootSNEnum.SplashScreen}
      screenOptions={screenOptions(stack)}
      layout={(props) => <RootLayout {...props} />}
    >
      {routes.map(([name, screen]) => (
        <Root.Screen key={name} name={name} {...screen} />
      ))}
    </Root.Navigator>
  );
}
