import { CreateAPostScreen } from './create/CreateAPostScreen';
import { EditAPostScreen } from './edit/EditAPostScreen';
import { PickAGroupModal } from './pickAGroup/PickAGroupModal';
import { PollScreen } from './poll/PollScreen';
import { PostScreen } from './post/PostScreen';
import { RepliesScreen } from './replies/RepliesScreen';
import { ReportConfirmScreen } from './report/ReportConfirmScreen';
import { ReportScreen } from './report/ReportScreen';
import { TipPostScreen } from './tip/TipPostScreen';

export const postsScreens = {
  CreateAPostScreen: () => CreateAPostScreen,
  EditAPostScreen: () => EditAPostScreen,
  PickAGroupModal: () => PickAGroupModal,
  PollScreen: () => PollScreen,
  PostScreen: () => PostScreen,
  RepliesScreen: () => RepliesScreen,
  ReportConfirmScreen: () => ReportConfirmScreen,
  ReportScreen: () => ReportScreen,
  TipPostScreen: () => TipPostScreen,
};
