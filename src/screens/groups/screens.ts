import type { ScreensOf } from '@/navigation/builtRoutes';
import { GroupScreen } from './group/GroupScreen';
import { GroupInfoScreen } from './info/GroupInfoScreen';
import { RequestJoinScreen } from './join/RequestJoinScreen';
import { RestrictedModal } from './join/RestrictedModal';
import { GroupMembersScreen } from './members/GroupMembersScreen';

export const groupsScreens: ScreensOf<'groups'> = {
  GroupScreen: () => GroupScreen,
  GroupInfoScreen: () => GroupInfoScreen,
  GroupMembersScreen: () => GroupMembersScreen,
  RequestJoinScreen: () => RequestJoinScreen,
  RestrictedModal: () => RestrictedModal,
};
