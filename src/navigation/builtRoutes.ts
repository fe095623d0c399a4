import type { RouteName } from './routes';

/** What leads to one of these is not drawn. Take a name out when its screen is there, and this file away with the last. */
const toCome: RouteName[] = [
  'RepliesScreen',
  'TipPostScreen',
  'PollScreen',
  'ReportScreen',
  'EditAPostScreen',
  'MemberProfileScreen',
  'GroupScreen',
  'TopicScreen',
  'SearchScreen',
  'PickAGroupModal',
];

export const isRouteBuilt = (name: RouteName) => !toCome.includes(name);
