import type { NavigationHelpers, ParamListBase, StackNavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS } from '@/base/useIsSettling';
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

/** Once a screen closes, the second tap on its button would press what lies below. This takes it. */
function DoubleTapCatcher({ depth }: { depth: number }) {
  const [before, setBefore] = useState(depth);
  const isClosing = depth < before;
  useEffect(() => {
    const timer = setTimeout(() => setBefore(depth), isClosing ? DOUBLE_TAP_MS : 0);
    return () => clearTimeout(timer);
  }, [depth, isClosing]);
  return isClosing && <View style={StyleSheet.absoluteFill} />;
}

function RootLayout({ navigation, state, firstRoute, children }: Layout) {
  useAuthNavigation(navigation, firstRoute);
  useNetwork(state.routes[state.index]?.name);
  useListenAppState();
  return (
    <>
      {children}
      <DoubleTapCatcher depth={state.index} />
    </>
  );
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
