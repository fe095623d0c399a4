import { GroupScreen } from './group/GroupScreen';
import { GroupInfoScreen } from './info/GroupInfoScreen';
import { RequestJoinScreen } from './join/RequestJoinScreen';
import { RestrictedModal } from './join/RestrictedModal';
import { AllGroupsScreen } from './lists/AllGroupsScreen';
import { YourGroupsScreen } from './lists/YourGroupsScreen';
import { GroupMembersScreen } from './members/GroupMembersScreen';

export const groupsScreens = {
  AllGroupsScreen: () => AllGroupsScreen,
  GroupScreen: () => GroupScreen,
  GroupInfoScreen: () => GroupInfoScreen,
  GroupMembersScreen: () => GroupMembersScreen,
  RequestJoinScreen: () => RequestJoinScreen,
  RestrictedModal: () => RestrictedModal,
  SharedYourGroupsScreen: () => YourGroupsScreen,
  YourGroupsScreen: () => YourGroupsScreen,
};
