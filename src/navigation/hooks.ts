import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { useNavigate } from './navigate';
import type { ParamsArgument, ParamsOf } from './routeParams';
import { HomeStackEnum, type RouteName } from './routes';

/** The screen's navigation, but `navigate` goes back to a route that is already open and merges the parameters. */
export function useMergeNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const navigate = useNavigate();
  return useMemo(() => {
    const { navigate: _, ...others } = navigation;
    const open = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) => navigate(name, params);
    return { ...others, navigate: open };
  }, [navigation, navigate]);
}

/** The parameters of the screen's route: `useParams<'GroupScreen'>()`. */
export const useParams = <Name extends RouteName>() => (useRoute().params ?? {}) as Partial<ParamsOf<Name>>;

/** What the bars' search icon does. */
export function useSearchFromHome() {
  const { navigate: open } = useMergeNavigation();
  const onSearchIconPressed = useCallback(() => open(HomeStackEnum.SearchScreen), [open]);
  return { onSearchIconPressed };
}
