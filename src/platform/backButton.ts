import { BackHandler } from 'react-native';

/** Phones tell the navigator themselves. */
export const followBackButton = (_navigation: unknown) => () => {};

/** The back button does nothing until what this gives is called. */
export function holdBackButton() {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => listener.remove();
}
