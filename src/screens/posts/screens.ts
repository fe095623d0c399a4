import type { ScreensOf } from '@/navigation/builtRoutes';
import { CreateAPostScreen } from './create/CreateAPostScreen';
import { EditAPostScreen } from './edit/EditAPostScreen';
import { PickAGroupModal } from './pickAGroup/PickAGroupModal';
import { PostScreen } from './post/PostScreen';
import { ReportConfirmScreen } from './report/ReportConfirmScreen';
import { ReportScreen } from './report/ReportScreen';

export const postsScreens: ScreensOf<'posts'> = {
  CreateAPostScreen: () => CreateAPostScreen,
  EditAPostScreen: () => EditAPostScreen,
  PickAGroupModal: () => PickAGroupModal,
  PostScreen: () => PostScreen,
  ReportConfirmScreen: () => ReportConfirmScreen,
  ReportScreen: () => ReportScreen,
};
