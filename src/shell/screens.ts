import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { StackScreen } from '@/navigation/makeStack';
import type { RouteName } from '@/navigation/routes';
import { later, type LaterRoute } from './lazyScreen';

type Placed = {
  options?: StackNavigationOptions;
  /** For cards over the page below. While their code loads, that page stays visible. */
  isCard?: boolean;
  getComponent?: () => ComponentType;
};

/** A route whose screen is not among the later ones brings its own, which loads with the app. */
export type PlacedScreens = {
  [Name in RouteName]?: Name extends LaterRoute
    ? Omit<Placed, 'getComponent'>
    : Placed & Pick<StackScreen, 'getComponent'>;
};

const Nothing = () => null;

export const findScreens = (placed: PlacedScreens) =>
  Object.fromEntries(
    Object.entries<Placed>(placed).map(([name, { options, isCard, getComponent }]): [string, StackScreen] => [
      name,
      { getComponent: getComponent ?? later(name as LaterRoute, isCard ? Nothing : undefined), options },
    ]),
  );
