import type { NavigationState, PartialState, Route } from '@react-navigation/native';
import { createDeepLink, parseDeepLink, type DeepLinkTarget } from '@/navigation/deepLinks';
import { findPlace, frontOf, type FixedTarget } from '@/navigation/places';
import type { ParamsOf } from '@/navigation/routeParams';
import type { RouteName } from '@/navigation/routes';

type State = NavigationState | PartialState<NavigationState>;
type OpenRoute = Pick<Route<string>, 'name' | 'params'>;

/** Of the links to a screen, the one that its address shows. */
const links = `
  home/all-topics home/select-your-group
  community/recommended-for-you community/all-groups community/new-groups
  profile profile/public-information profile/topics-you-follow
  profile/your-groups profile/your-activity profile/notifications
  resources resources/behavior-coach resources/printable-downloads
  resources/seasonal-1 resources/seasonal-2 resources/seasonal-3 resources/seasonal-4
  resources/guide/adhd resources/guide/dyscalculia resources/guide/dyslexia
  resources/guide/executive-function resources/guide/written-expression
  bh bh/MANAGING_OUTBURSTS/home bh/CALM_DOWN/home bh/DECODING_BEHAVIOR/home bh/BEHAVIOR_TRACKER/home
`
  .match(/\S+/g)!
  .map((path) => `/community-app/${path}`);

/** Those that the link builder writes: what they need comes from the screen's parameters. */
const targets: { [Name in RouteName]?: (params: ParamsOf<Name>) => DeepLinkTarget } = {
  HomeScreen: () => ({ type: 'home' }),
  GroupScreen: ({ groupId }) => ({ type: 'group', groupId }),
  PostScreen: ({ post }) => ({ type: 'post', postId: post.id }),
  RepliesScreen: ({ comment, reply }) => ({ type: 'comment', commentId: (reply ?? comment)?.id ?? '' }),
  TipPostScreen: ({ prompt }) => ({ type: 'post', postId: prompt.id }),
};

const isAt = (link: string, isProd: boolean, { name, params }: OpenRoute) => {
  const front = frontOf(findPlace(parseDeepLink(link, isProd) as FixedTarget));
  const given = Object.entries(front.params ?? {});
  return front.name === name && given.every(([key, value]) => Reflect.get(params ?? {}, key) === value);
};

function linkTo(route: OpenRoute, isProd: boolean) {
  const make = targets[route.name as RouteName] as ((params: object) => DeepLinkTarget) | undefined;
  if (make) return new URL(createDeepLink('http://app', make(route.params ?? {}))).pathname;
  return links.find((link) => isAt(link, isProd, route));
}

/** What is open, the front first. */
const openRoutes = ({ routes, index = routes.length - 1, type }: State): OpenRoute[] =>
  routes
    .slice(type === 'tab' ? index : 0, index + 1)
    .reverse()
    .flatMap((route) => [...(route.state ? openRoutes(route.state) : []), route]);

/** The link to what is on show, or to the nearest place below it that has one. */
export function addressOf(state: State, isProd: boolean) {
  for (const route of openRoutes(state)) {
    const link = linkTo(route, isProd);
    if (link) return link;
  }
}
