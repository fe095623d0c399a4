import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialRoute,
  type PartialState,
  type Route,
} from '@react-navigation/native';
import type { Step } from './places';

export type Navigation = Pick<NavigationContainerRef<ParamListBase>, 'dispatch' | 'getRootState'>;
type State = NavigationState | PartialState<NavigationState>;

const toState = (steps: Step[]) => ({ index: steps.length - 1, routes: steps.map(toRoute) });
const toRoute = ({ inside, ...route }: Step): PartialRoute<Route<string>> => ({
  ...route,
  ...(inside && { state: toState(inside) }),
});

function replace(navigation: Navigation, state: State, steps: Step[]) {
  const [first, ...others] = steps;
  const held = state.routes.find(({ name }) => name === first?.name);
  const isKept = held && (first?.inside ? held.state?.key : !held.state);
  const routes = isKept ? [held as PartialRoute<Route<string>>, ...others.map(toRoute)] : steps.map(toRoute);
  navigation.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target: state.key });
  // A mounted navigator ignores the `state` its parent gives it: reset it by its own key.
  if (isKept && held.state && first?.inside) replace(navigation, held.state, first.inside);
}

/**
 * Replaces the root stack's routes by `steps`. The tabs and the first screen of the visible tab keep their keys, so
 * they stay mounted and the feed keeps its scroll position.
 */
export function resetTo(navigation: Navigation, steps: Step[]) {
  const root = navigation.getRootState()?.routes[0]?.state; // the outermost stack has a single route
  if (root?.key) replace(navigation, root, steps);
}
