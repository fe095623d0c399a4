import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { isRouteBuilt } from './builtRoutes';
import { useNavigate } from './navigate';
import type { ParamsArgument, ParamsOf } from './routeParams';
import { HomeStackEnum, type RouteName } from './routes';

/** The screen's navigation; `navigate` returns to a route that is open already and merges the parameters into its own. */
export function useMergeNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const navigate = useNavigate();
  return useMemo(() => {
    const { navigate: _, ...others } = navigation;
    const open = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) => navigate(name, params);
    return { ...others, navigate: open };
  }, [navigation, navigate]);
}

/** Gives what opens a screen; nothing while it is still to come: what leads there then stays out. */
export function useOpener() {
  const { navigate } = useMergeNavigation();
  return <Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) =>
    isRouteBuilt(name) ? () => navigate(name, ...params) : undefined;
}

/** The parameters of the screen's route: `useParams<'GroupScreen'>()`. */
export const useParams = <Name extends RouteName>() => (useRoute().params ?? {}) as Partial<ParamsOf<Name>>;

/** What the bars' search icon does; nothing while there is no search: the icon then stays out. */
export function useSearchFromHome() {
  const { navigate: open } = useMergeNavigation();
  const onSearchIconPressed = useCallback(() => open(HomeStackEnum.SearchScreen), [open]);
  return { onSearchIconPressed: isRouteBuilt(HomeStackEnum.SearchScreen) ? onSearchIconPressed : undefined };
}
