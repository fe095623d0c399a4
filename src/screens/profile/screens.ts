import { DeleteAccountScreen } from './account/DeleteAccountScreen';
import { ManageAccountScreen } from './account/ManageAccountScreen';
import { MissYouModal } from './account/MissYouModal';
import { YourActivityScreen } from './activity/YourActivityScreen';
import { MemberProfileScreen } from './bio/MemberProfileScreen';
import { OtherProfileScreen } from './bio/OtherProfileScreen';
import { ProfileScreen } from './profile/ProfileScreen';
import { YourProfileScreen } from './profile/YourProfileScreen';
import { PublicInformationScreen } from './publicInformation/PublicInformationScreen';
import { SettingsScreen } from './settings/SettingsScreen';

export const profileScreens = {
  DeleteAccountScreen: () => DeleteAccountScreen,
  ManageAccountScreen: () => ManageAccountScreen,
  MemberProfileScreen: () => MemberProfileScreen,
  MissYouModal: () => MissYouModal,
  OtherProfile: () => OtherProfileScreen,
  ProfileScreen: () => ProfileScreen,
  PublicInformationScreen: () => PublicInformationScreen,
  SettingsScreen: () => SettingsScreen,
  YourActivityScreen: () => YourActivityScreen,
  YourProfileScreen: () => YourProfileScreen,
};
