import type { NavigationState, PartialState, Route } from '@react-navigation/native';
import { linkWithin, type DeepLinkTarget } from '@/navigation/deepLinks';
import { findPlace, frontOf, targetsWithoutId, type FixedTarget } from '@/navigation/places';
import type { ParamsOf } from '@/navigation/routeParams';
import type { RouteName } from '@/navigation/routes';

type State = NavigationState | PartialState<NavigationState>;
type OpenRoute = Pick<Route<string>, 'name' | 'params'>;

/** Screens whose parameters name what they show. */
const targets: { [Name in RouteName]?: (params: ParamsOf<Name>) => DeepLinkTarget } = {
  HomeScreen: () => ({ type: 'home' }),
  GroupScreen: ({ groupId }) => ({ type: 'group', groupId }),
  PostScreen: ({ post }) => ({ type: 'post', postId: post.id }),
  RepliesScreen: ({ comment, reply }) => ({ type: 'comment', commentId: (reply ?? comment)?.id ?? '' }),
  TipPostScreen: ({ prompt }) => ({ type: 'post', postId: prompt.id }),
  PollScreen: ({ pollId }) => ({ type: 'post', postId: pollId }),
};

const isAt = (target: FixedTarget, { name, params }: OpenRoute) => {
  const front = frontOf(findPlace(target)!);
  const given = Object.entries(front.params ?? {});
  return front.name === name && given.every(([key, value]) => Reflect.get(params ?? {}, key) === value);
};

function linkTo(route: OpenRoute, isProd: boolean) {
  const make = targets[route.name as RouteName] as ((params: object) => DeepLinkTarget) | undefined;
  const target = make?.(route.params ?? {}) ?? targetsWithoutId(isProd).find((other) => isAt(other, route));
  return target && linkWithin(target);
}

/** All open routes, the visible one first. */
const openRoutes = ({ routes, index = routes.length - 1, type }: State): OpenRoute[] =>
  routes
    .slice(type === 'tab' ? index : 0, index + 1)
    .reverse()
    .flatMap((route) => [...(route.state ? openRoutes(route.state) : []), route]);

/** The link to the visible screen, or to the nearest one below it that has a link. */
export function addressOf(state: State, isProd: boolean) {
  for (const route of openRoutes(state)) {
    const link = linkTo(route, isProd);
    if (link) return link;
  }
}
