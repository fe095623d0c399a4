import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native';
import { Linking } from 'react-native';

type Follow = (
  navigation: NavigationContainerRef<ParamListBase>,
  addressOf: (state: NavigationState) => string | undefined,
) => () => void;

/** Nothing to do: phones have no address bar. */
export const followAddress: Follow = () => () => {};

/** The link that opened the app. */
export const getInitialURL = () => Linking.getInitialURL();
