import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { isLaterRoute, type LaterRoute } from '@/navigation/builtRoutes';
import type { StackScreen } from '@/navigation/makeStack';
import type { RouteName } from '@/navigation/routes';
import { later } from './lazyScreen';
import { PlainPage } from './rootStack/PlainPage';

type Placed = {
  options?: StackNavigationOptions;
  /** A card over the page below, which nothing hides while the card loads. */
  isCard?: boolean;
  /** For a screen that loads with the app, or stands in until its feature has one. */
  getComponent?: () => ComponentType;
};
export type PlacedScreens = { [Name in RouteName]?: Placed };

const Nothing = () => null;

/** Gives each route its feature's screen, or a plain page while there is none. */
export const findScreens = (placed: PlacedScreens) =>
  Object.fromEntries(
    Object.entries(placed).map(([name, { options, isCard, getComponent = () => PlainPage }]): [string, StackScreen] => [
      name,
      {
        getComponent: isLaterRoute(name as RouteName)
          ? later(name as LaterRoute, isCard ? Nothing : undefined)
          : getComponent,
        options,
      },
    ]),
  );
