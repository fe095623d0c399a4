import {
  CommonActions,
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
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

/**
 * Gives what closes this screen, for an answer that may come late: the member may have opened others over it, or have
 * closed it. Answers whether it was still open.
 */
export function useCloseScreen() {
  const { dispatch, getState } = useNavigation();
  const { key } = useRoute();
  return useCallback(() => {
    const stack = getState();
    const isOpen = stack?.routes.some((route) => route.key === key) ?? false;
    if (isOpen) dispatch({ ...CommonActions.goBack(), source: key, target: stack!.key });
    return isOpen;
  }, [dispatch, getState, key]);
}

/** The parameters of the screen's route: `useParams<'GroupScreen'>()`. */
export const useParams = <Name extends RouteName>() => (useRoute().params ?? {}) as Partial<ParamsOf<Name>>;

/** What the bars' search icon does. */
export function useSearchFromHome() {
  const { navigate: open } = useMergeNavigation();
  const onSearchIconPressed = useCallback(() => open(HomeStackEnum.SearchScreen), [open]);
  return { onSearchIconPressed };
}
