import { WebviewScreen } from '@/cards/webview/WebviewScreen';
import { FeedbackModal } from './feedback/FeedbackModal';
import { RatingModal } from './rating/RatingModal';
import { TrackingScreen } from './tracking/TrackingScreen';
import { UpdateModal } from './update/UpdateModal';

export const appScreens = {
  FeedbackModal: () => FeedbackModal,
  RatingModal: () => RatingModal,
  TrackingScreen: () => TrackingScreen,
  UpdateModal: () => UpdateModal,
  WebviewScreen: () => WebviewScreen,
};
